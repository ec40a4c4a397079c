import { captureException } from '@zelto/platform/crashReporter'
import { type DynamicFormValidationRule } from '@zelto/wire/dynamicForm'
import { type Answers, type AnswerType, type DefaultMessage } from './FormRules'

/**
 * What a validation rule checks. The answer is a list for the `listChecks`, and a text for all others. An empty text is only checked
 * for selects (`createAnswerCheck`), so no check of a number gets one. `limit` is the value of the rule: the 18 of "at least 18", the
 * pattern of "regex", or the allowed answers of "oneOf".
 */
interface RuleCheck {
  passes: (answer: any, limit: any) => boolean
  /** The error text, unless the rule has one of its own. */
  message: DefaultMessage
  /** The placeholder for the limit in the error text. */
  placeholder?: 'min' | 'max' | 'length'
}

type RuleChecks = Partial<Record<string, RuleCheck>>

const oneOf: RuleCheck = {
  passes: (answer, allowed: unknown) =>
    Array.isArray(allowed) && allowed.some(value => String(value) === String(answer)),
  message: 'invalid',
}

const textChecks: RuleChecks = {
  min: { passes: (text, limit) => text.length >= limit, message: 'textMin', placeholder: 'min' },
  max: { passes: (text, limit) => text.length <= limit, message: 'textMax', placeholder: 'max' },
  length: {
    passes: (text, limit) => text.length === Number(limit),
    message: 'textLength',
    placeholder: 'length',
  },
  regex: { passes: (text, pattern: RegExp) => pattern.test(text), message: 'invalid' },
  oneOf,
}

const numberChecks: RuleChecks = {
  min: { passes: (text, limit) => Number(text) >= limit, message: 'numberMin', placeholder: 'min' },
  max: { passes: (text, limit) => Number(text) <= limit, message: 'numberMax', placeholder: 'max' },
  integer: { passes: text => Number.isInteger(Number(text)), message: 'wholeNumber' },
  oneOf,
}

const listChecks: RuleChecks = {
  min: { passes: (list, limit) => list.length >= limit, message: 'listMin', placeholder: 'min' },
  max: { passes: (list, limit) => list.length <= limit, message: 'listMax', placeholder: 'max' },
  length: { passes: (list, limit) => list.length === Number(limit), message: 'invalid' },
}

/**
 * By the type of the answer, and the type of the rule. Only "required" isn't among them: `createAnswerCheck` handles it for all
 * types.
 */
const CHECKS: Record<AnswerType, RuleChecks> = {
  text: textChecks,
  checkbox: textChecks,
  option: textChecks,
  number: numberChecks,
  options: listChecks,
  rows: listChecks,
  record: {},
}

const ANY_TEXT = /(?:)/

/** If the server has sent an invalid pattern, that is reported, and every answer passes. */
const compilePattern = (pattern: unknown) => {
  try {
    return new RegExp(String(pattern))
  } catch (error) {
    captureException(error)
    return ANY_TEXT
  }
}

/** Finds an error text: the message whose key is `label`, or else the default one. */
export type ErrorText = (label: string | undefined, message: DefaultMessage, values?: Answers) => string

/** Returns the error text for an answer, or undefined if nothing is wrong with it. */
export type AnswerCheck = (answer: any) => string | undefined

/** Makes the check for a validation rule. A rule that makes no sense for this type of answer has no check, and is ignored. */
export const createRuleCheck = (
  { type, value, label }: DynamicFormValidationRule,
  answerType: AnswerType,
  errorText: ErrorText,
): AnswerCheck | undefined => {
  const checks = CHECKS[answerType]
  const check = Object.hasOwn(checks, type) ? checks[type] : undefined
  if (!check) return undefined

  const { passes, message, placeholder } = check
  const limit = type === 'regex' ? compilePattern(value) : value
  return answer =>
    passes(answer, limit) ? undefined : errorText(label, message, placeholder && { [placeholder]: value })
}
