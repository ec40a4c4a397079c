import { changedBy, type Versions, versionsOf } from '@zelto/utils/merge'
import { cloneDeep } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { conditionsHold } from './conditions'
import { type FormRules, type Question } from './FormRules'
import { isMergedByRow, isSameAnswer, rowsOf } from './isSameAnswer'
import { mergeRows } from './mergeRows'
import { type Values } from './startingValues'

/**
 * Merges an answer that is a list, and writes it into `merged`, which has the other answers already. A list is often shown
 * only after a "Yes", such as that to "Do you take any medicines?". If somebody has added a row to it, and somebody else has
 * said "No", the "Yes" returns.
 */
const mergeList = (rules: FormRules, question: Question, versions: Versions<Values>, merged: Values) => {
  const { key, showWhen, exclusiveWith } = question
  const isShown = (answers: Values) => conditionsHold(showWhen, answers)
  // Behind a "No" there may be rows that were entered before it. They don't count.
  const rowsIn = (answers: Values) => (isShown(answers) ? rowsOf(rules, question, get(answers, key)) : [])
  const allRows = mergeRows(versionsOf(versions, rowsIn))
  // One device may have ticked "None", and the other one something else.
  const rows = allRows.length > 1 ? allRows.filter(({ name }) => name !== exclusiveWith) : allRows

  if (rows.length && !isShown(merged)) {
    const withYes = isShown(versions.mine) ? versions.mine : versions.theirs
    for (const condition of showWhen ?? []) set(merged, condition.key, get(withYes, condition.key))
  }
  const list = rows.map(({ value }) => value)
  // A list that means the same stays as it is on show, also with rows that are still empty.
  if (isShown(merged) && !isSameAnswer(rules, question, list, get(merged, key))) set(merged, key, list)
}

/**
 * Merges the answers in a form (`mine`) with those that the server has now (`theirs`), perhaps from another device.
 *
 * | changed by | an answer | a row of a list, or a tick             |
 * | ---------- | --------- | -------------------------------------- |
 * | `nobody`   | mine      | theirs, which has an id                |
 * | `me`       | mine      | mine                                   |
 * | `them`     | theirs    | theirs                                 |
 * | `both`     | theirs    | theirs; mine if they removed it        |
 *
 * If both have changed an answer, theirs counts because it is saved already. On the page that is being submitted the person sees
 * it before anything is sent (`beginSave`), and can change it again.
 */
export const mergeAnswers = (
  rules: FormRules,
  questions: readonly Question[],
  versions: Versions<Values>,
) => {
  const merged = cloneDeep(versions.mine)
  // "father.age" is a field of "father".
  const asked = new Set(questions.map(({ key }) => key.split('.')[0]))
  // The server also has answers to other forms. They are merged as if they were asked here.
  const others = Object.keys(versions.theirs).filter(key => !asked.has(key))
  for (const question of [...questions, ...others.map(key => ({ key, type: 'other' }))]) {
    const answers = versionsOf(versions, (values): unknown => get(values, question.key))
    const by = changedBy(answers, (first, second) => isSameAnswer(rules, question, first, second))
    if (by === 'them' || by === 'both') set(merged, question.key, answers.theirs)
  }
  // Only now, since the answers say which lists are shown. One that isn't was merged as a whole.
  for (const question of questions.filter(each => isMergedByRow(rules, each)))
    mergeList(rules, question, versions, merged)
  return merged
}
