import { isSame } from '@zelto/utils/values'
import { useMemo, useState } from 'react'
import { draftOf, type FormDraft } from './engine/answerState'
import { type FormRules, type Page, type Question } from './engine/FormRules'
import { isLastPage, visiblePages } from './engine/pages'
import { readPages } from './engine/readPages'
import { type Values } from './engine/startingValues'
import { type Send, sendPage } from './sendPage'
import { useAnswerState } from './useAnswerState'

/** The same object as long as the content is the same. */
const useSameContent = <Value>(value: Value) => {
  const [kept, setKept] = useState(value)
  if (isSame(kept, value)) return kept
  setKept(value)
  return value
}

/** A number for each time that another page is shown. */
const useVisit = (place: number) => {
  const [visit, setVisit] = useState({ place, number: 0 })
  if (visit.place !== place) setVisit({ place, number: visit.number + 1 })
  return visit.number
}

interface Options<Of extends Question, PageOf extends Page<Of>> {
  pages: readonly PageOf[]
  /** Which of the pages is shown, counted without those that the answers leave out. The host changes it. */
  index: number
  initialValues: Values | undefined
  draft?: FormDraft
  /** Called when a save begins, and when it has worked, for a host that keeps a draft. */
  onChange?: (readDraft: () => FormDraft) => void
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
  const state = useAnswerState(form, initialValues, draft)
  // The pages up to the one that was submitted last. The host may show another form after that.
  const [passed, setPassed] = useState<{ pages: unknown; places: number[] }>()
  const shown = visiblePages(pages, state.submitted, passed?.pages === pages ? passed.places : [])
  const page = shown[index]
  const place = page ? pages.indexOf(page) : -1
  const visit = useVisit(place)

  /** Gives what the server doesn't have yet, also once the form has gone. */
  const readDraft = () => draftOf(form, state.read())

  return {
    page,
    /** By the submitted answers. Those on the page may still add pages, or take some away. */
    pageCount: shown.length,
    /** Tells visits to pages apart. */
    visit,
    /** Another number each time that a page has to be read from its beginning. */
    beginning: visit + state.changesElsewhere,
    submitted: state.submitted,
    /** What the fields of the page begin with. */
    readValues: () => state.valuesOn(place),
    connect: (fields: Parameters<typeof state.connect>[1]) => state.connect(place, fields),
    readDraft,

    /** Takes over the answers of the page, and hands them to the host. Rejects if they were refused. */
    submit: async (values: Values, send: Send) => {
      state.submit(place, values)
      setPassed({ pages, places: shown.slice(0, index + 1).map(each => pages.indexOf(each)) })
      const isLast = !page || isLastPage(pages, page, values)
      // What is being sent belongs into the draft: the server's answer may never come.
      const onCatchUp = () => onChange?.(readDraft)
      const isSaved = await sendPage({ form, state, place, values, isLast, send, onCatchUp })
      // Once the whole form is saved, its draft is empty. What was typed on pages that the answers have removed is forgotten.
      if (isSaved) onChange?.(isLast ? () => ({}) : readDraft)
    },
  }
}
