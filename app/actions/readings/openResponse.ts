import { MODAL_DISMISS_DURATION } from '@zelto/theme/animation'
import {
  navigateToBiomarkerResponseModal,
  type ResponseModalTarget,
  shownGlucoseGuidance,
} from '../../navigation/biomarkerModals'
import { dismissGlucoseGuidanceModal } from '../../navigation/modals'
import { modalKindOf } from '../../navigation/modalTable'
import { whenNoWindowIsOpen } from '../../navigation/openWindows'
import { GLUCOSE_GUIDANCE_MODAL_ID } from '../../navigation/screenIds'
import { type GlucoseDanger } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { selectPersonId } from '../../store/slices/user'
import { sessionCheck } from '../sessionCheck'
import { keepResponse } from './unreadResponses'

/** Closes the app's own guidance for low glucose. By now it may be about a later value above 400: then it stays. */
const closeLowGlucoseGuidance = () => {
  if (shownGlucoseGuidance() === 'low') void dismissGlucoseGuidanceModal()
}

/**
 * Opens the page that follows a reading, once the reading's form has closed. A question or guidance opens above whatever the
 * person is doing. A badge waits until no window is open, since it mustn't cover the guidance for another reading.
 */
export const openResponse =
  (response: ResponseModalTarget, danger: GlucoseDanger | 'none'): AsyncAction =>
  (_dispatch, getState) => {
    const { isGuidance } = modalKindOf(response.location)
    const isSameSession = sessionCheck(getState)
    // In case the app ends before the response opens. After that its modal keeps it.
    const forget = keepResponse(selectPersonId(getState()), response)

    const open = () => {
      if (!isSameSession()) return
      const isStillKept = forget()
      // The app has begun anew meanwhile, and `openUnreadResponses` has opened it.
      if (!isStillKept) return
      navigateToBiomarkerResponseModal({ ...response, isUrgent: danger !== 'none' })
      // What the programme says takes the place of the app's own guidance, which stays until it is covered.
      if (danger === 'low' && isGuidance && response.location !== GLUCOSE_GUIDANCE_MODAL_ID)
        setTimeout(closeLowGlucoseGuidance, MODAL_DISMISS_DURATION)
    }
    setTimeout(() => (isGuidance ? open() : whenNoWindowIsOpen(open)), MODAL_DISMISS_DURATION)
  }
