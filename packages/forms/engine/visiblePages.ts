import { conditionsHold } from './conditions'
import { type Answers, type Page } from './FormRules'

/**
 * The pages that a form shows with these answers. The host names a page by its number in this list. So the pages up to the last
 * submitted one (`submittedPages`) stay in the list, even if a later answer would hide one of them. Otherwise the same number
 * could suddenly mean another page.
 */
export const visiblePages = <Of extends Page>(
  pages: readonly Of[],
  answers: Answers,
  submittedPages: readonly Of[] = [],
): readonly Of[] => {
  const nextIndex = pages.findIndex(page => page === submittedPages.at(-1)) + 1
  const nextPages = pages.slice(nextIndex).filter(page => conditionsHold(page.showWhen, answers))
  // The server may have changed the form since. The submitted pages are then not among its pages any more.
  const isSameForm = nextIndex > 0
  return isSameForm ? [...submittedPages, ...nextPages] : nextPages
}

/** Whether the form shows no other page after this one, with these answers. */
export const isLastPage = <Of extends Page>(pages: readonly Of[], page: Of, answers: Answers) =>
  visiblePages(pages.slice(pages.indexOf(page) + 1), answers).length === 0
