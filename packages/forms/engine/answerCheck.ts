import {
  type AnswerType,
  type FormRules,
  kindOf,
  type Question,
  type QuestionKind,
  type ValidationTexts,
} from './FormRules'
import { type AnswerCheck, createRuleCheck, type ErrorText } from './ruleChecks'

export interface CheckOptions {
  rules: FormRules
  /** The error texts in the person's language. */
  texts: ValidationTexts
}

/** Whether the rule "required" finds no answer. A required checkbox has to be ticked. */
const isMissing = (answerType: AnswerType, answer: unknown) => {
  if (answerType === 'checkbox') return !answer
  return answer == null || answer === '' || (Array.isArray(answer) && !answer.length)
}

/**
 * Returns the answer for the checks of all other rules, or undefined if there is nothing to check. An empty list is checked: the
 * rule "min" is how forms ask for at least one row.
 */
const answerToCheck = ({ answerType, checksEmptyText }: QuestionKind, answer: unknown) => {
  if (answer == null) return undefined
  const isListOrRecord = answerType === 'options' || answerType === 'rows' || answerType === 'record'
  // All other answers are checked as texts, but a field may still hold a number that came from the server.
  const checkedAnswer = isListOrRecord ? answer : String(answer)
  return checkedAnswer === '' && !checksEmptyText ? undefined : checkedAnswer
}

/**
 * Makes the check for the answers to a question. Errors are found in this order: a required answer is missing, the answer
 * doesn't fit the type of the question, it breaks one of the question's other validation rules.
 */
export const createAnswerCheck = (question: Question, { rules, texts }: CheckOptions): AnswerCheck => {
  const kind = kindOf(rules, question)
  const { answerType, builtInCheck } = kind
  const errorText: ErrorText = (label, message, values) =>
    texts.textOf((label && rules.findMessage(label)) || texts.defaults[message], values)

  const validation = question.validation ?? []
  const required = validation.find(({ type }) => type === 'required')
  const ruleChecks = validation.flatMap(rule => createRuleCheck(rule, answerType, errorText) ?? [])

  return answer => {
    if (required && isMissing(answerType, answer)) return errorText(required.label, 'required')

    const checkedAnswer: any = answerToCheck(kind, answer)
    if (checkedAnswer === undefined) return undefined

    if (builtInCheck && !builtInCheck.passes(checkedAnswer)) return errorText(undefined, builtInCheck.message)
    for (const check of ruleChecks) {
      const error = check(checkedAnswer)
      if (error !== undefined) return error
    }
    return undefined
  }
}
