import { conditionsHold } from './conditions'
import { type Answers, type Page } from './FormRules'

/**
 * The pages that a form shows with these answers. They begin with the `keptPages`, which were shown up to the last submitted one,
 * even if a later answer would hide one of them.
 */
export const visiblePages = <Of extends Page>(
  pages: readonly Of[],
  answers: Answers,
  keptPages: readonly Of[] = [],
): readonly Of[] => {
  const nextIndex = pages.findIndex(page => page === keptPages.at(-1)) + 1
  const nextPages = pages.slice(nextIndex).filter(page => conditionsHold(page.showWhen, answers))
  // The server may have changed the form since. The kept pages are then not among its pages any more.
  const isSameForm = nextIndex > 0
  return isSameForm ? [...keptPages, ...nextPages] : nextPages
}

/** Whether the form shows no other page after this one, with these answers. */
export const isLastPage = <Of extends Page>(pages: readonly Of[], page: Of, answers: Answers) =>
  visiblePages(pages.slice(pages.indexOf(page) + 1), answers).length === 0
