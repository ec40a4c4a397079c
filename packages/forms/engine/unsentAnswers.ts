import { cloneDeep, isSame } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { fieldsOf } from './fieldsOf'
import { type FormRules, type Page, type Question } from './FormRules'
import { changedElsewhere, settleAnswer } from './settleAnswer'
import { startingValues, type Values } from './startingValues'

/**
 * What a person has given to a form and a server doesn't have yet: the values by field, for each page by its place. It can
 * be stored as JSON. `before` is what the server had for these fields, and `sent` what was sent of them last, which may have
 * arrived unheard: by that the form sees whether another device has changed them since.
 */
export type FormDraft = Record<string, Record<string, unknown>>

/**
 * Keeps what a person has changed on the pages that were left without a submit. It is there again when the page returns,
 * but no other page sees it, and so it reaches the server only with its own page. Pages go by their place in the schema.
 */
export const createUnsentAnswers = <Of extends Question>(
  rules: FormRules<Of>,
  // A draft of an earlier version has no `before`. It counts only where the server still has nothing.
  { before = {}, sent = {}, ...draft }: FormDraft = {},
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
  /** For fields that another device has changed since the server had `known`. */
  const settle = (all: readonly Page<Of>[], changed: readonly string[], known: Values, latest: Values) => {
    for (const [place, answers] of kept) {
      const page = all[place]
      if (!page) continue
      const [was, now] = [known, latest].map(each => startingValues(page, each, rules)) as [Values, Values]
      for (const field of changed.filter(each => answers.has(each))) {
        const settled = settleAnswer(answers.get(field), get(was, field), get(now, field))
        if (settled === get(now, field)) answers.delete(field)
        else answers.set(field, settled)
      }
    }
  }
  const typed = [...kept.values()].flatMap(answers => [...answers.keys()])
  settle(pages, changedElsewhere(typed, [before, sent], stored), before, stored)
  return {
    /** For a page that is left. */
    keep: (place: number, page: Page<Of>, known: readonly Values[], values: Values) =>
      void kept.set(place, changesOf(page, known, values)),
    layOver,
    settle,
    hasKept: (place: number) => !!kept.get(place)?.size,
    /** Once a page was submitted, what was kept of the same answers counts nowhere any more. */
    forget: (place: number, page: Page<Of>, submitted: Values) => {
      kept.delete(place)
      for (const field of fieldsOf(rules, page, submitted))
        for (const answers of kept.values()) answers.delete(field)
    },
    forgetAll: () => kept.clear(),
    /** All that differs from the `saved` answers, whether it was submitted or not. */
    draftOf: (
      pages: readonly Page<Of>[],
      submitted: Values,
      saved: Values,
      server: { before: Values; sent: Values },
    ): FormDraft => {
      const draft: FormDraft = {}
      pages.forEach((page, place) => {
        const values = layOver(place, page, startingValues(page, submitted, rules))
        const changes = changesOf(page, [saved, startingValues(page, saved, rules)], values)
        if (!changes.size) return
        draft[place] = Object.fromEntries(changes)
        for (const [name, answers] of Object.entries(server))
          for (const field of changes.keys()) set((draft[name] ??= {}), field, get(answers, field))
      })
      return draft
    },
  }
}
