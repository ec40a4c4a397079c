import { get } from 'react-hook-form'
import { type CheckOptions, createAnswerCheck } from './answerCheck'
import { conditionsHold, questionsOf, withRowConditions } from './conditions'
import {
  type Answers,
  type FormRules,
  kindOf,
  type Page,
  type Question,
  type ValidationTexts,
} from './FormRules'

/** Error texts by the paths of their fields, in the order of the questions. */
export type AnswerErrors = Record<string, string>

/** The path at which react-hook-form has the error of a list as a whole, beside the errors of its rows. */
export const listErrorPath = (list: string) => `${list}.root`

type FieldError = [path: string, text: string]

/**
 * Finds the errors in a record of answers: in those of a page, or in those of one row of a list. `path` leads to the record: ""
 * for the page, "surgeries.0." for a row.
 */
type FindErrors = (answers: Answers, path: string) => FieldError[]

const createQuestionCheck = (question: Question, options: CheckOptions): FindErrors => {
  const { key, showWhen } = question
  const { rules } = options
  const findError = createAnswerCheck(question, options)
  const hasRows = kindOf(rules, question).answerType === 'rows'
  // Rows have questions themselves, which may have rows again. Without any, `createCheck` makes a check that finds no errors.
  const rowQuestions = hasRows ? withRowConditions(rules.rowQuestions(question)) : []
  const findRowErrors = createCheck(rowQuestions, options)

  return (answers, path) => {
    if (!conditionsHold(showWhen, answers)) return []
    const answer: unknown = get(answers, key)
    const fieldPath = path + key

    const error = findError(answer)
    const errors: FieldError[] =
      error === undefined ? [] : [[hasRows ? listErrorPath(fieldPath) : fieldPath, error]]
    if (!hasRows || !Array.isArray(answer)) return errors
    return [...errors, ...answer.flatMap((row, index) => findRowErrors(row ?? {}, `${fieldPath}.${index}.`))]
  }
}

const createCheck = (questions: readonly Question[], options: CheckOptions): FindErrors => {
  const checks = questions.map(question => createQuestionCheck(question, options))
  return (answers, path) => checks.flatMap(check => check(answers, path))
}

/** Makes the function that finds the errors on a page. Questions that aren't shown have none. */
export const createPageCheck = ({ sections = [] }: Page, rules: FormRules, texts: ValidationTexts) => {
  const findErrors = createCheck(sections.flatMap(questionsOf), { rules, texts })
  return (answers: Answers): AnswerErrors => Object.fromEntries(findErrors(answers, ''))
}
