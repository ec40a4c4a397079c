import { createParts } from '@zelto/ui-kit/behaviour/createParts'
import { type ReactNode, useRef, useState } from 'react'
import {
  type AssistantDialog,
  type DialogOption,
  type DialogPrompt,
  type DialogResponse,
  type DialogResponses,
} from './AssistantDialog'
import { convertFieldValuesToDialogResponses, updateDialogWithResponses, updateResponses } from './responses'

/** What was filled into the forms of a dialog, by the id of their prompt. */
export type FormDrafts = Record<number, Record<string, string | undefined>>

interface DialogState {
  /** The provider writes the answers into this record. */
  dialog: AssistantDialog
  /** Sends the answered dialog, and gives false if it wasn't sent. */
  saveDialog?: (dialog: AssistantDialog) => Promise<boolean | void>
  logEvent?: (eventName: string, properties: Record<string, unknown>) => void
}

/** Which prompt of a dialog is being answered, and the answers so far. Another dialog starts anew. */
export const useDialogContextState = ({ dialog, saveDialog, logEvent }: DialogState) => {
  const start = { dialogId: dialog.conversationDialogId, focus: 0, responses: {} as DialogResponses }
  const [lastProgress, setProgress] = useState(start)
  const progress = lastProgress.dialogId === start.dialogId ? lastProgress : start
  const [isSubmitting, setIsSubmitting] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const isSaving = useRef(false)
  const focusedDialogPrompt: DialogPrompt | undefined = dialog.prompts[progress.focus] ?? dialog.prompts[0]

  /** Writes the answers to the prompt in focus into the dialog. `nextFocus` is the index of the prompt that follows. */
  const answer = (answers: DialogResponse[], nextFocus = progress.focus) => {
    // Another answer to the first prompt may lead to other prompts. What was answered after the last one no longer counts.
    const earlier = focusedDialogPrompt === dialog.prompts[0] ? {} : progress.responses
    const responses = updateResponses(earlier, focusedDialogPrompt?.dialogPromptId ?? 0, answers)
    updateDialogWithResponses(dialog, responses)
    setProgress({ ...progress, responses, focus: nextFocus })
  }
  const save = async () => {
    isSaving.current = true
    setIsSubmitting(true)
    setHasFailed(false)
    const isSent = await saveDialog?.(dialog).catch(() => false)
    isSaving.current = false
    setIsSubmitting(false)
    setHasFailed(isSent === false)
  }
  return {
    focusedDialogPrompt,
    isSubmitting,
    /** The last answer could not be sent. */
    hasFailed,
    resetPromptToFirst: () => {
      setHasFailed(false)
      setProgress({ ...progress, focus: 0 })
    },
    onClickStructuredOption: async (option: DialogOption) => {
      if (isSaving.current) return
      logEvent?.(`Selected Structured Chat Option ${option.optionText}`, { option, dialog })
      const answers = [{ responseType: option.optionType, responseValue: option.optionText }]
      if (!option.nextPrompt) {
        answer(answers)
        await save()
        return
      }
      const next = dialog.prompts.findIndex(({ name }) => name === option.nextPrompt)
      // If there is no such prompt the dialog can't go on. It stays open, and the person can choose another option.
      answer(answers, next < 0 ? progress.focus : next)
    },
    onClickSaveForm: async (values: Record<string, string | undefined>) => {
      if (isSaving.current || !focusedDialogPrompt?.options) return
      const responses = convertFieldValuesToDialogResponses(values, focusedDialogPrompt.options)
      answer(responses)
      logEvent?.('Submitted Food Log - v2', { responses, prompt: focusedDialogPrompt })
      await save()
    },
  }
}

type State = ReturnType<typeof useDialogContextState>

/** For a host that keeps what was typed into the forms, and gives it back when it shows the dialog again. */
interface Drafts {
  draft?: FormDrafts
  keepDraft?: (drafts: FormDrafts) => void
}

interface DialogContext
  extends Omit<State, 'focusedDialogPrompt'>, Pick<DialogState, 'dialog' | 'logEvent'>, Drafts {
  focusedPrompt: State['focusedDialogPrompt']
}

const [Provider, useDialogContext] = createParts<DialogContext>(
  'Do not use `useDialogContext` without a parent `DialogProvider`.',
)

export { useDialogContext }

/** Lets what is inside it show and answer a dialog. */
export const DialogProvider = ({
  children,
  draft,
  keepDraft,
  ...given
}: DialogState & Drafts & { children?: ReactNode }) => {
  const { focusedDialogPrompt: focusedPrompt, ...state } = useDialogContextState(given)
  const { dialog, logEvent } = given
  return (
    <Provider value={{ ...state, dialog, logEvent, focusedPrompt, draft, keepDraft }}>{children}</Provider>
  )
}
