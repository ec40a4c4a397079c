import { type MessageDescriptor } from '@zelto/translations/message'

/** What a card shows of an action, and what its buttons do. A button without a handler isn't shown. */
export interface ActionCardProps {
  id: string
  /** The id of the assigned action in the back end, for analytics. */
  backendId?: string
  title: MessageDescriptor
  description?: MessageDescriptor
  /** In minutes. */
  timeToComplete?: number
  isComplete: boolean
  /** The label of the button that opens what the action is about. */
  primaryButtonLabel?: MessageDescriptor
  onPressPrimaryButton?: () => void
  /** Marks the action as complete, or as open again. */
  toggleComplete?: () => void
  /** Hides the button for `toggleComplete`. */
  disableManualCompletion?: boolean
  calloutText?: MessageDescriptor
  /** Called when the texts are pressed. */
  onPress?: () => void
}

export interface ActionCardContentProps extends ActionCardProps {
  /** Whether the card is part of the treatment journey. */
  stageView?: boolean
  /** In the journey: whether the patient is at this action now. If not, the button is only outlined. */
  isCurrentAction?: boolean
  /** In the journey: whether the patient hasn't come to this action yet. If so, it can't be opened. */
  isFutureAction?: boolean
  /** Disables the button that completes the action, while another completion is being sent. */
  isCompletionDisabled?: boolean
  testID?: string
}
