import { cloneDeep, isSame } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { fieldsOf } from './fieldsOf'
import { type FormRules, type Page, type Question } from './FormRules'
import { isAlike, settleAnswer } from './settleAnswer'
import { startingValues, type Values } from './startingValues'

/**
 * What a person has given to a form and a server doesn't have yet: the values by field, for each page by its place. It can
 * be stored as JSON. `before` is what the server had for these fields: by that the form sees whether another device has
 * changed them since.
 */
export type FormDraft = Record<string, Record<string, unknown>>

/**
 * Keeps what a person has changed on the pages that were left without a submit. It is there again when the page returns,
 * but no other page sees it, and so it reaches the server only with its own page. Pages go by their place in the schema.
 */
export const createUnsentAnswers = <Of extends Question>(
  rules: FormRules<Of>,
  // A draft of an earlier version has no `before`. It counts only where the server still has nothing.
  { before = {}, ...draft }: FormDraft = {},
  pages: readonly Page<Of>[] = [],
  stored: Values = {},
) => {
  const kept = new Map(
    Object.entries(draft).map(([place, answers]) => [Number(place), new Map(Object.entries(answers))]),
  )
  /** What stands in one of the `known` values isn't new. A list counts as a whole, or a removed row would come back. */
  const changesOf = (page: Page<Of>, known: readonly Values[], values: Values) =>
    new Map(
      fieldsOf(rules, page)
        .filter(field => known.every(each => !isSame(get(values, field), get(each, field))))
        .map(field => [field, get(values, field) as unknown]),
    )
  const layOver = (place: number, page: Page<Of>, started: Values): Values => {
    const values = cloneDeep(started)
    const answers = kept.get(place)
    for (const field of fieldsOf(rules, page)) if (answers?.has(field)) set(values, field, answers.get(field))
    return values
  }
  /** For what the server has `stored` since it had `known`. */
  const catchUp = (all: readonly Page<Of>[], known: Values, latest: Values) => {
    for (const [place, answers] of kept) {
      const page = all[place]
      if (!page) continue
      const [was, now] = [known, latest].map(each => startingValues(page, each, rules)) as [Values, Values]
      for (const [field, typed] of answers) {
        if (isAlike(get(was, field), get(now, field))) continue
        const settled = settleAnswer(typed, get(was, field), get(now, field))
        if (settled === get(now, field)) answers.delete(field)
        else answers.set(field, settled)
      }
    }
  }
  catchUp(pages, before, stored)
  return {
    /** For a page that is left. */
    keep: (place: number, page: Page<Of>, known: readonly Values[], values: Values) =>
      void kept.set(place, changesOf(page, known, values)),
    layOver,
    catchUp,
    hasKept: (place: number) => !!kept.get(place)?.size,
    /** Once a page was submitted, what was kept of the same answers counts nowhere any more. */
    forget: (place: number, page: Page<Of>, submitted: Values) => {
      kept.delete(place)
      for (const field of fieldsOf(rules, page, submitted))
        for (const answers of kept.values()) answers.delete(field)
    },
    forgetAll: () => kept.clear(),
    /** All that differs from the `saved` answers, whether it was submitted or not. The server has `known` in their place. */
    draftOf: (pages: readonly Page<Of>[], submitted: Values, saved: Values, known: Values): FormDraft => {
      const changed: FormDraft = {}
      const had: Values = {}
      pages.forEach((page, place) => {
        const values = layOver(place, page, startingValues(page, submitted, rules))
        const changes = changesOf(page, [saved, startingValues(page, saved, rules)], values)
        if (!changes.size) return
        changed[place] = Object.fromEntries(changes)
        for (const field of changes.keys()) set(had, field, get(known, field))
      })
      return Object.keys(changed).length ? { ...changed, before: had } : {}
    },
  }
}
