import { type FormRules, kindOf, type Question, type ValidationTexts } from './FormRules'
import { type AnswerCheck, createRuleCheck, type ErrorText } from './ruleChecks'

export interface CheckOptions {
  rules: FormRules
  /** The error texts in the person's language. */
  texts: ValidationTexts
}

/**
 * Makes the check for the answers to a question. Errors are found in this order: a required answer is missing, the answer
 * doesn't fit the type of the question, it breaks one of the question's validation rules.
 */
export const createAnswerCheck = (question: Question, { rules, texts }: CheckOptions): AnswerCheck => {
  const { answerType, builtInCheck, checksEmptyText } = kindOf(rules, question)
  const errorText: ErrorText = (label, message, values) =>
    texts.textOf((label && rules.findMessage(label)) || texts.defaults[message], values)

  const validation = question.validation ?? []
  const required = validation.find(({ type }) => type === 'required')
  const ruleChecks = validation.flatMap(rule => createRuleCheck(rule, answerType, errorText) ?? [])

  const isMissing = (answer: unknown) => {
    if (answerType === 'checkbox') return !answer
    return answer == null || answer === '' || (Array.isArray(answer) && !answer.length)
  }
  const isListOrRecord = ['options', 'rows', 'record'].includes(answerType)

  return answer => {
    if (required && isMissing(answer)) return errorText(required.label, 'required')

    // All checks expect a text, but a field may still hold a number that came from the server.
    const checkedAnswer = answer == null || isListOrRecord ? answer : String(answer)

    // An empty list is checked: the rule "min" is how forms ask for at least one row. An empty text is only checked for selects,
    // which may have it as the value of an option.
    const isUnanswered = checkedAnswer == null || (checkedAnswer === '' && !checksEmptyText)
    if (isUnanswered) return undefined

    if (builtInCheck && !builtInCheck.passes(checkedAnswer)) return errorText(undefined, builtInCheck.message)
    for (const check of ruleChecks) {
      const error = check(checkedAnswer)
      if (error !== undefined) return error
    }
    return undefined
  }
}
