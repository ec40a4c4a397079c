import { cloneDeep, isEmpty } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { conditionsHold, questionsOf } from './conditions'
import { askedOn, fieldsOf } from './fieldsOf'
import { type FormRules, type Page, type Question } from './FormRules'
import { type Had, isAlike, mergeAnswers } from './mergeAnswers'
import { startingValues, type Values } from './startingValues'
import { createUnsentAnswers } from './unsentAnswers'

/**
 * What a person has given to a form and a server doesn't have yet: the values by field, for each page by its place. It can
 * be stored as JSON. `before` is what the server had on these pages, and `sent` what was sent of them last, which may have
 * arrived unheard: by that the form sees whether another device has changed them since.
 */
export type FormDraft = Record<string, Record<string, unknown>>

/** A copy with other values in these fields. */
const withEach = (values: Values, fields: readonly string[], valueOf: (field: string) => unknown) => {
  const changed = cloneDeep(values)
  for (const field of fields) set(changed, field, valueOf(field))
  return changed
}

/** All answers of a form: those that were submitted, those that were only typed, and what the server has of them. */
export const createFormMemory = <Of extends Question, PageOf extends Page<Of>>(
  rules: FormRules<Of>,
  pages: readonly PageOf[],
  stored: Values,
  { before = {}, sent = before, ...typed }: FormDraft = {},
) => {
  const unsent = createUnsentAnswers(rules, typed)
  let submitted = stored
  let had: Had = { read: stored, sent: stored }

  const startOf = (page: PageOf, values: Values) => startingValues(page, values, rules)
  /** With what the person has typed there. */
  const valuesOn = (place: number, page: PageOf) => unsent.layOver(place, page, startOf(page, submitted))
  const keep = (place: number, page: PageOf, values: Values) =>
    unsent.keep(place, page, [submitted, startOf(page, submitted)], values)

  const merge = (each: readonly PageOf[], known: Had, own: Values, latest: Values) => {
    const questions = each.flatMap(page =>
      questionsOf({ showWhen: page.showWhen, questions: askedOn(rules, page) }),
    )
    return mergeAnswers(rules, questions, known, own, latest)
  }
  /** For what was typed over `below`, the answers that were submitted by then. */
  const mergeTyped = (all: readonly PageOf[], known: Had, below: Values, latest: Values) => {
    for (const place of unsent.places()) {
      const page = all[place]
      if (!page) continue
      const own = unsent.layOver(place, page, startOf(page, below))
      keep(place, page, startOf(page, merge([page], known, own, latest)))
    }
  }
  const adopt = (all: readonly PageOf[], latest: Values, knownOfTyped = had) => {
    const below = submitted
    submitted = merge(all, had, below, latest)
    mergeTyped(all, knownOfTyped, below, latest)
    const read = { ...had.read, ...latest }
    had = { read, sent: read }
  }

  const typedOn = unsent.places().flatMap(place => (pages[place] ? fieldsOf(rules, pages[place]) : []))
  /** A draft of an earlier version of the app says less. */
  const knownBy = (part: Values) => {
    const isTyped = (field: string) => Object.values(typed).some(answers => field in answers)
    const known = typedOn.filter(field => isTyped(field) || get(part, field) !== undefined)
    return withEach(stored, known, field => get(part, field))
  }
  const opened = { read: knownBy(before), sent: knownBy(sent) }
  mergeTyped(pages, opened, opened.read, stored)

  /** Whether a page that shows these values looks the same with the other ones. */
  const isSameOn = (page: PageOf, first: Values, second: Values) =>
    askedOn(rules, page)
      .filter(({ showWhen }) => [first, second].some(each => conditionsHold(showWhen, each)))
      .every(question => isAlike(rules, question, get(first, question.key), get(second, question.key)))

  return {
    answers: () => submitted,
    valuesOn,
    isSameOn,
    /** For a page that is left. What was submitted of it isn't kept a second time. */
    keep,
    hasKept: unsent.hasKept,
    take: (place: number, page: PageOf, values: Values) => {
      unsent.forget(place, page, values)
      submitted = values
    },
    /** Gives what to send, or nothing if the page has other answers than the person saw. */
    catchUp: (all: readonly PageOf[], place: number, page: PageOf, latest: Values) => {
      const seen = valuesOn(place, page)
      adopt(all, latest)
      const now = valuesOn(place, page)
      if (isSameOn(page, seen, now)) {
        had = { ...had, sent: submitted }
        return submitted
      }
      // They count as typed until the next press, or another page would send them.
      submitted = withEach(submitted, fieldsOf(rules, page), field => get(had.read, field))
      keep(place, page, now)
      return undefined
    },
    /** For answers that have reached the server, perhaps the last ones. `stored` is what it has now, if it has said so. */
    save: (all: readonly PageOf[], values: Values, isComplete: boolean, stored?: Values) => {
      had = { read: values, sent: values }
      if (stored) {
        // What it got may stand there in other words. All else that is new was stored meanwhile.
        const inOtherWords = Object.entries(stored).filter(([name]) => !isEmpty(values[name]))
        adopt(all, stored, { read: values, sent: { ...values, ...Object.fromEntries(inOtherWords) } })
      }
      // What is left then stands on pages that are no part of the form any more.
      if (isComplete) unsent.forgetAll()
    },
    draft: (all: readonly PageOf[]): FormDraft => {
      const draft: FormDraft = {}
      all.forEach((page, place) => {
        const [own, ...known] = [valuesOn(place, page), startOf(page, had.read), startOf(page, had.sent)]
        const changed = askedOn(rules, page).filter(question => {
          const [typed, ...had] = [own, ...known].map(each => get(each, question.key) as unknown)
          return !had.every(each => isAlike(rules, question, typed, each))
        })
        if (!changed.length) return
        draft[place] = Object.fromEntries(changed.map(({ key }) => [key, get(own, key)]))
        for (const [name, values] of Object.entries({ before: had.read, sent: had.sent }))
          draft[name] = withEach(draft[name] ?? {}, fieldsOf(rules, page), field => get(values, field))
      })
      return draft
    },
  }
}
