import { cloneDeep, isSame } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { comparable } from './comparable'
import { conditionsHold } from './conditions'
import { type FormRules, hasBlankRows, kindOf, type Question } from './FormRules'
import { entriesOf, isSameList, mergeEntries } from './listEntries'
import { type Values } from './startingValues'

/** What the server had, as far as this device knows. What was sent may have arrived although nobody has heard of it. */
export interface Had {
  read: Values
  sent: Values
}

const isList = <Of extends Question>(rules: FormRules<Of>, question: Of) =>
  ['list', 'rows'].includes(kindOf(rules, question).holds) && !hasBlankRows(rules, question)

/** Whether two answers to a question say the same. */
export const isAlike = <Of extends Question>(
  rules: FormRules<Of>,
  question: Of,
  first: unknown,
  second: unknown,
) =>
  isList(rules, question)
    ? isSameList(entriesOf(rules, question, first), entriesOf(rules, question, second))
    : isSame(comparable(rules, question, first), comparable(rules, question, second))

/**
 * Puts together what a person has entered here and what is `stored` by now, perhaps by another device. What only one side
 * has changed counts; of what both have, the stored answer. In a list that is so for each of its entries.
 */
export const mergeAnswers = <Of extends Question>(
  rules: FormRules<Of>,
  questions: readonly Of[],
  { read, sent }: Had,
  own: Values,
  stored: Values,
): Values => {
  const merged = cloneDeep(own)
  const asked = new Set(questions.map(({ key }) => key.split('.')[0]))
  // A question may fill in more than its own field, and the server has answers to other forms.
  const others = Object.keys(stored).flatMap(key => (asked.has(key) ? [] : ({ key, type: 'other' } as Of)))
  for (const question of [...questions, ...others]) {
    const [now, ...had] = [stored, read, sent].map(each => get(each, question.key) as unknown)
    // Of a field that is only the form's own, the server says nothing.
    if (now !== undefined && !had.some(each => isAlike(rules, question, now, each)))
      set(merged, question.key, now)
  }
  for (const question of questions.filter(each => isList(rules, each))) {
    const { key, showWhen, exclusiveWith } = question
    // Rows may be left behind a "No". They aren't what somebody has said.
    const listIn = (values: Values) =>
      conditionsHold(showWhen, values) ? entriesOf(rules, question, get(values, key)) : []
    const lists = { read: listIn(read), sent: listIn(sent), own: listIn(own), stored: listIn(stored) }
    if (get(stored, key) === undefined && lists.read.length) continue
    const all = mergeEntries(lists)
    const entries = all.length > 1 ? all.filter(({ name }) => name !== exclusiveWith) : all
    // As long as any are left, so is the "Yes" on which they hang.
    const shown = [merged, own, stored].find(each => conditionsHold(showWhen, each))
    if (entries.length)
      for (const condition of showWhen ?? []) set(merged, condition.key, get(shown, condition.key))
    const held = entriesOf(rules, question, get(merged, key))
    if (!conditionsHold(showWhen, merged) || isSameList(entries, held)) continue
    const values = entries.map(({ value }) => value)
    set(merged, key, values)
  }
  return merged
}
