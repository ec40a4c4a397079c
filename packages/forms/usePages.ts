import { useMemo, useState } from 'react'
import { pageValues } from './engine/answerState'
import { type Answers, type FormRules, type Page, type Question } from './engine/FormRules'
import { readPages } from './engine/readPages'
import { isLastPage, visiblePages } from './engine/visiblePages'
import { savePage, type Submission } from './savePage'
import { type DraftProps, type Fields, useAnswerState } from './useAnswerState'
import { useStableValue } from './useStableValue'
import { useVisit } from './useVisit'

/**
 * Gives the pages that the form shows with the submitted answers. The host names a page by its number among them. So that a number
 * doesn't suddenly mean another page, `keepFirstPages(2)` makes the first two pages stay, whatever is answered later.
 */
const useShownPages = <PageOf extends Page>(pages: readonly PageOf[], submittedAnswers: Answers) => {
  const [keptPages, setKeptPages] = useState<readonly PageOf[]>([])
  const shownPages = visiblePages(pages, submittedAnswers, keptPages)
  const keepFirstPages = (count: number) => setKeptPages(shownPages.slice(0, count))
  return { shownPages, keepFirstPages }
}

interface Options<Of extends Question, PageOf extends Page<Of>> extends DraftProps {
  /** All pages, as the server has written them. */
  pages: readonly PageOf[]
  /** The number of the page to show, from 0. Pages that are hidden by the answers don't count. */
  visibleIndex: number
  /** The answers that the server has when the form opens. */
  initialValues: Answers | undefined
  rules: FormRules<Of>
}

/** For a form that a server has written: holds its answers, finds the page to show, and submits it. */
export const usePages = <Of extends Question, PageOf extends Page<Of>>({
  pages: schemaPages,
  visibleIndex,
  initialValues = {},
  draft,
  onChange,
  rules,
}: Options<Of, PageOf>) => {
  const pages = useStableValue(useMemo(() => readPages(schemaPages), [schemaPages]))
  const form = { rules, pages }
  const answers = useAnswerState(form, initialValues, { draft, onChange })
  const { shownPages, keepFirstPages } = useShownPages(pages, answers.submitted)
  const page = shownPages[visibleIndex]
  const pageIndex = pages.findIndex(each => each === page)
  const visit = useVisit(page)

  return {
    /** The page to show, if there is one at `visibleIndex`. */
    page,
    /** How many pages are shown, by the submitted answers. Those on the current page may still change it. */
    pageCount: shownPages.length,
    /** The number of this visit to the page, by `useVisit`. */
    visit,
    submitted: answers.submitted,
    /** Returns the values with which the fields of the page start. */
    readValues: () => pageValues(form, answers.read(), pageIndex),
    connectFields: (fields: Fields) => answers.connectFields(pageIndex, fields),
    /** Call it after each change in the fields. */
    notifyHost: answers.notifyHost,

    /**
     * Submits the page, and calls the host's function `save` with all answers of the form. `values` are those of the page's
     * fields, which include the answers of all other pages. Rejects if `save` does.
     */
    submit: async (
      values: Answers,
      save: (allAnswers: Answers, isLastPage: boolean, submission: Submission) => unknown,
    ) => {
      // `savePage` sends all submitted answers. So those of this page have to be among them first.
      answers.submitPage(pageIndex, values)
      keepFirstPages(visibleIndex + 1)

      // By the values just submitted, which may show or hide later pages.
      const isLast = !page || isLastPage(pages, page, values)
      const isSaved = await savePage({
        form,
        answers,
        pageIndex,
        save: submission => save(values, isLast, submission),
      })
      // The form is complete. So the draft is empty, even if something was typed on a page that is hidden by now.
      if (isSaved && isLast) onChange?.(() => ({}))
    },
  }
}
