import { conditionsHold } from './conditions'
import { type Page } from './FormRules'
import { type Values } from './startingValues'

/** The pages that the form has for these answers. */
export const visiblePages = <Of extends Page>(pages: readonly Of[], values: Values) =>
  pages.filter(({ showWhen }) => conditionsHold(showWhen, values))

/** Whether no page follows this one. The answers just given count: they may add a page, or take the last one away. */
export const isLastPage = <Of extends Page>(pages: readonly Of[], page: Of, values: Values) =>
  visiblePages(pages.slice(pages.indexOf(page) + 1), values).length === 0
