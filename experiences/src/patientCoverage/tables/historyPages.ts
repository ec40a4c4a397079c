const PAGE_SIZE = 10
/** So at most the first hundred are shown. */
const MOST_PAGES = 10

export const countPages = (count: number) => Math.min(MOST_PAGES, Math.max(1, Math.ceil(count / PAGE_SIZE)))

export const pageOf = <Item>(items: Item[], page: number) =>
  items.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE)
