import { MODAL_DISMISS_DURATION } from '@zelto/theme/animation'
import { wait } from '@zelto/utils/wait'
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
 * Closes the app's own guidance for low glucose, because a page of the back end opens above it: its guidance, or a question whose
 * reply says what to do. Waits for the end of that page's animation, so that one of the two always covers the screen.
 */
const replaceOwnLowGuidance = async () => {
  await wait(MODAL_DISMISS_DURATION)
  // By now the same modal may show guidance for a later value above 400, which stays open.
  if (shownGlucoseGuidance() === 'low') void dismissGlucoseGuidanceModal()
}

/**
 * Opens the page that follows a reading. A question or guidance opens above whatever the person is doing. A badge waits until
 * no other window is open, so that it never covers guidance.
 */
export const openResponse =
  (response: ResponseModalTarget, danger: GlucoseDanger | 'none'): AsyncAction<Promise<void>> =>
  async (_dispatch, getState) => {
    const { mustBeRead } = modalKindOf(response.location)
    const isSameSession = sessionCheck(getState)
    // If the app or the session ends before the page opens, it opens after the next login.
    const unread = saveUnreadResponse(selectPersonId(getState()), response)

    const open = () => {
      if (!isSameSession()) return
      // From now on, the modal saves the response itself (`useReopenAfterLogin`).
      const isStillUnread = unread.discard()
      if (!isStillUnread) return

      navigateToBiomarkerResponseModal({ ...response, isUrgent: danger !== 'none' })
      const isOwnGuidance = response.location === GLUCOSE_GUIDANCE_MODAL_ID
      if (danger === 'low' && mustBeRead && !isOwnGuidance) void replaceOwnLowGuidance()
    }

    // The form of the reading may still be closing.
    await wait(MODAL_DISMISS_DURATION)
    if (mustBeRead) open()
    else whenNoWindowIsOpen(open)
  }
