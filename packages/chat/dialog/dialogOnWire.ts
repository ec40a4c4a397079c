import { fieldMap } from '@zelto/utils/fieldMap'
import {
  type ServerAssistantDialog,
  type ServerDialogOption,
  type ServerDialogPrompt,
} from '@zelto/wire/chat'
import { type AssistantDialog, type DialogOption, type DialogPrompt } from './AssistantDialog'

type ServerDialogText = ServerDialogPrompt['prompt_data'][number]
type ServerDialogResource = NonNullable<ServerDialogText['resources']>[number]
type ServerDialogResponse = NonNullable<ServerDialogPrompt['responses']>[number]

// The back end gets the fields in this order.
const dialogFields = fieldMap<ServerAssistantDialog>()({
  conversationDialogId: 'conversation_dialog_id',
  conversationId: 'conversation_id',
  interactionId: 'interaction_id',
  prompts: 'prompts',
  expiresOn: 'expires_on',
})
const promptFields = fieldMap<ServerDialogPrompt>()({
  dialogPromptId: 'dialog_prompt_id',
  promptData: 'prompt_data',
  options: 'options',
  responseSubtype: 'response_subtype',
  responseType: 'response_type',
  name: 'name',
  responses: 'responses',
})
const textFields = fieldMap<ServerDialogText>()({ text: 'text', type: 'type', resources: 'resources' })
const resourceFields = fieldMap<ServerDialogResource>()({
  resourceUrl: 'resource_url',
  description: 'description',
  title: 'title',
})
const optionFields = fieldMap<ServerDialogOption>()({
  optionText: 'option_text',
  optionType: 'option_type',
  optionStyling: 'option_styling',
  nextPrompt: 'next_prompt',
  placeholderText: 'placeholder_text',
  required: 'required',
  shouldCreateChatMessage: 'should_create_chat_message',
})
const responseFields = fieldMap<ServerDialogResponse>()({
  responseType: 'response_type',
  responseValue: 'response_value',
})

/** The name of the option's field: its text without accented letters and punctuation, which field names can't have. */
export const parseOptionName = (text: string) => text.replace(/[^A-Za-z\d\s]/g, '')

const parseOptions = (options: ServerDialogOption[]) => {
  const names = options.map(({ option_text }) => parseOptionName(option_text))
  return options.map((option, index): DialogOption => {
    const name = names[index]!
    const isFree = name.trim() && names.indexOf(name) === index
    return { optionName: isFree ? name : `${name}${index}`, ...optionFields.read(option) }
  })
}

const parsePrompt = (prompt: ServerDialogPrompt): DialogPrompt => ({
  ...promptFields.read(prompt),
  promptData: prompt.prompt_data.map(item => ({
    ...textFields.read(item),
    resources: item.resources?.map(resourceFields.read),
  })),
  options: prompt.options ? parseOptions(prompt.options) : undefined,
  responses: prompt.responses?.map(responseFields.read),
})

export const parseAssistantDialogData = (dialog: ServerAssistantDialog): AssistantDialog => ({
  ...dialogFields.read(dialog),
  prompts: dialog.prompts.map(parsePrompt).sort((a, b) => a.dialogPromptId - b.dialogPromptId),
})

const writePrompt = (prompt: DialogPrompt) =>
  promptFields.write({
    ...prompt,
    promptData: prompt.promptData.map(item =>
      textFields.write({
        ...item,
        resources: item.resources?.map(resourceFields.write) as ServerDialogResource[] | undefined,
      }),
    ) as ServerDialogText[],
    options: prompt.options?.map(optionFields.write) as ServerDialogOption[] | undefined,
    responses: prompt.responses?.map(responseFields.write) as ServerDialogResponse[] | undefined,
  })

/** The dialog as the back end gets it. What is undefined is left out of the JSON. */
export const convertDialogToResponse = (dialog: AssistantDialog) =>
  dialogFields.write({
    ...dialog,
    prompts: dialog.prompts.map(writePrompt) as ServerDialogPrompt[],
  }) as ServerAssistantDialog
