import { useMemo, useState } from 'react'
import { pageValues } from './engine/answerState'
import { type Answers, type FormRules, type Page, type Question } from './engine/FormRules'
import { readPages } from './engine/readPages'
import { isLastPage, visiblePages } from './engine/visiblePages'
import { savePage, type Submission } from './savePage'
import { type DraftProps, type Fields, useAnswerState } from './useAnswerState'
import { useStableValue } from './useStableValue'

/** Counts the visits to pages, from 0. A new one begins when another page is shown, or when the server has changed the form. */
const useVisit = (page: unknown) => {
  const [visit, setVisit] = useState({ page, number: 0 })
  if (visit.page !== page) setVisit({ page, number: visit.number + 1 })
  return visit.number
}

interface Options<Of extends Question, PageOf extends Page<Of>> extends DraftProps {
  pages: readonly PageOf[]
  /** The number of the page to show, from 0. Pages that are hidden by the answers don't count. */
  visibleIndex: number
  /** The answers that the server has when the form opens. */
  initialValues: Answers | undefined
  rules: FormRules<Of>
}

/** Holds the answers of a form, finds the page to show, and submits it. */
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

  // The pages up to the last submitted one stay visible whatever is answered. Otherwise `visibleIndex` could suddenly mean
  // another page.
  const [submittedPages, setSubmittedPages] = useState<readonly PageOf[]>([])
  const shownPages = visiblePages(pages, answers.submitted, submittedPages)
  const page = shownPages[visibleIndex]
  const pageIndex = pages.findIndex(each => each === page)
  const visit = useVisit(page)

  return {
    /** The page to show, if there is one at `visibleIndex`. */
    page,
    /** How many pages are shown, by the submitted answers. Those on the current page may still change it. */
    pageCount: shownPages.length,
    /** The number of this visit to a page. Fields, errors and the state of a submit belong to one visit. */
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
      setSubmittedPages(shownPages.slice(0, visibleIndex + 1))

      // `shownPages` is older than `values`, which may show or hide later pages.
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
