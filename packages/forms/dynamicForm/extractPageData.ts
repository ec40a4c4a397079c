/** The position of the visible page in the form. Pages that are hidden by the answers don't count. */
export interface PageData {
  /** From 0. */
  page: number
  pageCount: number
}

export const extractPageData = ({ page, pageCount }: PageData) => ({
  isFirstPage: page === 0,
  isLastPage: page === pageCount - 1,
  isSinglePage: pageCount === 1,
})
