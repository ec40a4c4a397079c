import { get } from 'react-hook-form'
import { conditionsHold, questionsOf, withRowConditions } from './conditions'
import {
  type Answers,
  type FormRules,
  kindOf,
  type Page,
  type Question,
  type ValidationTexts,
} from './FormRules'
import { type AnswerCheck, createRuleCheck, type ErrorText } from './ruleChecks'

/** Error texts by the paths of their fields, in the order of the questions. */
export type AnswerErrors = Record<string, string>

/** Where react-hook-form keeps the error of a list as a whole. The errors of its rows stand beside it. */
export const listErrorPath = (list: string) => `${list}.root`

interface CheckOptions {
  rules: FormRules
  texts: ValidationTexts
}

/** Makes the check of an answer to this question, whether or not the question is shown. */
const createAnswerCheck = (question: Question, { rules, texts }: CheckOptions): AnswerCheck => {
  const { answerType, builtInCheck, checksEmptyText } = kindOf(rules, question)
  const errorText: ErrorText = (label, message, values) =>
    texts.textOf((label && rules.findMessage(label)) || texts.defaults[message], values)

  const hasTextAnswer = !['options', 'rows', 'record'].includes(answerType)

  const validation = question.validation ?? []
  const required = validation.find(({ type }) => type === 'required')
  const ruleChecks = validation.flatMap(rule => createRuleCheck(rule, answerType, errorText) ?? [])

  const isMissing = (answer: unknown) => {
    if (answerType === 'checkbox') return !answer
    return answer == null || answer === '' || (Array.isArray(answer) && !answer.length)
  }

  return answer => {
    if (required && isMissing(answer)) return errorText(required.label, 'required')

    // An empty list is checked, too: forms use the rule "min" to ask for at least one row.
    const isSkipped = answer == null || (answer === '' && !checksEmptyText)
    if (isSkipped) return undefined

    // A field may still hold a number that came from the server, but the checks of texts and numbers expect a text.
    const checkedAnswer = hasTextAnswer ? String(answer) : answer
    if (builtInCheck && !builtInCheck.passes(checkedAnswer)) return errorText(undefined, builtInCheck.message)
    for (const check of ruleChecks) {
      const error = check(checkedAnswer)
      if (error !== undefined) return error
    }
    return undefined
  }
}

type FieldError = [path: string, text: string]

/** Finds the errors in a record of answers: those of the page, or those of a row, to which `path` leads ("surgeries.0."). */
type AnswersCheck = (answers: Answers, path: string) => FieldError[]

const createQuestionCheck = (question: Question, options: CheckOptions): AnswersCheck => {
  const { key, showWhen } = question
  const checkAnswer = createAnswerCheck(question, options)
  const isRowList = kindOf(options.rules, question).answerType === 'rows'
  const rowQuestions = isRowList ? withRowConditions(options.rules.rowQuestions(question)) : []
  const checkRow = createAnswersCheck(rowQuestions, options)

  return (answers, path) => {
    if (!conditionsHold(showWhen, answers)) return []
    const answer: unknown = get(answers, key)
    const field = path + key

    const error = checkAnswer(answer)
    const errorPath = isRowList ? listErrorPath(field) : field
    const errors: FieldError[] = error === undefined ? [] : [[errorPath, error]]
    if (!isRowList || !Array.isArray(answer)) return errors
    return [...errors, ...answer.flatMap((row, index) => checkRow(row ?? {}, `${field}.${index}.`))]
  }
}

const createAnswersCheck = (questions: readonly Question[], options: CheckOptions): AnswersCheck => {
  const checks = questions.map(question => createQuestionCheck(question, options))
  return (answers, path) => checks.flatMap(check => check(answers, path))
}

/** Makes the function that finds the errors on a page. Questions that aren't shown have none. */
export const createPageCheck = ({ sections = [] }: Page, rules: FormRules, texts: ValidationTexts) => {
  const checkAnswers = createAnswersCheck(sections.flatMap(questionsOf), { rules, texts })
  return (answers: Answers): AnswerErrors => Object.fromEntries(checkAnswers(answers, ''))
}
