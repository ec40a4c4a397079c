import {
  type AssistantDialog,
  type DialogOption,
  type DialogResponse,
  type DialogResponses,
} from './AssistantDialog'

/** Whether the person has answered any prompt of the dialog. */
export const hasDialogResponses = ({ prompts }: AssistantDialog) =>
  prompts.some(({ responses }) => !!responses?.length)

/** Sets the answers to a prompt in `responses`, which it changes, and returns a copy for the state of a component. */
export const updateResponses = (
  responses: DialogResponses = {},
  dialogPromptId: number,
  answers: DialogResponse[],
): DialogResponses => {
  responses[dialogPromptId] = answers
  return { ...responses }
}

/** Writes the answers to all prompts into the `dialog` record itself. A prompt without any loses those that it had. */
export const updateDialogWithResponses = (dialog: AssistantDialog, responses: DialogResponses) => {
  for (const prompt of dialog.prompts)
    if (prompt.dialogPromptId) prompt.responses = responses[prompt.dialogPromptId]
  return dialog
}

/** The answers that a form gives, one for each option. An empty field gives the answer "". */
export const convertFieldValuesToDialogResponses = (
  values: Record<string, string | undefined>,
  options: DialogOption[],
): DialogResponse[] =>
  options.map(({ optionName, optionType }) => ({
    responseType: optionType,
    responseValue: values[optionName] ?? '',
  }))
