import { cloneDeep, isSame } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { fieldsOf } from './fieldsOf'
import { type FormRules, type Page, type Question } from './FormRules'
import { type Values } from './startingValues'

/**
 * Keeps what a person has changed on the pages that were left without a submit. It is there again when the page returns,
 * but no other page sees it, and so it reaches the server only with its own page. Pages go by their place in the schema.
 */
export const createUnsentAnswers = <Of extends Question>(
  rules: FormRules<Of>,
  typed: Record<string, Record<string, unknown>> = {},
) => {
  const kept = new Map(
    Object.entries(typed).map(([place, answers]) => [Number(place), new Map(Object.entries(answers))]),
  )
  return {
    /** For a page that is left. What stands in one of the `known` values isn't new. */
    keep: (place: number, page: Page<Of>, known: readonly Values[], values: Values) => {
      // A list counts as a whole, or a removed row would come back.
      const isNew = (field: string) => known.every(each => !isSame(get(values, field), get(each, field)))
      const changes = fieldsOf(rules, page).filter(isNew)
      kept.set(place, new Map(changes.map(field => [field, get(values, field)])))
    },
    layOver: (place: number, page: Page<Of>, started: Values): Values => {
      const values = cloneDeep(started)
      const answers = kept.get(place)
      for (const field of fieldsOf(rules, page))
        if (answers?.has(field)) set(values, field, answers.get(field))
      return values
    },
    places: () => [...kept.keys()],
    hasKept: (place: number) => !!kept.get(place)?.size,
    /** Once a page was submitted, what was kept of the same answers counts nowhere any more. */
    forget: (place: number, page: Page<Of>, submitted: Values) => {
      kept.delete(place)
      for (const field of fieldsOf(rules, page, submitted))
        for (const answers of kept.values()) answers.delete(field)
    },
    forgetAll: () => kept.clear(),
  }
}
