// The table of earlier responses has ten of them on a page, and at most ten pages.
const PAGE_SIZE = 10
const MAX_PAGES = 10

export const countPages = (itemCount: number) =>
  Math.min(MAX_PAGES, Math.max(1, Math.ceil(itemCount / PAGE_SIZE)))

/** Returns the items on a page. The first page is 0. */
export const itemsOnPage = <Item>(items: Item[], page: number) =>
  items.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE)
