import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type LastStage } from '../checkState'
import { IN_BASIC_INFORMATION, IN_FINAL_STEPS, type Place } from '../places'
import { useIsOldVersion } from '../useIsOldVersion'

interface ResultButton {
  label: MessageDescriptor
  /** The name by which its presses are reported. */
  event: string
  width?: 'wide'
}

const NEXT: ResultButton = { label: messages.next, event: 'Next' }

/** Elsewhere the old version has no button. */
const OLD_BUTTONS: Partial<Record<Place, ResultButton>> = {
  [IN_FINAL_STEPS]: { label: messages.back, event: 'Back' },
  [IN_BASIC_INFORMATION]: NEXT,
}

const NEW_BUTTONS: Record<LastStage, ResultButton> = {
  eligible: { ...NEXT, event: 'Continue', width: 'wide' },
  unsettled: { ...NEXT, width: 'wide' },
  unanswered: NEXT,
}

/** The button with which the person leaves the check, once it has a result. */
export const useResultButton = (result: LastStage, place: Place | undefined) => {
  if (useIsOldVersion()) return place && OLD_BUTTONS[place]
  return NEW_BUTTONS[result]
}
