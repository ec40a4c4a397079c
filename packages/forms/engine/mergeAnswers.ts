import { changedBy, type Versions, versionsOf } from '@zelto/utils/merge'
import { cloneDeep } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { hasListItems, isSameAnswer, listItems } from './compareAnswers'
import { conditionsHold } from './conditions'
import { type Answers, type FormRules, type Question } from './FormRules'
import { mergeListItems } from './mergeListItems'

type AnswerVersions = Versions<Answers>

/** Writes the server's answer to a question into `merged`, unless only this device has changed the answer. */
const mergeAnswer = (rules: FormRules, question: Question, versions: AnswerVersions, merged: Answers) => {
  const answers = versionsOf(versions, (version): unknown => get(version, question.key))
  const changer = changedBy(answers, (first, second) => isSameAnswer(rules, question, first, second))
  if (changer === 'them' || changer === 'both') set(merged, question.key, answers.theirs)
}

/**
 * Writes a list into `merged`, which has to have the answers that decide whether the list is shown, such as "Yes" to "Do you take any
 * medicines?".
 */
const mergeList = (rules: FormRules, question: Question, versions: AnswerVersions, merged: Answers) => {
  const { key, showWhen, exclusiveWith } = question
  const isShown = (answers: Answers) => conditionsHold(showWhen, answers)

  // A hidden list may still have the rows that were entered before somebody said "No". They don't count.
  const shownItems = (answers: Answers) =>
    isShown(answers) ? listItems(rules, question, get(answers, key)) : []
  const allItems = mergeListItems(versionsOf(versions, shownItems))
  // One device may have ticked "None", and the other one something else.
  const items = allItems.length > 1 ? allItems.filter(({ name }) => name !== exclusiveWith) : allItems

  mergeAnswer(rules, question, versions, merged)
  if (!isShown(merged)) {
    if (!items.length) return
    // One device has said "No", while the other one has added a row. The "Yes" returns, so that the row isn't lost.
    const source = isShown(versions.mine) ? versions.mine : versions.theirs
    for (const condition of showWhen ?? []) set(merged, condition.key, get(source, condition.key))
  }

  const list = items.map(({ value }) => value)
  // If nothing was added or removed, the list keeps its order and its empty rows.
  if (!isSameAnswer(rules, question, list, get(merged, key))) set(merged, key, list)
}

/**
 * Merges the answers in a form (`mine`) with those that the server has by now (`theirs`), which another device may have changed.
 *
 * | changed by | an answer | a row of a list, or a ticked option    |
 * | ---------- | --------- | -------------------------------------- |
 * | `nobody`   | mine      | theirs, which has an id                |
 * | `me`       | mine      | mine                                   |
 * | `them`     | theirs    | theirs                                 |
 * | `both`     | theirs    | theirs; mine if they have removed it   |
 *
 * If both have changed an answer, theirs counts, because it is saved already. On the page that is being submitted, the person sees it
 * before anything is sent (`beginSave`), and can change it again.
 */
export const mergeAnswers = (rules: FormRules, questions: readonly Question[], versions: AnswerVersions) => {
  const merged = cloneDeep(versions.mine)

  // The server may also have answers that this form doesn't ask for, such as those to other forms. The key "father.age" asks for a part
  // of "father".
  const askedKeys = new Set(questions.map(({ key }) => key.split('.')[0]))
  const otherKeys = Object.keys(versions.theirs).filter(key => !askedKeys.has(key))
  for (const key of otherKeys) mergeAnswer(rules, { key, type: 'other' }, versions, merged)

  // Lists come last, because other answers decide whether they are shown.
  const isList = (question: Question) => hasListItems(rules, question)
  for (const question of questions.filter(each => !isList(each)))
    mergeAnswer(rules, question, versions, merged)
  for (const question of questions.filter(isList)) mergeList(rules, question, versions, merged)
  return merged
}
