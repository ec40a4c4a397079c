import { captureException } from '@zelto/platform/crashReporter'
import { type DynamicFormValidationRule } from '@zelto/wire/dynamicForm'
import { get } from 'react-hook-form'
import { conditionsHold, conditionsHoldInRow, questionsOf } from './conditions'
import {
  type DefaultMessage,
  type FormRules,
  type Held,
  kindOf,
  type Page,
  type Question,
  type ValidationTexts,
} from './FormRules'
import { type Values } from './startingValues'

/** What is wrong with the answers: texts by the paths of the fields, in the order of the questions. */
export type AnswerErrors = Record<string, string>

/** The error of a list itself stands here, beside those of its rows. */
export const listErrorPath = (list: string) => `${list}.root`

/** `limit` is the value of the rule, such as the number for "min". */
interface RuleCheck {
  passes: (answer: any, limit: any) => boolean
  /** What it says, unless the rule has a message of its own. */
  message: DefaultMessage
  /** The name that the limit has in the message. */
  argument?: 'min' | 'max' | 'length'
}

const isListed = (answer: unknown, listed: unknown) =>
  Array.isArray(listed) && listed.some(each => String(each) === String(answer))

const oneOf: RuleCheck = { passes: isListed, message: 'invalid' }

const listChecks: Partial<Record<string, RuleCheck>> = {
  min: { passes: (list, limit) => list.length >= limit, message: 'listMin', argument: 'min' },
  max: { passes: (list, limit) => list.length <= limit, message: 'listMax', argument: 'max' },
  length: { passes: (list, limit) => list.length === Number(limit), message: 'invalid' },
}

/** The checks for each kind of answer, by the type of the rule. "required" is for all. Rules of other types are ignored. */
const CHECKS: Record<Held, Partial<Record<string, RuleCheck>>> = {
  text: {
    min: { passes: (text, limit) => text.length >= limit, message: 'textMin', argument: 'min' },
    max: { passes: (text, limit) => text.length <= limit, message: 'textMax', argument: 'max' },
    length: {
      passes: (text, limit) => text.length === Number(limit),
      message: 'textLength',
      argument: 'length',
    },
    regex: { passes: (text, pattern: RegExp) => pattern.test(text), message: 'invalid' },
    oneOf,
  },
  number: {
    min: { passes: (text, limit) => Number(text) >= limit, message: 'numberMin', argument: 'min' },
    max: { passes: (text, limit) => Number(text) <= limit, message: 'numberMax', argument: 'max' },
    integer: { passes: text => Number.isInteger(Number(text)), message: 'wholeNumber' },
    oneOf,
  },
  list: listChecks,
  rows: listChecks,
  record: {},
}

/** Gives the text of an error: that of the rule's own label, or the usual one. */
type ErrorText = (label: string | undefined, usual: DefaultMessage, values?: Values) => string

/** Gives the error of an answer, if it has one. */
type Check = (answer: any) => string | undefined

/** A pattern that the server has written wrongly fits every answer. */
const compilePattern = (pattern: unknown) => {
  try {
    return new RegExp(String(pattern))
  } catch (error) {
    captureException(error)
    return /(?:)/
  }
}

/** The check of one rule. There is none if the rule doesn't fit the kind of answer. */
const createRuleCheck = (
  { type, value, label }: DynamicFormValidationRule,
  holds: Held,
  textOf: ErrorText,
): Check | undefined => {
  const check = Object.hasOwn(CHECKS[holds], type) ? CHECKS[holds][type] : undefined
  if (!check) return undefined
  const { passes, message, argument } = check
  const limit = type === 'regex' ? compilePattern(value) : value
  return answer =>
    passes(answer, limit) ? undefined : textOf(label, message, argument && { [argument]: value })
}

const createCheck = (question: Question, rules: FormRules, texts: ValidationTexts): Check => {
  const { holds, ownCheck, checksEmptyText, isTickBox } = kindOf(rules, question)
  const textOf: ErrorText = (label, usual, values) =>
    texts.textOf((label && rules.findMessage(label)) || texts.defaults[usual], values)

  const given = question.validation ?? []
  const required = given.find(({ type }) => type === 'required')
  const checks = given.flatMap(rule => createRuleCheck(rule, holds, textOf) ?? [])

  /** The answer as the checks expect it. Fields may hold a number that the server has stored. */
  const readAnswer = (value: unknown) =>
    value == null || ['list', 'rows', 'record'].includes(holds) ? value : String(value)

  return value => {
    const answer = readAnswer(value)
    const isEmptyList = Array.isArray(answer) && !answer.length
    const isUnticked = isTickBox && !value
    const isMissing = answer == null || answer === '' || isEmptyList || isUnticked
    if (required && isMissing) return textOf(required.label, 'required')
    if (answer == null || (answer === '' && !checksEmptyText)) return undefined
    if (ownCheck && !ownCheck.passes(answer as string)) return textOf(undefined, ownCheck.message)
    for (const check of checks) {
      const error = check(answer)
      if (error !== undefined) return error
    }
    return undefined
  }
}

/** Adds what is wrong with the answers in `values`: those of the form, or those of a row, to whose fields `path` leads. */
type CheckAll = (errors: AnswerErrors, values: Values, path: string) => void

const createCheckAll = (
  questions: readonly Question[],
  rules: FormRules,
  texts: ValidationTexts,
  isChecked: typeof conditionsHold,
): CheckAll => {
  const all = questions.map(question => ({
    question,
    check: createCheck(question, rules, texts),
    checkRow:
      kindOf(rules, question).holds === 'rows'
        ? createCheckAll(rules.rowQuestions(question), rules, texts, conditionsHoldInRow)
        : undefined,
  }))
  return (errors, values, path) => {
    for (const { question, check, checkRow } of all) {
      if (!isChecked(question.showWhen, values)) continue
      const answer: unknown = get(values, question.key)
      const field = path + question.key
      const error = check(answer)
      if (error !== undefined) errors[checkRow ? listErrorPath(field) : field] = error
      if (checkRow && Array.isArray(answer))
        answer.forEach((row: Values, index) => checkRow(errors, row ?? {}, `${field}.${index}.`))
    }
  }
}

/** Makes the check of a page. A question is checked only while its conditions and those of its section hold. */
export const createPageCheck = ({ sections = [] }: Page, rules: FormRules, texts: ValidationTexts) => {
  const checkAll = createCheckAll(sections.flatMap(questionsOf), rules, texts, conditionsHold)
  return (values: Values): AnswerErrors => {
    const errors: AnswerErrors = {}
    checkAll(errors, values, '')
    return errors
  }
}
