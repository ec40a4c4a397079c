import { conditionsHold } from './conditions'
import { type Answers, type Page } from './FormRules'

/**
 * The pages that a form has with these answers. The component that shows the form counts in this list, so `submittedPages`, those
 * up to the last submitted one, stay in it whatever is answered now. Otherwise the same number could suddenly lead to another page.
 * After the server has changed the form, `submittedPages` belong to the old one and are ignored.
 */
export const visiblePages = <Of extends Page>(
  pages: readonly Of[],
  answers: Answers,
  submittedPages: readonly Of[] = [],
) => {
  const lastSubmitted = pages.findIndex(page => page === submittedPages.at(-1))
  return pages.filter((page, pageIndex) =>
    pageIndex > lastSubmitted ? conditionsHold(page.showWhen, answers) : submittedPages.includes(page),
  )
}

/** Whether no other page follows with these answers. */
export const isLastPage = <Of extends Page>(pages: readonly Of[], page: Of, answers: Answers) =>
  visiblePages(pages.slice(pages.indexOf(page) + 1), answers).length === 0
