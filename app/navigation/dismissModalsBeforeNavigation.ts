import { dismissModal, openModalIds } from '@zelto/platform/navigation'
import { dismissAllTJModals as dismissTreatmentJourney } from './modals'
import { modalKindOf } from './modalTable'
import { TREATMENT_JOURNEY_MODAL_ID } from './screenIds'

/**
 * Closes the topmost modal. If the treatment journey is open, it closes as a whole: its lessons and details are modals above it,
 * and the screen would still be covered if only the topmost one closed.
 */
const dismissTopmostModal = (id: string) => {
  void dismissModal(id)
  const isJourneyOpen = openModalIds().includes(TREATMENT_JOURNEY_MODAL_ID)
  if (isJourneyOpen) void dismissTreatmentJourney().catch(() => {})
}

interface Options {
  topmostId: string | undefined
  /** Whether the person has followed a link from outside the app, and not one in the topmost modal. */
  isFromOutside: boolean
}

/**
 * Called before the router opens a screen of the root, which lies below all modals. Closes the topmost modal and, for a link from
 * outside, all articles and web pages, since the person can open them again. A form below the topmost modal may be half filled
 * in, so it stays open and covers the screen until the person closes it.
 */
export const dismissModalsBeforeNavigation = ({ topmostId, isFromOutside }: Options) => {
  // The person has to read guidance about a reading before they see what a link from outside leads to.
  const mustStayOpen = isFromOutside && !!topmostId && modalKindOf(topmostId).mustBeRead
  if (topmostId && !mustStayOpen) dismissTopmostModal(topmostId)

  if (!isFromOutside) return
  // No longer contains the modal that was just dismissed.
  const remainingIds = openModalIds()
  for (const id of remainingIds) if (modalKindOf(id).isPage) void dismissModal(id)
}
