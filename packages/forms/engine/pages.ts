import { conditionsHold } from './conditions'
import { type Page } from './FormRules'
import { type Values } from './startingValues'

/**
 * The pages that the form has for these answers. `passed` has the places of the pages up to the one that was submitted
 * last. These stay, whatever is answered now: the host counts the pages, and if one before the page on show came or went, its
 * count would lead to another page.
 */
export const visiblePages = <Of extends Page>(
  pages: readonly Of[],
  values: Values,
  passed: readonly number[] = [],
) =>
  pages.filter(({ showWhen }, place) =>
    place > (passed.at(-1) ?? -1) ? conditionsHold(showWhen, values) : passed.includes(place),
  )

/** Whether no page follows this one. The answers just given count: they may add a page, or take the last one away. */
export const isLastPage = <Of extends Page>(pages: readonly Of[], page: Of, values: Values) =>
  visiblePages(pages.slice(pages.indexOf(page) + 1), values).length === 0
