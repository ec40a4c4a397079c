import {
  type AssistantDialog,
  type DialogOption,
  type DialogResponse,
  type DialogResponses,
} from './AssistantDialog'

export const hasDialogResponses = ({ prompts }: AssistantDialog) =>
  prompts.some(({ responses }) => !!responses?.length)

/** Stores the answers to a prompt, and gives a copy of the map. */
export const updateResponses = (
  responses: DialogResponses = {},
  dialogPromptId: number,
  answers: DialogResponse[],
): DialogResponses => {
  responses[dialogPromptId] = answers
  return { ...responses }
}

/** Writes the answers into the dialog itself. */
export const updateDialogWithResponses = (dialog: AssistantDialog, responses: DialogResponses) => {
  for (const prompt of dialog.prompts)
    if (prompt.dialogPromptId) prompt.responses = responses[prompt.dialogPromptId]
  return dialog
}

/** The answers that a filled form gives, one for each option. */
export const convertFieldValuesToDialogResponses = (
  values: Record<string, string | undefined>,
  options: DialogOption[],
): DialogResponse[] =>
  options.map(({ optionName, optionType }) => ({
    responseType: optionType,
    responseValue: values[optionName] ?? '',
  }))
