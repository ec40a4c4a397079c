import { noop } from '@zelto/utils/noop'
import { cloneDeep, isSame } from '@zelto/utils/values'
import { useMemo, useRef, useState } from 'react'
import { get, set } from 'react-hook-form'
import { fieldsOf } from './engine/fieldsOf'
import { type FormRules, type Page, type Question } from './engine/FormRules'
import { isLastPage, visiblePages } from './engine/pages'
import { isAlike, settleAnswer } from './engine/settleAnswer'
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
  /** How often a page was shown anew, with what another device has stored. */
  renewals: number
}

/** The fields on show. */
interface OpenFields {
  /** Calls `leave` with what they hold. */
  leave: () => void
  show: (values: Values) => void
}

/** The fields of a form, and what else the server has: a question may fill in more than its own field. */
const allFields = <Of extends Question>(pages: readonly Page<Of>[], values: Values, rules: FormRules<Of>) => {
  const fields = pages.flatMap(each => fieldsOf(rules, each))
  const names = new Set(fields.map(field => field.split('.')[0]))
  return [...fields, ...Object.keys(values).filter(name => !names.has(name))]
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
  const [taken, setTaken] = useState<Taken>({ answers: initialValues, renewals: 0 })
  const { answers } = taken
  const submitted = useRef(answers)
  const saved = useRef(answers)
  /** The saved answers in the server's words. If it has others, they come from another device. */
  const known = useRef(answers)
  /** What was to be sent last. It may have arrived although nobody has heard of it. */
  const tried = useRef(answers)
  const [unsent] = useState(() => createUnsentAnswers(rules, draft, pages, initialValues))
  const open = useRef<OpenFields & { page?: PageOf; place: number }>({ leave: noop, show: noop, place: -1 })
  const shown = visiblePages(pages, answers, taken.pages === pages ? taken.passed : [])
  const page = shown[index]
  const place = page ? pages.indexOf(page) : -1
  const start = useMemo(() => (page ? startingValues(page, answers, rules) : answers), [page, answers, rules])
  const visit = useVisit(place)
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
    resume: () => (page ? unsent.layOver(place, page, start) : start),
    /** For a page that is left. What was submitted of it isn't kept a second time. */
    leave: (values: Values) => {
      const given = submitted.current
      if (page) unsent.keep(place, page, [given, startingValues(page, given, rules)], values)
    },
    /** Takes the answers of the page, and tells whether the form is complete with them. */
    take: (values: Values) => {
      if (!page) return true
      unsent.forget(place, page, values)
      submitted.current = values
      const passed = shown.slice(0, index + 1).map(each => pages.indexOf(each))
      setTaken(({ renewals }) => ({ answers: values, pages, passed, renewals }))
      return isLastPage(pages, page, values)
    },
    /**
     * For what the server has now, before the answers go there: another device may have changed some since. Gives all
     * answers as they are with that, or nothing if the page has others by it: nobody sends what they haven't seen.
     */
    catchUp: (latest: Values) => {
      open.current.leave()
      const given = submitted.current
      const isKept = (field: string) =>
        [known, tried].some(({ current }) => isAlike(get(latest, field), get(current, field)))
      const settled = cloneDeep(given)
      const nowSaved = cloneDeep(saved.current)
      for (const field of allFields(pages, latest, rules).filter(each => !isKept(each))) {
        const stored: unknown = get(latest, field)
        set(settled, field, settleAnswer(get(given, field), get(nowSaved, field), stored))
        set(nowSaved, field, stored)
      }
      unsent.catchUp(pages, known.current, latest)
      saved.current = nowSaved
      known.current = latest
      submitted.current = settled
      tried.current = settled

      const hasOthers = (seen: PageOf) => {
        const [before, now] = [given, settled].map(each => startingValues(seen, each, rules))
        return fieldsOf(rules, seen, now).some(field => !isAlike(get(before, field), get(now, field)))
      }
      const { page: openPage, place: openPlace, show } = open.current
      const isRenewed = !!openPage && hasOthers(openPage)
      if (isRenewed) show(unsent.layOver(openPlace, openPage, startingValues(openPage, settled, rules)))
      setTaken(last => ({ ...last, answers: settled, renewals: last.renewals + Number(isRenewed) }))
      return page && hasOthers(page) ? undefined : settled
    },
    /** For answers that have reached the server, perhaps the last ones. `stored` is what it has made of them. */
    save: (values: Values, isComplete: boolean, stored: Values = values) => {
      saved.current = values
      known.current = { ...known.current, ...stored }
      // What is left then stands on pages that are no part of the form any more.
      if (isComplete) unsent.forgetAll()
    },
    followOpenPage: (shown: OpenFields) => {
      open.current = { ...shown, page, place }
    },
    /** Whether the page has changed since its submit, as far as `followOpenPage` is used. */
    isChanged: () => {
      open.current.leave()
      return unsent.hasKept(place)
    },
    /** Gives what the server doesn't have yet, also once the form has gone. */
    readDraft: () => {
      open.current.leave()
      return unsent.draftOf(pages, submitted.current, saved.current, known.current)
    },
  }
}
