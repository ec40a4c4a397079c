import { isDeepEqual } from '@zelto/utils/values'
import { useMemo, useState } from 'react'
import { valuesOn } from './engine/answerState'
import { type FormRules, type Page, type Question } from './engine/FormRules'
import { isLastPage, visiblePages } from './engine/pages'
import { readPages } from './engine/readPages'
import { type Values } from './engine/startingValues'
import { sendPage, type Submission } from './sendPage'
import { type DraftProps, type Fields, useAnswerState } from './useAnswerState'

/** The same object as long as the content is the same. */
const useSameContent = <Value>(value: Value) => {
  const [kept, setKept] = useState(value)
  if (isDeepEqual(kept, value)) return kept
  setKept(value)
  return value
}

/** Counts the visits to pages, from 0. One ends when another page is shown, or when the server has changed the form. */
const useVisit = (page: unknown) => {
  const [visit, setVisit] = useState({ page, number: 0 })
  if (visit.page !== page) setVisit({ page, number: visit.number + 1 })
  return visit.number
}

interface Options<Of extends Question, PageOf extends Page<Of>> extends DraftProps {
  pages: readonly PageOf[]
  /** Which of the pages is shown, counted without those that the answers leave out. The host changes it. */
  index: number
  initialValues: Values | undefined
  rules: FormRules<Of>
}

/** Finds the page that is to be shown, and submits it. */
export const usePages = <Of extends Question, PageOf extends Page<Of>>({
  pages: schemaPages,
  index,
  initialValues = {},
  draft,
  onChange,
  rules,
}: Options<Of, PageOf>) => {
  const pages = useSameContent(useMemo(() => readPages(schemaPages), [schemaPages]))
  const form = { rules, pages }
  const answers = useAnswerState(form, initialValues, { draft, onChange })
  // The pages up to the one that was submitted last.
  const [passed, setPassed] = useState<readonly PageOf[]>([])
  const shown = visiblePages(pages, answers.submitted, passed)
  const page = shown[index]
  const place = pages.findIndex(each => each === page)
  const visit = useVisit(page)

  return {
    page,
    /** By the submitted answers. Those on the page may still add pages, or take some away. */
    pageCount: shown.length,
    /** The number of this visit to a page. Each has fields, errors and a submit of its own. */
    visit,
    submitted: answers.submitted,
    /** What the fields of the page begin with. */
    readValues: () => valuesOn(form, answers.read(), place),
    connect: (fields: Fields) => answers.connect(place, fields),
    /** Has to be called after each change in the fields. */
    tellChange: answers.tellChange,

    /**
     * Takes over the answers of the page, and has the host `save` all answers so far. Rejects if they were refused. A host that
     * shows the next page although the save has failed gives false: the next save sends them again.
     */
    submit: async (
      values: Values,
      save: (values: Values, isLastPage: boolean, submission: Submission) => unknown,
    ) => {
      answers.submit(place, values)
      setPassed(shown.slice(0, index + 1))
      const isLast = !page || isLastPage(pages, page, values)
      const isSaved = await sendPage({
        form,
        answers,
        place,
        save: submission => save(values, isLast, submission),
      })
      // The draft is empty then: what was typed on pages that the answers have removed is forgotten, too.
      if (isSaved && isLast) onChange?.(() => ({}))
    },
  }
}
