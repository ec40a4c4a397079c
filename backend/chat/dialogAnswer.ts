import type { ServerAssistantDialog } from '@zelto/wire/chat'
import type { Message } from './Conversation'

/** The dialog that a message of the assistant contains: prompts that the patient answers with texts, buttons or pictures. */
export const dialogOf = ({ assistantData }: Message) =>
  assistantData?.assistant_conversation_dialog?.dialog_data

/** The person's responses to a prompt of a dialog, without the empty ones. Pictures are stored, and replaced by their paths. */
const responsesOf = (
  answered: ServerAssistantDialog,
  promptId: number,
  storePicture: (name: string) => string,
) =>
  (answered.prompts.find(({ dialog_prompt_id }) => dialog_prompt_id === promptId)?.responses ?? [])
    .filter(({ response_value }) => response_value)
    .map(response =>
      response.response_type === 'image'
        ? { ...response, response_value: storePicture(response.response_value) }
        : response,
    )

/**
 * Reads what a patient has answered to a dialog. `answered` is the dialog as the app has sent it back. Returns the prompts with the
 * responses, and what the chat shows of them.
 */
export const readDialogAnswer = (
  dialog: ServerAssistantDialog,
  answered: ServerAssistantDialog,
  storePicture: (name: string) => string,
) => {
  const prompts = dialog.prompts.map(prompt => ({
    ...prompt,
    responses: responsesOf(answered, prompt.dialog_prompt_id, storePicture),
  }))
  const valuesOf = (type: string) =>
    prompts
      .flatMap(({ responses }) => responses)
      .filter(({ response_type }) => response_type === type)
      .map(({ response_value }) => response_value)
  return {
    prompts,
    typedText: valuesOf('free_text')[0],
    /** The label of the button that the patient has pressed instead. */
    chosenOption: valuesOf('structured')[0],
    pictures: valuesOf('image'),
  }
}
