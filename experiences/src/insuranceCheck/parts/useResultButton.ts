import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type LastStage } from '../checkState'
import { IN_BASIC_INFORMATION, IN_FINAL_STEPS, type Place } from '../places'
import { useIsV1 } from '../useIsV1'

interface ResultButton {
  label: MessageDescriptor
  /** The button's name for analytics. */
  event: string
  width?: 'wide'
}

const NEXT: ResultButton = { label: messages.next, event: 'Next' }

/** The button of V1. In other places it has none. */
const V1_BUTTONS: Partial<Record<Place, ResultButton>> = {
  [IN_FINAL_STEPS]: { label: messages.back, event: 'Back' },
  [IN_BASIC_INFORMATION]: NEXT,
}

/** The button of V2, in every place. */
const V2_BUTTONS: Record<LastStage, ResultButton> = {
  eligible: { ...NEXT, event: 'Continue', width: 'wide' },
  manualReview: { ...NEXT, width: 'wide' },
  stillChecking: NEXT,
}

/** Returns the button that leads from a result to the website's next page. Undefined if there is none. */
export const useResultButton = (result: LastStage, place: Place | undefined) => {
  if (useIsV1()) return place && V1_BUTTONS[place]
  return V2_BUTTONS[result]
}
