import { noop } from '@zelto/utils/noop'
import { isSame } from '@zelto/utils/values'
import { useMemo, useRef, useState } from 'react'
import { createFormMemory, type FormDraft } from './engine/formMemory'
import { type FormRules, type Page, type Question } from './engine/FormRules'
import { isLastPage, visiblePages } from './engine/pages'
import { readPages } from './engine/readPages'
import { startingValues, type Values } from './engine/startingValues'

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
  /** How often a page was shown anew, with what another device has stored. */
  renewals: number
}

/** The fields on show. */
interface OpenFields {
  /** Calls `leave` with what they hold. */
  leave: () => void
  show: (values: Values) => void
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
  const pages = useSameContent(useMemo(() => readPages(given), [given]))
  const [memory] = useState(() => createFormMemory(rules, pages, initialValues, draft))
  const [taken, setTaken] = useState<Taken>({ answers: initialValues, renewals: 0 })
  const { answers } = taken
  const open = useRef<OpenFields & { page?: PageOf; place: number }>({ leave: noop, show: noop, place: -1 })
  const shown = visiblePages(pages, answers, taken.pages === pages ? taken.passed : [])
  const page = shown[index]
  const place = page ? pages.indexOf(page) : -1
  const start = useMemo(() => (page ? startingValues(page, answers, rules) : answers), [page, answers, rules])
  const visit = useVisit(place)

  /** For what may bring answers of other devices: they are on show at once. */
  const follow = <Result>(change: () => Result) => {
    const { page: openPage, place: openPlace, leave, show } = open.current
    leave()
    const valuesOnShow = () => (openPage ? memory.valuesOn(openPlace, openPage) : {})
    const seen = valuesOnShow()
    const result = change()
    const now = valuesOnShow()
    // Also without others on show: the fields of a page are sent together with all that was known when it was opened.
    if (!isSame(seen, now)) show(now)
    const isRenewed = !!openPage && !memory.isSameOn(openPage, seen, now)
    setTaken(last => ({ ...last, answers: memory.answers(), renewals: last.renewals + Number(isRenewed) }))
    return result
  }

  return {
    page,
    /** Tells visits to pages apart. */
    visit,
    /** Another number each time that a page has to be read from its beginning. */
    beginning: visit + taken.renewals,
    pageCount: shown.length,
    answers,
    /** The values with which the page starts: another object only for other content. */
    start: useSameContent(start),
    /** The same with what the person had typed there before. */
    resume: () => (page ? memory.valuesOn(place, page) : start),
    /** For a page that is left. */
    leave: (values: Values) => {
      if (page) memory.keep(place, page, values)
    },
    /** Takes the answers of the page, and tells whether the form is complete with them. */
    take: (values: Values) => {
      if (!page) return true
      memory.take(place, page, values)
      const passed = shown.slice(0, index + 1).map(each => pages.indexOf(each))
      setTaken(({ renewals }) => ({ answers: values, pages, passed, renewals }))
      return isLastPage(pages, page, values)
    },
    /**
     * For what the server has now, before the answers go there: another device may have changed some since. Gives all
     * answers as they are with that, or nothing if the page has others by it: nobody sends what they haven't seen.
     */
    catchUp: (latest: Values) =>
      page ? follow(() => memory.catchUp(pages, place, page, latest)) : memory.answers(),
    /** For answers that have reached the server, perhaps the last ones. `stored` is what it has now, if it says so. */
    save: (values: Values, isComplete: boolean, stored?: Values) =>
      follow(() => memory.save(pages, values, isComplete, stored)),
    followOpenPage: (shown: OpenFields) => {
      open.current = { ...shown, page, place }
    },
    /** Whether the page has changed since its submit, as far as `followOpenPage` is used. */
    isChanged: () => {
      open.current.leave()
      return memory.hasKept(place)
    },
    /** Gives what the server doesn't have yet, also once the form has gone. */
    readDraft: () => {
      open.current.leave()
      return memory.draft(pages)
    },
  }
}
