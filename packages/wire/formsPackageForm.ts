// The forms that `packages/forms` shows. A text is a dotted path in that package's own messages.
import type {
  DynamicFormInterpolation,
  DynamicFormOption,
  DynamicFormShowWhen,
  DynamicFormValidationRule,
} from './dynamicForm'

/** What only some types of questions need. */
export interface FormsPackageQuestionData {
  options?: readonly DynamicFormOption[]
  /** The options' labels and descriptions are texts, not paths. */
  skipOptionTranslation?: boolean
  /** "checklist": the answer that stands only alone. */
  exclusiveWith?: string
  /** "objectList": the questions of each row, and the label of the button that adds one. */
  optionsSchema?: readonly FormsPackageQuestionSchema[]
  addLabel?: string
  /** "callout": the variant of the notification. */
  intent?: string
  icon?: string
  /** "display": where its content stands. */
  align?: 'flex-start' | 'center' | 'flex-end'
}

export interface FormsPackageQuestionSchema {
  /** The path of the answer among the answers of the form. */
  key: string
  type: string
  /** Null for none. A question whose label is missing or unknown shows an error in its place. */
  label?: string | null
  placeholder?: string
  /** The helper text, and what a callout says. */
  description?: string
  interpolation?: DynamicFormInterpolation
  data?: FormsPackageQuestionData
  validation?: readonly DynamicFormValidationRule[]
  disabled?: boolean
  showWhen?: DynamicFormShowWhen
  defaultValue?: unknown
}

export interface FormsPackageSectionSchema {
  heading?: string
  description?: readonly string[] | null
  icon?: string
  /** Also for the questions that have none of their own. */
  interpolation?: DynamicFormInterpolation
  showWhen?: DynamicFormShowWhen
  questions: readonly FormsPackageQuestionSchema[]
}

export interface FormsPackageButtonControls {
  /** Hides all buttons. */
  hide?: boolean
  /** Lays the buttons out from right to left. */
  reverse?: boolean
  back?: { hide?: boolean; label?: string }
  next?: { label?: string }
  /** Without it there is no such button. */
  skip?: { hide?: boolean; label?: string }
  submit?: { label?: string }
}

export interface FormsPackagePageSchema {
  heading?: string
  description?: readonly string[] | null
  sections?: readonly FormsPackageSectionSchema[]
  testID?: string
  interpolation?: DynamicFormInterpolation
  showWhen?: DynamicFormShowWhen
  buttonControls?: FormsPackageButtonControls
}

export interface FormsPackageFormSchema {
  heading: string
  interpolation?: DynamicFormInterpolation
  pages: readonly FormsPackagePageSchema[]
  /** A form of content can be skipped as a whole, and shows how many pages it has. */
  type?: 'questionnaire' | 'content'
  inputStyle?: 'none' | 'showRequireds' | 'showOptionals'
}
