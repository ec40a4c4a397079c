// The values are the texts on the wire.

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
  /** An `OptionType`: says which field a form has for it. */
  optionType: string
  optionStyling?: string | null
  /** The name of the prompt that follows. Without one the dialog is answered. */
  nextPrompt?: string | null
  placeholderText?: string | null
  required?: boolean
  shouldCreateChatMessage?: boolean
}

export interface DialogResponse {
  /** The type of the option. */
  responseType: string
  /** The text of the option, the text that was typed, or the local address of the picture. */
  responseValue: string
}

export interface DialogPrompt {
  dialogPromptId: number
  name: string
  /** The first item heads a form. */
  promptData: PromptDataItem[]
  options?: DialogOption[]
  /** A `ResponseType`: option buttons, or a form. For the others nothing is shown. */
  responseType: string
  /** A `ResponseSubtype`. */
  responseSubtype?: string
  responses?: DialogResponse[]
}

/** What the assistant asks in a message, with the answers once they are given. */
export interface AssistantDialog {
  conversationDialogId: number
  conversationId: string
  interactionId?: string | null
  /** After this time the options can't be pressed any more. */
  expiresOn?: string | null
  /** It starts at the first one. */
  prompts: DialogPrompt[]
}

/** The answers that a person has given so far, by the id of the prompt. */
export type DialogResponses = Record<number, DialogResponse[] | undefined>
