import { useReadableState } from '@zelto/forms/useReadableState'
import { useState } from 'react'
import {
  type AssistantDialog,
  type DialogOption,
  type DialogPrompt,
  type DialogResponse,
  type DialogResponses,
  ResponseType,
} from './AssistantDialog'
import { convertFieldValuesToDialogResponses, updateDialogWithResponses } from './responses'
import { type FormValues } from './useFormDrafts'

/** What the host of a dialog provides. */
export interface DialogHost {
  /** Each answer is written into this record, which the host owns. Pass a copy if the original has to stay as it is. */
  dialog: AssistantDialog
  /** Sends this record with its answers. Resolves to false if that has failed. */
  saveDialog?: (dialog: AssistantDialog) => Promise<boolean | void>
  logEvent?: (eventName: string, properties: Record<string, unknown>) => void
}

/** The state of a dialog: which prompt the person is answering, their answers so far, and whether these are being sent. */
export const useDialogContextState = ({ dialog, saveDialog, logEvent }: DialogHost) => {
  const [firstPrompt] = dialog.prompts
  const [focusedIndex, setFocusedIndex] = useState(0)
  const focusedPrompt: DialogPrompt | undefined = dialog.prompts[focusedIndex] ?? firstPrompt
  const isForm = focusedPrompt?.responseType === ResponseType.FORM
  /** The prompt whose option buttons are below the message. Behind a form these are the first ones, to which closing it returns. */
  const buttonPrompt = isForm ? firstPrompt : focusedPrompt

  // All answers so far. They are kept here as well, because the host may pass a newly loaded `dialog` that lacks them.
  const [responses, setResponses] = useState<DialogResponses>({})

  const saveStatus = useReadableState<'idle' | 'saving' | 'failed'>(() => 'idle')
  /** The buttons are disabled only by the next render, so each handler has to ignore a second press before that. */
  const isSaving = () => saveStatus.read() === 'saving'

  const focusPrompt = (index: number) => {
    setFocusedIndex(index)
    // The error of an earlier answer must not appear in the next form.
    if (saveStatus.read() === 'failed') saveStatus.set('idle')
  }

  const recordAnswers = (prompt: DialogPrompt, answers: DialogResponse[]) => {
    // Another answer to the first prompt may lead to other prompts, so the answers to later ones no longer count.
    const earlierResponses = prompt === firstPrompt ? {} : responses
    const allResponses = { ...earlierResponses, [prompt.dialogPromptId]: answers }
    setResponses(allResponses)
    updateDialogWithResponses(dialog, allResponses)
  }

  const save = async () => {
    saveStatus.set('saving')
    const isSaved = await saveDialog?.(dialog).catch(() => false)
    saveStatus.set(isSaved === false ? 'failed' : 'idle')
  }

  return {
    focusedPrompt,
    buttonPrompt,
    isSubmitting: saveStatus.rendered === 'saving',
    /** Whether the last answer could not be sent. */
    hasFailed: saveStatus.rendered === 'failed',
    resetPromptToFirst: () => focusPrompt(0),

    onClickStructuredOption: async (option: DialogOption) => {
      if (isSaving() || !buttonPrompt) return
      logEvent?.(`Selected Structured Chat Option ${option.optionText}`, { option, dialog })
      recordAnswers(buttonPrompt, [{ responseType: option.optionType, responseValue: option.optionText }])
      if (!option.nextPrompt) {
        await save()
        return
      }
      const nextIndex = dialog.prompts.findIndex(({ name }) => name === option.nextPrompt)
      // If there is no such prompt, the person can still choose another option.
      if (nextIndex >= 0) focusPrompt(nextIndex)
    },

    onClickSaveForm: async (values: FormValues) => {
      if (isSaving() || !focusedPrompt?.options) return
      const answers = convertFieldValuesToDialogResponses(values, focusedPrompt.options)
      recordAnswers(focusedPrompt, answers)
      logEvent?.('Submitted Food Log - v2', { responses: answers, prompt: focusedPrompt })
      await save()
    },
  }
}
