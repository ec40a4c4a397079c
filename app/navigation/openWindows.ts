// Knows which modals and overlays ("windows") are open, and lets those that open by themselves wait until none is.

import { openModalIds } from '@zelto/platform/navigation'
import { CARE_PLAN_SCREEN_ID } from './screenIds'

/** The ids of the modals whose components are mounted, the topmost last. */
const mountedModals: string[] = []
/** The same for overlays. */
const mountedOverlays: string[] = []

/** Functions that each open a modal, in the order in which they were passed to `whenNoWindowIsOpen`. */
const pendingOpeners = new Set<() => void>()

/**
 * Whether a modal or an overlay is open, other than the modals with the ids `besides`. The care plan doesn't count: for a
 * person without an active plan it is a modal that may stay for weeks, and guidance can't wait for that.
 */
export const isWindowOpen = ({ besides = [] }: { besides?: string[] } = {}) => {
  // Both lists are needed: a modal that is opening is only in `openModalIds`, since its component isn't mounted yet. One that is
  // closing is only in `mountedModals`.
  const modalIds = [...mountedModals, ...openModalIds()]
  return (
    mountedOverlays.length > 0 || modalIds.some(id => !besides.includes(id) && id !== CARE_PLAN_SCREEN_ID)
  )
}

const openPending = () => {
  for (const open of pendingOpeners) {
    if (isWindowOpen()) return
    pendingOpeners.delete(open)
    open()
  }
}

/**
 * For modals that open by themselves, so that they cover nothing that the person is doing: calls `open` as soon as no window
 * is open, which may be at once. The same function is called only once, even if it is passed again while it waits. By the
 * time of the call somebody else may be logged in, so `open` has to check that.
 */
export const whenNoWindowIsOpen = (open: () => void) => {
  pendingOpeners.add(open)
  openPending()
}

// Often a window closes because another one takes its place, such as a form after the menu. The timeout lets that one open
// first.
const openPendingSoon = () => setTimeout(openPending)

/** Call this when a modal is mounted, and the function that it returns when the modal is unmounted. */
export const addMountedModal = (id: string) => {
  mountedModals.push(id)
  return () => {
    mountedModals.splice(mountedModals.lastIndexOf(id), 1)
    openPendingSoon()
  }
}

export const topmostMountedModal = () => mountedModals.at(-1)

/** Call this when an overlay is mounted, and the function that it returns when the overlay is unmounted. */
export const addMountedOverlay = (id: string) => {
  mountedOverlays.push(id)
  return () => {
    mountedOverlays.splice(mountedOverlays.lastIndexOf(id), 1)
    openPendingSoon()
  }
}

export const topmostMountedOverlay = () => mountedOverlays.at(-1)
