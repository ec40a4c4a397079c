/*
 * Builds the dialog that asks whether to log a meal, with a choice and a form as its two prompts.
 * Every call creates new objects and random ids, so a caller may change its dialog without
 * affecting another.
 */
import { randomInt, randomUUID } from 'node:crypto'
import type { ServerAssistantDialog, ServerDialogOption, ServerDialogPrompt } from '@zelto/wire/chat'
import type { Say } from '../language'

/**
 * Links the two prompts: the add button names it in `next_prompt`, and the form bears it as its
 * name.
 */
const FORM = 'food_log_form'

/**
 * `more` is spread last, so it overrides these defaults.
 */
const option = (option_text: string, more: Partial<ServerDialogOption> = {}): ServerDialogOption => ({
  option_text,
  option_type: 'structured',
  option_styling: null,
  next_prompt: null,
  should_create_chat_message: true,
  ...more,
})

/** Offers to add a meal to the food log. */
export const makeFoodLogDialog = (say: Say, question: string): ServerAssistantDialog => {
  const add = say('Add to food log', 'Añadir al registro de comidas')
  const choice: ServerDialogPrompt = {
    dialog_prompt_id: 1,
    name: 'food_log_choice',
    prompt_data: [{ text: question, type: 'basic' }],
    response_type: 'structured',
    response_subtype: 'single_option_select',
    options: [
      option(add, { next_prompt: FORM, should_create_chat_message: false }),
      option(say('Skip', 'Omitir')),
    ],
  }
  const form: ServerDialogPrompt = {
    dialog_prompt_id: 2,
    name: FORM,
    prompt_data: [{ text: add, type: 'basic' }],
    response_type: 'form',
    response_subtype: 'food_log',
    options: [
      option(say('Picture', 'Foto'), { option_type: 'image' }),
      option(say('Description', 'Descripción'), {
        option_type: 'free_text',
        placeholder_text: say('What did you eat or drink?', '¿Qué comió o bebió?'),
        required: true,
      }),
    ],
  }
  // randomInt excludes its upper limit, so the id is between 1 and 2147483647 and fits a signed
  // 32-bit integer.
  return {
    conversation_dialog_id: randomInt(1, 2 ** 31),
    conversation_id: randomUUID(),
    interaction_id: null,
    prompts: [choice, form],
    expires_on: null,
  }
}
