import { cloneDeep, isSame } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { conditionsHold, questionsOf } from './conditions'
import { type FormRules, kindOf, type Page, type Question } from './FormRules'
import { type Values } from './startingValues'

/**
 * Keeps what a person has changed on the pages that were left without a submit. It is there again when the page returns,
 * but no other page sees it, and so it reaches the server only with its own page. Pages go by their place in the schema.
 */
export const createUnsentAnswers = <Of extends Question>(rules: FormRules<Of>) => {
  const kept = new Map<number, Map<string, unknown>>()
  /** All fields of a page, or those that it shows with these values. */
  const fieldsOf = ({ sections = [] }: Page<Of>, values?: Values) =>
    sections
      .flatMap(questionsOf)
      .filter(({ showWhen }) => !values || conditionsHold(showWhen, values))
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
    forget: (place: number, page: Page<Of>, submitted: Values) => {
      kept.delete(place)
      for (const field of fieldsOf(page, submitted))
        for (const answers of kept.values()) answers.delete(field)
    },
  }
}
