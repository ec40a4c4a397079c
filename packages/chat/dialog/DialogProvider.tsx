import { createParts } from '@zelto/ui-kit/behaviour/createParts'
import { type ReactNode } from 'react'
import { type AssistantDialog } from './AssistantDialog'
import { type DialogHost, useDialogContextState } from './useDialogContextState'
import { type FormDrafts, useFormDrafts } from './useFormDrafts'

interface Props extends DialogHost {
  /** What the person had typed into the dialog's forms when the host last showed it. */
  draft?: FormDrafts
  /** Called with all drafts each time the person types. */
  keepDraft?: (drafts: FormDrafts) => void
  children?: ReactNode
}

type DialogContext = ReturnType<typeof useDialogContextState> &
  ReturnType<typeof useFormDrafts> & { dialog: AssistantDialog; logEvent: DialogHost['logEvent'] }

const [Provider, useDialogContext] = createParts<DialogContext>(
  'Do not use `useDialogContext` without a parent `DialogProvider`.',
)

export { useDialogContext }

const DialogState = ({ draft, keepDraft, children, ...host }: Props) => {
  const state = useDialogContextState(host)
  const drafts = useFormDrafts(draft, keepDraft)
  const { dialog, logEvent } = host
  return <Provider value={{ dialog, logEvent, ...state, ...drafts }}>{children}</Provider>
}

/**
 * Holds the state of an assistant's dialog for the components that show it (`DecoratedChatItem`). The answers are written into
 * the `dialog` record itself, so pass a copy if they must not change yours.
 */
export const DialogProvider = (props: Props) => (
  // Another dialog in the same place starts without the answers of the last one.
  <DialogState key={props.dialog.conversationDialogId} {...props} />
)
