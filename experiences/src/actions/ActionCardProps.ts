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
  /** Crosses out the title, and offers "Undo" in place of "Done". */
  isComplete: boolean
  /** The label of the button that opens what the action is about. */
  primaryButtonLabel?: MessageDescriptor
  onPressPrimaryButton?: () => void
  /** Marks the action as complete, or as open again. */
  toggleComplete?: () => void
  /** Whether something else than a press on "Done" completes the action. Hides the button for `toggleComplete`. */
  disableManualCompletion?: boolean
  calloutText?: MessageDescriptor
  /** Called when the texts are pressed. */
  onPress?: () => void
}

/**
 * Where a card stands: on Today, or in the treatment journey. The journey also shows actions that the patient has completed
 * ("past") or hasn't come to yet ("future").
 */
export type CardPlace = 'today' | 'past' | 'current' | 'future'

export interface ActionCardContentProps extends ActionCardProps {
  place: CardPlace
  /** Whether this is the first card with something left to do, as by default. Only that one has a filled button on Today. */
  isFirst?: boolean
  /** Greys out "Done" and "Undo", while the list of actions is being loaded or a completion is being sent. */
  isBusy?: boolean
  testID?: string
}
