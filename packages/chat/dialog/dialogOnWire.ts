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

// Converts dialogs between the form in which the back end sends them and that of this package. Fields are sent in the order of
// these tables.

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

/** The name of an option's form field: its text without accented letters and punctuation, which a field name can't contain. */
export const parseOptionName = (text: string) => text.replace(/[^A-Za-z\d\s]/g, '')

const parseOptions = (options: ServerDialogOption[]) => {
  const names = options.map(({ option_text }) => parseOptionName(option_text))
  return options.map((option, index): DialogOption => {
    const name = names[index]!
    // Each field needs a name of its own, so an empty or repeated one gets a number.
    const isUsable = name.trim() && names.indexOf(name) === index
    return { optionName: isUsable ? name : `${name}${index}`, ...optionFields.read(option) }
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

/** Converts a dialog that the back end has sent. Its prompts are sorted by their ids. */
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

/** Converts an answered dialog for the back end. Despite the name, the result is part of a request: the person's response. */
export const convertDialogToResponse = (dialog: AssistantDialog) =>
  dialogFields.write({
    ...dialog,
    prompts: dialog.prompts.map(writePrompt) as ServerDialogPrompt[],
  }) as ServerAssistantDialog
