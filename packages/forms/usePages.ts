import { noop } from '@zelto/utils/noop'
import { isSame } from '@zelto/utils/values'
import { useMemo, useRef, useState } from 'react'
import { type FormRules, type Page, type Question } from './engine/FormRules'
import { isLastPage, visiblePages } from './engine/pages'
import { startingValues, type Values } from './engine/startingValues'
import { createUnsentAnswers, type FormDraft } from './engine/unsentAnswers'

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

interface Taken {
  /** All answers that were submitted. */
  answers: Values
  /** The form whose page was submitted last: the host may show another one after it. */
  pages?: readonly unknown[]
  /** The places of its pages up to that one. */
  passed?: readonly number[]
}

interface Options<Of extends Question, PageOf extends Page<Of>> {
  pages: readonly PageOf[]
  /** Among the pages on show. */
  index: number
  initialValues: Values | undefined
  draft?: FormDraft
  rules: FormRules<Of>
}

/** What a form knows between its pages: the answers that were submitted, and those on pages that were left. */
export const usePages = <Of extends Question, PageOf extends Page<Of>>({
  pages: given,
  index,
  initialValues = {},
  draft,
  rules,
}: Options<Of, PageOf>) => {
  const pages = useSameContent(given)
  const [taken, setTaken] = useState<Taken>({ answers: initialValues })
  const { answers } = taken
  const submitted = useRef(answers)
  const saved = useRef(answers)
  const [unsent] = useState(() => createUnsentAnswers(rules, draft))
  const leaveOpenPage = useRef(noop)
  const shown = visiblePages(pages, answers, taken.pages === pages ? taken.passed : [])
  const page = shown[index]
  const place = page ? pages.indexOf(page) : -1
  const start = useMemo(() => (page ? startingValues(page, answers, rules) : answers), [page, answers, rules])
  return {
    page,
    /** Tells visits to pages apart. */
    visit: useVisit(place),
    pageCount: shown.length,
    answers,
    /** The values with which the page starts: another object only for other content. */
    start: useSameContent(start),
    /** The same with what the person had typed there before. */
    resume: () => (page ? unsent.layOver(place, page, start) : start),
    /** For a page that is left. What was submitted of it isn't kept a second time. */
    leave: (values: Values) => {
      const known = submitted.current
      if (page) unsent.keep(place, page, [known, startingValues(page, known, rules)], values)
    },
    /** Takes the answers of the page, and tells whether the form is complete with them. */
    take: (values: Values) => {
      if (!page) return true
      unsent.forget(place, page, values)
      submitted.current = values
      const passed = shown.slice(0, index + 1).map(each => pages.indexOf(each))
      setTaken({ answers: values, pages, passed })
      return isLastPage(pages, page, values)
    },
    /** For answers that have reached the server, perhaps the last ones. */
    save: (values: Values, isComplete: boolean) => {
      saved.current = values
      // What is left then stands on pages that are no part of the form any more.
      if (isComplete) unsent.forgetAll()
    },
    /** Gets what calls `leave` with the fields on show. */
    followOpenPage: (leaveIt: () => void) => {
      leaveOpenPage.current = leaveIt
    },
    /** Whether the page has changed since its submit, as far as `followOpenPage` is used. */
    isChanged: () => {
      leaveOpenPage.current()
      return unsent.hasKept(place)
    },
    /** Gives what the server doesn't have yet, also once the form has gone. */
    readDraft: () => {
      leaveOpenPage.current()
      return unsent.draftOf(pages, submitted.current, saved.current)
    },
  }
}
