import { captureException } from '@zelto/platform/crashReporter'
import { type DynamicFormValidationRule } from '@zelto/wire/dynamicForm'
import { get } from 'react-hook-form'
import { conditionsHold, conditionsHoldInRow, questionsOf } from './conditions'
import {
  type DefaultMessage,
  type FormRules,
  hasBlankRows,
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

interface RuleCheck {
  passes: (answer: any, limit: any) => boolean
  message: DefaultMessage
  /** The argument of the message that the limit stands for. */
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

/** What a rule checks depends on what the question holds. Any other rule is ignored. */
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

/** Gives the error of an answer. */
type Check = (answer: unknown) => string | undefined

const compilePattern = (pattern: unknown) => {
  try {
    return new RegExp(String(pattern))
  } catch (error) {
    captureException(error)
    return undefined
  }
}

const createCheck = <Of extends Question>(
  question: Of,
  rules: FormRules<Of>,
  texts: ValidationTexts,
): Check => {
  const { holds, ownCheck, isEmptyTextAnswer, isTickBox } = kindOf(rules, question)
  const isList = holds === 'list' || holds === 'rows'
  const isBlank = hasBlankRows(rules, question)
  const textOf = (
    { label }: Partial<DynamicFormValidationRule>,
    otherwise: DefaultMessage,
    values?: Values,
  ) => texts.textOf((label && rules.findMessage(label)) || texts.defaults[otherwise], values)
  const given = question.validation ?? []
  const required = given.find(({ type }) => type === 'required')
  const checks = given.flatMap((rule): ((answer: any) => string | undefined)[] => {
    const check = Object.hasOwn(CHECKS[holds], rule.type) ? CHECKS[holds][rule.type] : undefined
    if (!check) return []
    const isPattern = rule.type === 'regex'
    const limit = isPattern ? compilePattern(rule.value) : rule.value
    if (isPattern && !limit) return []
    const { passes, message, argument } = check
    return [
      answer =>
        passes(answer, limit) ? undefined : textOf(rule, message, argument && { [argument]: rule.value }),
    ]
  })
  return value => {
    const answer = isBlank ? [] : isList || holds === 'record' || value == null ? value : String(value)
    const isMissing =
      answer == null || answer === '' || (isTickBox && !value) || (isList && !(answer as unknown[]).length)
    if (isMissing && required) return textOf(required, 'required')
    if (answer == null || (answer === '' && !isEmptyTextAnswer)) return undefined
    if (ownCheck && !ownCheck.passes(answer as string)) return textOf({}, ownCheck.message)
    for (const check of checks) {
      const error = check(answer)
      if (error !== undefined) return error
    }
    return undefined
  }
}

/** Adds what is wrong with the answers in a record: the form's values, or a row of a list. */
type CheckAll = (errors: AnswerErrors, values: Values, path: string) => void

const createCheckAll = <Of extends Question>(
  questions: readonly Of[],
  rules: FormRules<Of>,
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

/** Makes the check of a page: a question is checked only while its conditions and those of its section hold. */
export const createPageCheck = <Of extends Question>(
  { sections = [] }: Page<Of>,
  rules: FormRules<Of>,
  texts: ValidationTexts,
) => {
  const checkAll = createCheckAll(sections.flatMap(questionsOf), rules, texts, conditionsHold)
  return (values: Values): AnswerErrors => {
    const errors: AnswerErrors = {}
    checkAll(errors, values, '')
    return errors
  }
}
