// A dialog is a message of the assistant that the person can answer, with option buttons or a form. The values of the constants
// are those that the back end sends.

export const ResponseType = {
  FORM: 'form',
  FREETEXT: 'free_text',
  STRUCTURED: 'structured',
  IMAGE: 'image',
} as const

export const ResponseSubtype = {
  SINGLE_OPTION_SELECT: 'single_option_select',
  FOOD_LOG: 'food_log',
} as const

export const OptionType = {
  FREETEXT: 'free_text',
  STRUCTURED: 'structured',
  IMAGE: 'image',
} as const

export const PromptDataType = {
  BASIC: 'basic',
  SINGLE_RESOURCE: 'single-resource',
  MULTI_RESOURCE: 'multi-resource',
} as const

export interface PromptResource {
  resourceUrl: string
  description: string
  title: string
}

export interface PromptDataItem {
  text: string
  /** A `PromptDataType`. */
  type: string
  resources?: PromptResource[]
}

export interface DialogOption {
  /** The label of the button or of the field. */
  optionText: string
  /** The key of the field's value. */
  optionName: string
  /** An `OptionType`. In a form, it decides which field the option has. */
  optionType: string
  optionStyling?: string | null
  /** The name of the prompt that follows this option. Without one, the option ends the dialog, and the answers are sent. */
  nextPrompt?: string | null
  placeholderText?: string | null
  required?: boolean
  shouldCreateChatMessage?: boolean
}

export interface DialogResponse {
  /** The `optionType` of the option. */
  responseType: string
  /** The text of the option, the text that was typed, or the local address of the picture. */
  responseValue: string
}

export interface DialogPrompt {
  dialogPromptId: number
  name: string
  /** The texts of the prompt. In a form, the first one is the title. */
  promptData: PromptDataItem[]
  options?: DialogOption[]
  /** A `ResponseType`. Only "structured" (option buttons) and "form" can be answered. */
  responseType: string
  /** A `ResponseSubtype`. */
  responseSubtype?: string
  responses?: DialogResponse[]
}

/** The questions of the assistant in a message, and the person's answers. */
export interface AssistantDialog {
  conversationDialogId: number
  conversationId: string
  interactionId?: string | null
  /** After this time, the option buttons are disabled. */
  expiresOn?: string | null
  /** The dialog starts with the first prompt. The options say which one follows. */
  prompts: DialogPrompt[]
}

/** The answers that a person has given so far, by the id of the prompt. */
export type DialogResponses = Record<number, DialogResponse[] | undefined>
