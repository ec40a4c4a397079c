/*
 * Supplies sample dialogs of the assistant, put together from a prompt with choices and a form.
 * Prompts are linked by name: an option's `nextPrompt` holds the `name` of the prompt that
 * follows, or null if there is none.
 */
import {
  type AssistantDialog,
  type DialogOption,
  type DialogPrompt,
  OptionType,
  PromptDataType,
  ResponseType,
} from '../dialog/AssistantDialog'

/**
 * Used both as the form's name and as the reference to it, so the two can't drift apart.
 */
const FORM = 'form_prompt_1'

/**
 * The text doubles as the option's name. With the defaults, `option('Skip')` is a structured
 * choice that leads to no further prompt.
 */
const option = (
  text: string,
  optionType: string = OptionType.STRUCTURED,
  nextPrompt: string | null = null,
): DialogOption => ({
  optionText: text,
  optionName: text,
  optionType,
  nextPrompt,
  shouldCreateChatMessage: true,
})

/**
 * Each text becomes a piece of data within a single prompt. Only the first option leads on to
 * `nextPrompt`. The id and the name are fixed, so two such prompts in one dialog would share both.
 */
const structuredPrompt = (texts: string[], nextPrompt: string | null): DialogPrompt => ({
  dialogPromptId: 1,
  name: 'structured_prompt_1',
  responseType: ResponseType.STRUCTURED,
  promptData: texts.map(text => ({ text, type: PromptDataType.BASIC })),
  options: [option('Add to food log', OptionType.STRUCTURED, nextPrompt), option('Skip')],
})

const formPrompt: DialogPrompt = {
  dialogPromptId: 2,
  name: FORM,
  responseType: ResponseType.FORM,
  promptData: [{ text: 'Add to form', type: PromptDataType.BASIC }],
  options: [option('Image', OptionType.IMAGE), option('Description', OptionType.FREETEXT)],
}

export const FormDialogData: AssistantDialog = {
  conversationDialogId: 1,
  conversationId: '123',
  prompts: [structuredPrompt(['Hello'], FORM), formPrompt],
}

/**
 * The first prompt has four texts, which the sample messages also join into the text of a chat
 * message.
 */
export const MultiMessageData: AssistantDialog = {
  conversationDialogId: 1,
  conversationId: '1234',
  prompts: [
    structuredPrompt(
      [
        'Hello!',
        'You might be interested in food logging.',
        'Food logging is a way to get insight from your coach around your meal choices.',
        'We will prompt you to share your meals and snacks over the next three days.',
      ],
      FORM,
    ),
    formPrompt,
  ],
}

export const FormOnlyDialogData: AssistantDialog = {
  conversationDialogId: 1,
  conversationId: '123',
  prompts: [formPrompt],
}

/** Has no further prompts, so each option ends the dialog. */
export const StructuredOptionDialogData: AssistantDialog = {
  conversationDialogId: 1,
  conversationId: '123',
  prompts: [structuredPrompt(['Hello'], null)],
}
