import { dismissModal, openModalIds } from '@zelto/platform/navigation'
import { dismissAllTJModals } from './modals'
import { modalKindOf } from './modalTable'
import { TREATMENT_JOURNEY_MODAL_ID } from './screenIds'

interface Options {
  topmostId: string | undefined
  /** Whether the person has followed a link from outside the app, and not one in the topmost modal. */
  isFromOutside: boolean
}

/**
 * Closes the modals that would cover a screen of the root, before the router opens it. Forms below the topmost modal stay
 * open, since they may be half filled in.
 */
export const dismissCoveringModals = ({ topmostId, isFromOutside }: Options) => {
  // The person has to read guidance about a reading first. A link from outside opens its screen below it.
  const staysOpen = isFromOutside && !!topmostId && modalKindOf(topmostId).isGuidance
  if (topmostId && !staysOpen) {
    void dismissModal(topmostId)
    // The topmost modal may be an article that was opened from the treatment journey.
    if (openModalIds().includes(TREATMENT_JOURNEY_MODAL_ID)) void dismissAllTJModals().catch(() => {})
  }

  if (!isFromOutside) return
  // Articles and web pages close wherever they lie, since the person can open them again.
  for (const id of openModalIds()) if (modalKindOf(id).isPage) void dismissModal(id)
}
