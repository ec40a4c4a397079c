// The forms that the enrollment portal writes, with the keys as the enrollment client gives them. A text of a form is a
// message key: a dotted path ("common.navigation.next") or the id of a message.

/** What it belongs to is shown only while all of the conditions hold. */
export type DynamicFormShowWhen = readonly DynamicFormCondition[]

export interface DynamicFormCondition {
  /** The path of an answer, as the keys of questions are. */
  key: string
  /** The answers with which the condition holds; "has_value" stands for any. */
  value?: readonly string[]
}

export interface DynamicFormValidationRule {
  /** "min", "max", "length", "regex", "oneOf" or "required", and "integer" in the forms of the forms package. */
  type: string
  value?: unknown
  /** The message for an answer that breaks the rule. */
  label?: string
}

/** What stands for the arguments and tags of a text. The name of an entry tells how its value is read. */
export type DynamicFormInterpolation = Record<string, unknown>

export interface DynamicFormOption {
  value: string | number | boolean
  label: string
  description?: string
  icon?: string
}

export interface DynamicFormLinkOption {
  url: string
  labelMessageKey: string
}

export type DynamicFormQuestionType =
  | 'text'
  | 'number'
  | 'password'
  | 'textArea'
  | 'date'
  | 'phone'
  | 'typeahead'
  | 'dropdown'
  | 'select'
  | 'dropdownSelect'
  | 'radio'
  | 'checkbox'
  | 'checklist'
  | 'objectList'
  | 'fileUpload'
  | 'addressValidation'
  | 'insuranceValidation'
  | 'pcpSearch'
  | 'callout'
  | 'description'
  | 'linkOptions'
  | 'iconItem'
  | 'patientTestimony'
  | 'dateTimeConfirmation'
  | 'informationalContent'

export interface DynamicFormQuestionSchema {
  /** The path of the answer among the answers of the form: "fatherRovivi.age" */
  key: string
  /** Any other type, such as "hidden", shows nothing, but has a value. */
  type: DynamicFormQuestionType | (string & {})
  /** Null for none. A question whose label is missing or unknown shows an error in its place. */
  label?: string | null
  placeholder?: string | null
  /** Stands beside the field as a hint. */
  description?: string | null
  options?: readonly DynamicFormOption[]
  /** The options' labels and descriptions are texts, not keys. */
  skipOptionTranslation?: boolean
  validation?: readonly DynamicFormValidationRule[] | null
  showWhen?: DynamicFormShowWhen | null
  defaultValue?: unknown
  interpolation?: DynamicFormInterpolation
  /** "checklist": the answer that stands only alone. */
  exclusiveWith?: string
  /** "objectList": the questions of each row, and the label of the button that adds one. */
  optionsSchema?: readonly DynamicFormQuestionSchema[]
  addLabel?: string
  /** "dropdown", "typeahead": typed text may be added as an answer. */
  isCreatable?: boolean
  /** "callout": its family of colours. */
  intent?: string
  textAlign?: 'left' | 'center' | 'right'
  icon?: string
  testimony?: string
  patientInfo?: string
  avatarUrl?: string
  imageUrl?: string
  quoterInfo?: string
  title?: string
  date?: string
  time?: string
  linkOptions?: readonly DynamicFormLinkOption[]
}

export interface DynamicFormSectionSchema {
  heading?: string | null
  description?: readonly string[] | null
  icon?: string
  /** Also for the questions that have none of their own. */
  interpolation?: DynamicFormInterpolation
  sectionAlignment?: 'stretch' | 'center' | 'flex-start' | 'flex-end' | 'baseline'
  showWhen?: DynamicFormShowWhen | null
  questions: readonly DynamicFormQuestionSchema[]
}

export interface DynamicFormPageSchema {
  heading?: string | null
  description?: readonly string[] | null
  sections: readonly DynamicFormSectionSchema[]
  showWhen?: DynamicFormShowWhen | null
  testId?: string
  interpolation?: DynamicFormInterpolation
  hideActionButtons?: boolean
  reverseControls?: boolean
  backButtonLabel?: string
  nextButtonLabel?: string
  skipButtonLabel?: string
  /** Only false shows the button. */
  hideSkipButton?: boolean
  hideBackButton?: boolean
  /** From 0 to 100. */
  initialProgressPercentage?: number
  /** The name of the page in analytics. */
  pageTitle?: string
}

export interface DynamicFormSchema {
  /** The name of the form in analytics. */
  formTitle?: string
  heading: string
  interpolation?: DynamicFormInterpolation
  pages: readonly DynamicFormPageSchema[]
  /** Only false shows the button. */
  hideSkipAllButton?: boolean
  showPageNumber?: boolean
}
