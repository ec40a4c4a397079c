import { createParts } from '@zelto/ui-kit/behaviour/createParts'
import { type ReactNode } from 'react'
import { type DialogHost, useDialogContextState } from './useDialogContextState'
import { type FormDrafts, useFormDrafts } from './useFormDrafts'

interface Props extends DialogHost {
  /** What the person had typed into the dialog's forms when the host last showed it. */
  draft?: FormDrafts
  /** Called with all drafts each time the person types. */
  keepDraft?: (drafts: FormDrafts) => void
  children?: ReactNode
}

type DialogContext = Pick<DialogHost, 'dialog' | 'logEvent'> &
  ReturnType<typeof useDialogContextState> &
  ReturnType<typeof useFormDrafts>

const [Provider, useDialogContext] = createParts<DialogContext>(
  'Do not use `useDialogContext` without a parent `DialogProvider`.',
)

export { useDialogContext }

const DialogState = ({ dialog, saveDialog, logEvent, draft, keepDraft, children }: Props) => {
  const state = useDialogContextState({ dialog, saveDialog, logEvent })
  const drafts = useFormDrafts(draft, keepDraft)
  return <Provider value={{ dialog, logEvent, ...state, ...drafts }}>{children}</Provider>
}

/**
 * Holds the state of an assistant's dialog for the components that show it (`DecoratedChatItem`). The answers are written into
 * the `dialog` record itself, so pass a copy if they must not change yours.
 */
export const DialogProvider = (props: Props) => (
  // The key lets another dialog in the same place start without the answers of the last one.
  <DialogState key={props.dialog.conversationDialogId} {...props} />
)
