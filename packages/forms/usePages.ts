import { noop } from '@zelto/utils/noop'
import { cloneDeep, isSame } from '@zelto/utils/values'
import { useMemo, useRef, useState } from 'react'
import { get, set } from 'react-hook-form'
import { fieldsOf } from './engine/fieldsOf'
import { type FormRules, type Page, type Question } from './engine/FormRules'
import { isLastPage, visiblePages } from './engine/pages'
import { changedElsewhere, isAlike, settleAnswer } from './engine/settleAnswer'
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

/** A copy with other values in these fields. */
const withEach = (values: Values, fields: readonly string[], valueOf: (field: string) => unknown) => {
  const changed = cloneDeep(values)
  for (const field of fields) set(changed, field, valueOf(field))
  return changed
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
  /** What the server has, in the words of the form. */
  const saved = useRef(answers)
  /** The same in its own words. If it has something else, that comes from another device. */
  const known = useRef(answers)
  /** What was to be sent last. It may have arrived although nobody has heard of it. */
  const sent = useRef(answers)
  const [unsent] = useState(() => createUnsentAnswers(rules, draft, pages, initialValues))
  const open = useRef<OpenFields & { page?: PageOf; place: number }>({ leave: noop, show: noop, place: -1 })
  const shown = visiblePages(pages, answers, taken.pages === pages ? taken.passed : [])
  const page = shown[index]
  const place = page ? pages.indexOf(page) : -1
  const start = useMemo(() => (page ? startingValues(page, answers, rules) : answers), [page, answers, rules])
  const visit = useVisit(place)

  /** Takes over what other devices have stored. Gives whether a page has other answers by that. */
  const adopt = (latest: Values) => {
    open.current.leave()
    const had = known.current
    const given = submitted.current
    const changed = changedElsewhere(allFields(pages, latest, rules), [had, sent.current], latest)
    known.current = { ...had, ...latest }
    if (!changed.length) return () => false

    const settled = withEach(given, changed, field =>
      settleAnswer(get(given, field), get(had, field), get(latest, field)),
    )
    submitted.current = settled
    saved.current = withEach(saved.current, changed, field => get(latest, field))
    unsent.settle(pages, changed, had, latest)
    const hasOthers = (seen: PageOf) => {
      const [before, now] = [given, settled].map(each => startingValues(seen, each, rules))
      return fieldsOf(rules, seen, now).some(field => !isAlike(get(before, field), get(now, field)))
    }
    const { page: openPage, place: openPlace, show } = open.current
    // Also without others on show: the fields of a page are sent together with all that was known when it was opened.
    if (openPage) show(unsent.layOver(openPlace, openPage, startingValues(openPage, settled, rules)))
    const isRenewed = !!openPage && hasOthers(openPage)
    setTaken(last => ({ ...last, answers: settled, renewals: last.renewals + Number(isRenewed) }))
    return hasOthers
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
      const hasOthers = adopt(latest)
      sent.current = submitted.current
      return page && hasOthers(page) ? undefined : sent.current
    },
    /** For answers that have reached the server, perhaps the last ones. `stored` is what it has now. */
    save: (values: Values, isComplete: boolean, stored: Values = values) => {
      saved.current = values
      // What it got may stand there in other words. All else that is new was stored meanwhile, by another device or itself.
      const got = Object.entries(stored).filter(([name]) => !isAlike(values[name], undefined))
      known.current = { ...known.current, ...Object.fromEntries(got) }
      adopt(stored)
      sent.current = saved.current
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
      return unsent.draftOf(pages, submitted.current, saved.current, {
        before: known.current,
        sent: sent.current,
      })
    },
  }
}
