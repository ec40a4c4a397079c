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

interface Host {
  /** The answers are written into this record. */
  dialog: AssistantDialog
  /** Sends the answered dialog, and gives false if it wasn't sent. */
  saveDialog?: (dialog: AssistantDialog) => Promise<boolean | void>
  logEvent?: (eventName: string, properties: Record<string, unknown>) => void
  /** What was typed into the forms when the host showed the dialog before. */
  draft?: FormDrafts
  keepDraft?: (drafts: FormDrafts) => void
}

/** Which prompt of a dialog is being answered, and the answers so far. */
const useDialogContextState = ({ dialog, saveDialog, logEvent }: Host) => {
  const [firstPrompt] = dialog.prompts
  const [focus, setFocus] = useState(0)
  const focusedPrompt: DialogPrompt | undefined = dialog.prompts[focus] ?? firstPrompt
  const [responses, setResponses] = useState<DialogResponses>({})
  const [isSubmitting, setIsSubmitting] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  // Known at once: a second press may come before the buttons are drawn as disabled.
  const isSaving = useRef(false)

  const answer = (answers: DialogResponse[]) => {
    // Another answer to the first prompt may lead to other prompts. What was answered after the last one no longer counts.
    const earlier = focusedPrompt === firstPrompt ? {} : responses
    const changed = updateResponses(earlier, focusedPrompt?.dialogPromptId ?? 0, answers)
    updateDialogWithResponses(dialog, changed)
    setResponses(changed)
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
    focusedPrompt,
    isSubmitting,
    /** The last answer could not be sent. */
    hasFailed,
    resetPromptToFirst: () => {
      setHasFailed(false)
      setFocus(0)
    },
    onClickStructuredOption: async (option: DialogOption) => {
      if (isSaving.current) return
      logEvent?.(`Selected Structured Chat Option ${option.optionText}`, { option, dialog })
      answer([{ responseType: option.optionType, responseValue: option.optionText }])
      if (!option.nextPrompt) {
        await save()
        return
      }
      const next = dialog.prompts.findIndex(({ name }) => name === option.nextPrompt)
      // If there is no such prompt the dialog can't go on. It stays open, and the person can choose another option.
      if (next >= 0) setFocus(next)
    },
    onClickSaveForm: async (values: Record<string, string | undefined>) => {
      if (isSaving.current || !focusedPrompt?.options) return
      const answers = convertFieldValuesToDialogResponses(values, focusedPrompt.options)
      answer(answers)
      logEvent?.('Submitted Food Log - v2', { responses: answers, prompt: focusedPrompt })
      await save()
    },
  }
}

type DialogContext = ReturnType<typeof useDialogContextState> & Omit<Host, 'saveDialog'>

const [Provider, useDialogContext] = createParts<DialogContext>(
  'Do not use `useDialogContext` without a parent `DialogProvider`.',
)

export { useDialogContext }

type Props = Host & { children?: ReactNode }

const Dialog = ({ children, ...host }: Props) => (
  <Provider value={{ ...host, ...useDialogContextState(host) }}>{children}</Provider>
)

/** Lets what is inside it show and answer a dialog. Another dialog starts anew. */
export const DialogProvider = (props: Props) => <Dialog key={props.dialog.conversationDialogId} {...props} />
