import { isSame } from '@zelto/utils/values'
import { useMemo, useRef, useState } from 'react'
import { type FormRules, type Page, type Question } from './engine/FormRules'
import { isLastPage, visiblePages } from './engine/pages'
import { startingValues, type Values } from './engine/startingValues'
import { createUnsentAnswers } from './engine/unsentAnswers'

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
  rules: FormRules<Of>
}

/** What a form knows between its pages: the answers that were submitted, and those on pages that were left. */
export const usePages = <Of extends Question, PageOf extends Page<Of>>({
  pages: given,
  index,
  initialValues = {},
  rules,
}: Options<Of, PageOf>) => {
  const pages = useSameContent(given)
  const [taken, setTaken] = useState<Taken>({ answers: initialValues })
  const { answers } = taken
  const submitted = useRef(answers)
  const [unsent] = useState(() => createUnsentAnswers(rules))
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
  }
}
