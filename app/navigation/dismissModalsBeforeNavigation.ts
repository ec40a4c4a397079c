import { dismissModal, openModalIds } from '@zelto/platform/navigation'
import { dismissAllTJModals } from './modals'
import { modalKindOf } from './modalTable'
import { TREATMENT_JOURNEY_MODAL_ID } from './screenIds'

const dismissTopmostModal = (id: string) => {
  void dismissModal(id)
  // The topmost modal may be an article that was opened from the treatment journey.
  if (openModalIds().includes(TREATMENT_JOURNEY_MODAL_ID)) void dismissAllTJModals().catch(() => {})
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
  for (const id of openModalIds()) if (modalKindOf(id).isPage) void dismissModal(id)
}
