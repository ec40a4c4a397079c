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
import { saveUnreadResponse } from './unreadResponses'

/**
 * Closes the app's own guidance for low glucose. The same modal may show guidance for a later value above 400 by now, and then
 * stays open.
 */
const closeLowGlucoseGuidance = () => {
  if (shownGlucoseGuidance() === 'low') void dismissGlucoseGuidanceModal()
}

/**
 * Opens the page that follows a reading, after the reading's form has closed. A question or guidance opens at once, above
 * whatever the person is doing. A badge waits until no other window is open, so that it never covers guidance.
 */
export const openResponse =
  (response: ResponseModalTarget, danger: GlucoseDanger | 'none'): AsyncAction =>
  (_dispatch, getState) => {
    const { mustBeRead } = modalKindOf(response.location)
    const isSameSession = sessionCheck(getState)
    // In case the app restarts before the page opens. From then on, the page's modal saves the response itself.
    const unread = saveUnreadResponse(selectPersonId(getState()), response)

    const open = () => {
      if (!isSameSession() || unread.wasReopened()) return
      unread.discard()
      navigateToBiomarkerResponseModal({ ...response, isUrgent: danger !== 'none' })

      // The back end's guidance replaces the app's own, which stays open until the new modal has covered it.
      const replacesOwnGuidance =
        danger === 'low' && mustBeRead && response.location !== GLUCOSE_GUIDANCE_MODAL_ID
      if (replacesOwnGuidance) setTimeout(closeLowGlucoseGuidance, MODAL_DISMISS_DURATION)
    }

    setTimeout(() => {
      if (mustBeRead) open()
      else whenNoWindowIsOpen(open)
    }, MODAL_DISMISS_DURATION)
  }
