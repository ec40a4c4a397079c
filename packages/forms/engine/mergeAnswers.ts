import { changedBy, type Versions, versionsOf } from '@zelto/utils/merge'
import { cloneDeep } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { hasListItems, isSameAnswer, listItems } from './compareAnswers'
import { conditionsHold } from './conditions'
import { type Answers, type FormRules, type Question } from './FormRules'
import { mergeListItems } from './mergeListItems'

/** Merges the answer to one question. `merged` has the answers of this device, of which some are replaced by the server's. */
const mergeAnswer = (rules: FormRules, question: Question, versions: Versions<Answers>, merged: Answers) => {
  const answers = versionsOf(versions, (version): unknown => get(version, question.key))
  const changer = changedBy(answers, (first, second) => isSameAnswer(rules, question, first, second))
  if (changer === 'them' || changer === 'both') set(merged, question.key, answers.theirs)
}

/**
 * Shows a list that the merged answers would hide. The answers on which it depends are copied from a version that shows the list,
 * such as the "Yes" to "Do you take any medicines?".
 */
const showList = ({ showWhen }: Question, { mine, theirs }: Versions<Answers>, merged: Answers) => {
  const shownVersion = conditionsHold(showWhen, mine) ? mine : theirs
  for (const { key } of showWhen ?? []) set(merged, key, get(shownVersion, key))
}

/**
 * Merges the answer to a question for a list item by item. `merged` already has the merged answers to all other questions, some
 * of which decide whether the list is shown.
 */
const mergeList = (rules: FormRules, question: Question, versions: Versions<Answers>, merged: Answers) => {
  const { key, showWhen, exclusiveWith } = question
  const isShown = (answers: Answers) => conditionsHold(showWhen, answers)

  // A hidden list may still have rows from before somebody said "No". They don't count.
  const allItems = mergeListItems(
    versionsOf(versions, answers => (isShown(answers) ? listItems(rules, question, get(answers, key)) : [])),
  )
  // If one device has ticked "None" and the other one something else, "None" is dropped.
  const items =
    exclusiveWith !== undefined && allItems.length > 1
      ? allItems.filter(({ name }) => name !== exclusiveWith)
      : allItems

  if (!isShown(merged)) {
    if (!items.length) return
    // One device has said "No" while the other one has added a row, which would be lost in a hidden list.
    showList(question, versions, merged)
  }

  // If the list has the same items already, it stays as it is, with their order and its empty rows.
  const list = items.map(({ value }) => value)
  if (!isSameAnswer(rules, question, list, get(merged, key))) set(merged, key, list)
}

/**
 * Merges the answers in a form (`mine`) with the newest ones of the server (`theirs`). Which answer counts depends on who has
 * changed it since both were the same:
 *
 * | changed by | an answer | a row of a list, or a ticked option  |
 * | ---------- | --------- | ------------------------------------ |
 * | `nobody`   | mine      | either: both are the same            |
 * | `me`       | mine      | mine                                 |
 * | `them`     | theirs    | theirs                               |
 * | `both`     | theirs    | theirs; mine if they have removed it |
 *
 * After a change by both, theirs counts because it is saved already. Before anything of the visible page is sent, the person
 * sees the merged answers, and can change them again (`beginSave`).
 */
export const mergeAnswers = (
  rules: FormRules,
  questions: readonly Question[],
  versions: Versions<Answers>,
) => {
  const merged = cloneDeep(versions.mine)

  // The server also has answers for which this form doesn't ask. The question "father.age" asks for a part of "father".
  const askedKeys = new Set(questions.map(({ key }) => key.split('.')[0]))
  const otherKeys = Object.keys(versions.theirs).filter(key => !askedKeys.has(key))
  for (const key of otherKeys) mergeAnswer(rules, { key, type: 'other' }, versions, merged)

  for (const question of questions) mergeAnswer(rules, question, versions, merged)

  // Until now, each list was taken as a whole from one side. Its items are merged only now, because the answers to other questions
  // decide whether the list is shown. Two lists may also share a key, if only one is shown at a time: the hidden one must not
  // replace the items of the other.
  const lists = questions.filter(question => hasListItems(rules, question))
  for (const question of lists) mergeList(rules, question, versions, merged)
  return merged
}
