/** Where a page stands among those on show. */
export interface PageData {
  page: number
  pageCount: number
}

export const extractPageData = ({ page, pageCount }: PageData) => ({
  isFirstPage: page === 0,
  isLastPage: page === pageCount - 1,
  isSinglePage: pageCount === 1,
})
