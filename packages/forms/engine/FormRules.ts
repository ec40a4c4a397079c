// Describes forms to the engine, which reads their answers, checks them and merges them. Two families of forms use it, each
// with other types of questions: those of `experiences/src/dynamicForm` and those of `packages/forms/dynamicForm`.

import { type MessageDescriptor } from '@zelto/translations/message'
import { type DynamicFormShowWhen, type DynamicFormValidationRule } from '@zelto/wire/dynamicForm'

/** Answers by the keys of their questions. The key "father.age" stands for `{ father: { age } }`. */
export type Answers = Record<string, any>

/** The fields of a question that the engine reads. The others are for the components that show the question. */
export interface Question {
  key: string
  type: string
  validation?: readonly DynamicFormValidationRule[] | null
  showWhen?: DynamicFormShowWhen | null
  defaultValue?: unknown
  /** The value of an option such as "None", which can't be ticked together with others. */
  exclusiveWith?: string
}

export interface Section<Of extends Question = Question> {
  showWhen?: DynamicFormShowWhen | null
  questions: readonly Of[]
}

export interface Page<Of extends Question = Question> {
  showWhen?: DynamicFormShowWhen | null
  sections?: readonly Section<Of>[]
}

/**
 * | type       | the answer in the form                                               |
 * | ---------- | -------------------------------------------------------------------- |
 * | `text`     | a text                                                               |
 * | `number`   | the text that was typed, such as "47"                                |
 * | `checkbox` | true or false                                                        |
 * | `option`   | the value of the chosen option, as a text: "true" for true           |
 * | `options`  | a list of such values                                                |
 * | `rows`     | a list of records, each with answers to the same questions           |
 * | `record`   | a record that only the question's component reads, such as a doctor  |
 */
export type AnswerType = 'text' | 'number' | 'checkbox' | 'option' | 'options' | 'rows' | 'record'

/** The names of the error texts for rules without a text of their own. */
export type DefaultMessage =
  | 'invalid'
  | 'required'
  | 'wholeNumber'
  | 'phone'
  | 'date'
  | 'textLength'
  | 'textMin'
  | 'textMax'
  | 'numberMin'
  | 'numberMax'
  | 'listMin'
  | 'listMax'

/** The error texts in the person's language. */
export interface ValidationTexts {
  textOf: (message: MessageDescriptor, values?: Record<string, unknown>) => string
  defaults: Record<DefaultMessage, MessageDescriptor>
}

/** What all questions of one type have in common. */
export interface QuestionKind {
  answerType: AnswerType
  /** A check that every answer has to pass, in addition to the validation rules of the question. */
  builtInCheck?: { passes: (answer: string) => boolean; message: DefaultMessage }
  /**
   * By default only the rule "required" applies to an empty text. A select may have an option with the value "", such as
   * "Select one...", so there the other rules apply as well.
   */
  checksEmptyText?: boolean
  /** The keys of further fields that the question's component fills in. */
  extraFields?: (key: string) => string[]
}

/** How one family of forms differs from the other. */
export interface FormRules<Of extends Question = any> {
  /** By the type of the question. A type that is missing here has a text as its answer. */
  kinds: Partial<Record<string, QuestionKind>>
  /** The answer that a question has before the person enters one. */
  defaultAnswer: (question: Of) => unknown
  /** The questions in each row of a list. */
  rowQuestions: (question: Of) => readonly Of[]
  /** Finds the message that a form refers to by this key. */
  findMessage: (key: string) => MessageDescriptor | undefined
}

/** A form as the server has written it, and the rules of its family. A `pageIndex` always counts in these `pages`, from 0. */
export interface FormDefinition {
  rules: FormRules
  pages: readonly Page<any>[]
}

const DEFAULT_KIND: QuestionKind = { answerType: 'text' }

export const kindOf = ({ kinds }: FormRules, { type }: Question) =>
  (Object.hasOwn(kinds, type) && kinds[type]) || DEFAULT_KIND

/** Whether the answer is a list of rows, but the server has left out the questions of a row. */
export const lacksRowQuestions = (rules: FormRules, question: Question) =>
  kindOf(rules, question).answerType === 'rows' && !rules.rowQuestions(question).length
