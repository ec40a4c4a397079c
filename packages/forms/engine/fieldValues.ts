import { cloneDeep, isRecord } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { type Answers, type FormRules, kindOf, type Page, type Question } from './FormRules'

/** Makes a text of true, false or a number. Any other value stays as it is. */
export const toText = (answer: unknown) =>
  typeof answer === 'boolean' || typeof answer === 'number' ? String(answer) : answer

/** Converts the values of chosen options within `answers`, also in the rows of lists. */
const convertOptionsToTexts = (answers: Answers, questions: readonly Question[], rules: FormRules) => {
  for (const question of questions) {
    const answer: unknown = get(answers, question.key)
    const { answerType } = kindOf(rules, question)
    if (answerType === 'option' || answerType === 'options')
      set(answers, question.key, Array.isArray(answer) ? answer.map(toText) : toText(answer))
    else if (answerType === 'rows' && Array.isArray(answer))
      for (const row of answer.filter(isRecord))
        convertOptionsToTexts(row, rules.rowQuestions(question), rules)
  }
}

/**
 * Converts answers of the server into values for the fields of a page. The value of a chosen option becomes a text, such as "true"
 * for true: the controls have the values of their options as texts, and would show none as chosen.
 */
export const toFieldValues = ({ sections = [] }: Page, answers: Answers, rules: FormRules) => {
  const values = cloneDeep(answers)
  const questions = sections.flatMap(section => section.questions)
  convertOptionsToTexts(values, questions, rules)
  return values
}
