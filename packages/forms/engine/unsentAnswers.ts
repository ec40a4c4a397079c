import { cloneDeep, isSame } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { conditionsHold, questionsOf } from './conditions'
import { type FormRules, kindOf, type Page, type Question } from './FormRules'
import { startingValues, type Values } from './startingValues'

/**
 * What a person has given to a form and a server doesn't have yet: the values by field, for each page by its place. It can
 * be stored as JSON.
 */
export type FormDraft = Record<string, Record<string, unknown>>

/**
 * Keeps what a person has changed on the pages that were left without a submit. It is there again when the page returns,
 * but no other page sees it, and so it reaches the server only with its own page. Pages go by their place in the schema.
 */
export const createUnsentAnswers = <Of extends Question>(rules: FormRules<Of>, draft: FormDraft = {}) => {
  const kept = new Map(
    Object.entries(draft).map(([place, answers]) => [Number(place), new Map(Object.entries(answers))]),
  )
  /** All fields of a page, or those that it shows with these values. */
  const fieldsOf = ({ sections = [] }: Page<Of>, values?: Values) =>
    sections
      .flatMap(questionsOf)
      .filter(({ showWhen }) => !values || conditionsHold(showWhen, values))
      .flatMap(question => [question.key, ...(kindOf(rules, question).companions?.(question.key) ?? [])])
  /** What stands in one of the `known` values isn't new. A list counts as a whole, or a removed row would come back. */
  const changesOf = (page: Page<Of>, known: readonly Values[], values: Values) =>
    new Map(
      fieldsOf(page)
        .filter(field => known.every(each => !isSame(get(values, field), get(each, field))))
        .map(field => [field, get(values, field) as unknown]),
    )
  const layOver = (place: number, page: Page<Of>, started: Values): Values => {
    const values = cloneDeep(started)
    const answers = kept.get(place)
    for (const field of fieldsOf(page)) if (answers?.has(field)) set(values, field, answers.get(field))
    return values
  }
  return {
    /** For a page that is left. */
    keep: (place: number, page: Page<Of>, known: readonly Values[], values: Values) =>
      void kept.set(place, changesOf(page, known, values)),
    layOver,
    hasKept: (place: number) => !!kept.get(place)?.size,
    /** Once a page was submitted, what was kept of the same answers counts nowhere any more. */
    forget: (place: number, page: Page<Of>, submitted: Values) => {
      kept.delete(place)
      for (const field of fieldsOf(page, submitted))
        for (const answers of kept.values()) answers.delete(field)
    },
    forgetAll: () => kept.clear(),
    /** All that differs from the `saved` answers, whether it was submitted or not. */
    draftOf: (pages: readonly Page<Of>[], submitted: Values, saved: Values): FormDraft =>
      Object.fromEntries(
        pages.flatMap((page, place) => {
          const values = layOver(place, page, startingValues(page, submitted, rules))
          const changes = changesOf(page, [saved, startingValues(page, saved, rules)], values)
          return changes.size ? [[place, Object.fromEntries(changes)]] : []
        }),
      ),
  }
}
