import { cloneDeep, isSame } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { type FormRules, kindOf, type Page, type Question } from './FormRules'
import { type Values } from './startingValues'

/**
 * Keeps what a person has changed on the pages that were left without a submit. It is there again when the page returns,
 * but no other page sees it, and so it reaches the server only with its own page. Pages go by their place in the schema.
 */
export const createUnsentAnswers = <Of extends Question>(rules: FormRules<Of>) => {
  const kept = new Map<number, Map<string, unknown>>()
  const fieldsOf = ({ sections = [] }: Page<Of>) =>
    sections
      .flatMap(({ questions }) => questions)
      .flatMap(question => [question.key, ...(kindOf(rules, question).companions?.(question.key) ?? [])])
  return {
    /** For a page that is left. What stands in one of the `known` values isn't new. */
    keep: (place: number, page: Page<Of>, known: readonly Values[], values: Values) => {
      const changed = fieldsOf(page).filter(field =>
        known.every(each => !isSame(get(values, field), get(each, field))),
      )
      // A list is kept as a whole, or a removed row would come back.
      kept.set(place, new Map(changed.map(field => [field, get(values, field) as unknown])))
    },
    layOver: (place: number, page: Page<Of>, started: Values): Values => {
      const values = cloneDeep(started)
      const answers = kept.get(place)
      for (const field of fieldsOf(page)) if (answers?.has(field)) set(values, field, answers.get(field))
      return values
    },
    /** Once a page was submitted, what was kept of the same answers counts nowhere any more. */
    forget: (place: number, page: Page<Of>) => {
      kept.delete(place)
      for (const field of fieldsOf(page)) for (const answers of kept.values()) answers.delete(field)
    },
  }
}
