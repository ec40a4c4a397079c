import { type MessageDescriptor } from '@zelto/translations/message'
import { type DynamicFormShowWhen, type DynamicFormValidationRule } from '@zelto/wire/dynamicForm'

/** What the engine reads of a question. Its other fields are for those who show it. */
export interface Question {
  key: string
  type: string
  validation?: readonly DynamicFormValidationRule[] | null
  showWhen?: DynamicFormShowWhen | null
  defaultValue?: unknown
  /** Of a list of options: the answer that stands only alone. */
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
 * What the answer to a question is: a text, a number as it is typed, a list of chosen options, a list of rows that have
 * questions of their own, or a record that only the question itself understands.
 */
export type Held = 'text' | 'number' | 'list' | 'rows' | 'record'

/** What is said of a wrong answer, unless the form has a message of its own for it. */
export type DefaultMessage =
  | 'invalid'
  | 'required'
  | 'wholeNumber'
  | 'textLength'
  | 'textMin'
  | 'textMax'
  | 'numberMin'
  | 'numberMax'
  | 'listMin'
  | 'listMax'

/** The texts of errors in the person's language. */
export interface ValidationTexts {
  textOf: (message: MessageDescriptor, values?: Record<string, unknown>) => string
  defaults: Record<DefaultMessage, MessageDescriptor>
}

export interface QuestionKind {
  holds: Held
  /** What every answer of this kind has to fulfil, whatever the rules of the question. */
  ownCheck?: { passes: (answer: string) => boolean; message: DefaultMessage }
  /** The answer is the value of an option, or a list of them. */
  isChoice?: boolean
  /** The answer is whether a box is ticked. Where one is required, it has to be. */
  isTickBox?: boolean
  /**
   * An option may have the value "", such as "Select one...". So all rules are checked for an empty text, too. Elsewhere it is
   * no answer, and only "required" is checked.
   */
  checksEmptyText?: boolean
  /** Further fields that belong to the question with this key. */
  companions?: (key: string) => string[]
}

/** What the forms of the flows and those of the web portals don't have in common. */
export interface FormRules<Of extends Question = any> {
  /** By the type of a question. Others hold a text. */
  kinds: Partial<Record<string, QuestionKind>>
  /** The answer with which a question starts. */
  startOf: (question: Of) => unknown
  /** The questions of each row of a list. */
  rowQuestions: (question: Of) => readonly Of[]
  /** The message that a form calls by this key. */
  findMessage: (key: string) => MessageDescriptor | undefined
}

/**
 * A form as a server has written it, with the rules of its kind of forms. A page is named by its place in `pages`, from 0.
 */
export interface FormDefinition {
  rules: FormRules
  pages: readonly Page<any>[]
}

const OTHER_KIND: QuestionKind = { holds: 'text' }

export const kindOf = ({ kinds }: FormRules, { type }: Question) =>
  (Object.hasOwn(kinds, type) && kinds[type]) || OTHER_KIND

/** Whether the answer is a list whose rows ask nothing, since the server has left their fields out. */
export const lacksRowQuestions = (rules: FormRules, question: Question) =>
  kindOf(rules, question).holds === 'rows' && !rules.rowQuestions(question).length
