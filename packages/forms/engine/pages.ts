import { conditionsHold } from './conditions'
import { type Page } from './FormRules'
import { type Values } from './startingValues'

/**
 * The pages that the form has for these answers. The host counts them, so none may come or go before the page on show: the
 * count would lead to another page. That is why the pages up to the one that was submitted last (`passed`) stay, whatever is
 * answered now. If the server has changed the form since, they aren't among its pages, and don't count.
 */
export const visiblePages = <Of extends Page>(
  pages: readonly Of[],
  answers: Values,
  passed: readonly Of[] = [],
) => {
  const lastPassed = pages.findIndex(page => page === passed.at(-1))
  return pages.filter((page, place) =>
    place > lastPassed ? conditionsHold(page.showWhen, answers) : passed.includes(page),
  )
}

/** Whether no page follows this one. The answers just given count: they may add a page, or take the last one away. */
export const isLastPage = <Of extends Page>(pages: readonly Of[], page: Of, values: Values) =>
  visiblePages(pages.slice(pages.indexOf(page) + 1), values).length === 0
