import { addBreadcrumb } from '@zelto/platform/crashReporter'
import { openModalIds, useAppeared, useIsModal } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { logViewedEvent } from '../analytics/events'
import { NavigationRouter } from './router'
import { CARE_PLAN_SCREEN_ID } from './screenIds'

// Hooks that record the views of a screen and tell the router what is on show. Most screens call one of the last three.

type Properties = Record<string, unknown>

export const VIEWED_EVENT_NAME = 'viewed'

export const trackScreenView = (componentId: string, componentName: string, properties?: Properties) => {
  addBreadcrumb({
    message: VIEWED_EVENT_NAME,
    level: 'info',
    type: 'navigation',
    data: { id: componentId, name: componentName, ...properties },
  })
  logViewedEvent(componentName, properties)
}

/** Records each time that the screen comes into view. */
export const useTrackScreen = (componentId: string, properties?: Properties) =>
  useAppeared(componentName => trackScreenView(componentId, componentName, properties))

/** Tells the router that this screen is the main one on show, each time that it comes into view. */
export const useNavigationTab = (componentId: string) =>
  useAppeared(() => NavigationRouter.updateCurrentTab(componentId))

/** The ids of the mounted modals, the topmost last. */
const modals: string[] = []
let mountedOverlays = 0

/** What opens by itself once all that people have opened is closed. */
const waiting = new Set<() => void>()

/**
 * Whether there is any modal or overlay, `besides` the modal with this id. The care plan is only a modal for people who have
 * lost theirs. It may stay for weeks, and guidance mustn't wait for that.
 */
export const isWindowOpen = ({ besides }: { besides?: string } = {}) =>
  // One that has just been opened isn't mounted yet.
  mountedOverlays > 0 ||
  [...modals, ...openModalIds()].some(id => id !== besides && id !== CARE_PLAN_SCREEN_ID)

const openWaiting = () => {
  for (const open of waiting) {
    if (isWindowOpen()) return
    waiting.delete(open)
    open()
  }
}

/** A window has closed. Often it has only made room: a form takes the place of the menu that it was chosen from. */
const openWaitingSoon = () => setTimeout(openWaiting)

/**
 * For what opens by itself: calls the function as soon as there is no modal and no overlay that it would cover. By then
 * somebody else may be logged in. A function that waits already is called only once.
 */
export const whenNoWindowIsOpen = (open: () => void) => {
  waiting.add(open)
  openWaiting()
}

/** Tells the router that this modal is on show, as long as it is mounted and no other one lies above it. */
export const useNavigationModal = (modalId: string, isRegistered = true) =>
  useEffect(() => {
    if (!isRegistered) return undefined
    modals.push(modalId)
    NavigationRouter.updateCurrentModal(modalId)
    return () => {
      modals.splice(modals.lastIndexOf(modalId), 1)
      NavigationRouter.updateCurrentModal(modals.at(-1))
      openWaitingSoon()
    }
  }, [modalId, isRegistered])

export const useNavigationOverlay = (overlayId: string) =>
  useEffect(() => {
    mountedOverlays++
    NavigationRouter.updateCurrentOverlay(overlayId)
    return () => {
      mountedOverlays--
      NavigationRouter.updateCurrentOverlay()
      openWaitingSoon()
    }
  }, [overlayId])

/** For each screen that stands in the root: it records its views and tells the router that it is on show. */
export const useMainScreen = (componentId: string, properties?: Properties) => {
  useTrackScreen(componentId, properties)
  useNavigationTab(componentId)
}

/** For each modal. */
export const useModalScreen = (componentId: string, properties?: Properties) => {
  useTrackScreen(componentId, properties)
  useNavigationModal(componentId)
}

/** For a screen that is shown in both ways. */
export const useAnyScreen = (componentId: string, properties?: Properties) => {
  // Always the same one for a mounted screen.
  const useScreen = useIsModal() ? useModalScreen : useMainScreen
  useScreen(componentId, properties)
}

/** For each overlay that a person opens. */
export const useOverlayScreen = (componentId: string, properties?: Properties) => {
  useTrackScreen(componentId, properties)
  useNavigationOverlay(componentId)
}
