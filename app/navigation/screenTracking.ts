// Hooks that log each view of a screen for analytics, and tell the router which screens are visible. Each screen calls one of
// them:
//
// | screen                                         | hook                    |
// | ---------------------------------------------- | ----------------------- |
// | in a tab, or in another stack of the root      | `useMainScreen`         |
// | modal                                          | `useModalScreen`        |
// | in the root in some cases, a modal in others   | `useMainOrModalScreen`  |
// | overlay that a person opens, so no banner      | `useOverlayScreen`      |
//
// These hooks consist of `useTrackScreen`, which only logs, and one of the `useNavigation…` hooks, which only tell the router.
// A few screens need only one of these parts, and call it directly.

import { addBreadcrumb } from '@zelto/platform/crashReporter'
import { useAppeared, useIsModal } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { logViewedEvent } from '../analytics/events'
import { addMountedModal, addMountedOverlay, topmostMountedModal, topmostMountedOverlay } from './openWindows'
import { NavigationRouter } from './router'

/** Additional properties of the analytics event. */
type EventProperties = Record<string, unknown>

export const VIEWED_EVENT_NAME = 'viewed'

/** Logs one view of a screen for analytics, and for the crash reporter. */
export const trackScreenView = (componentId: string, componentName: string, properties?: EventProperties) => {
  addBreadcrumb({
    message: VIEWED_EVENT_NAME,
    level: 'info',
    type: 'navigation',
    data: { id: componentId, name: componentName, ...properties },
  })
  logViewedEvent(componentName, properties)
}

/** Logs a view each time that the screen becomes visible. */
export const useTrackScreen = (componentId: string, properties?: EventProperties) =>
  useAppeared(componentName => trackScreenView(componentId, componentName, properties))

/** Makes this screen the router's current one each time that it becomes visible. */
export const useNavigationTab = (componentId: string) =>
  useAppeared(() => NavigationRouter.updateCurrentTab(componentId))

/**
 * Makes this modal the router's current one while it is mounted. When it closes, the modal below it takes its place. With
 * `isEnabled: false` the hook does nothing.
 */
export const useNavigationModal = (modalId: string, { isEnabled = true } = {}) =>
  useEffect(() => {
    if (!isEnabled) return undefined
    const removeModal = addMountedModal(modalId)
    NavigationRouter.updateCurrentModal(modalId)
    return () => {
      removeModal()
      NavigationRouter.updateCurrentModal(topmostMountedModal())
    }
  }, [modalId, isEnabled])

/** Makes this overlay the router's current one while it is mounted. When it closes, the overlay below it takes its place. */
export const useNavigationOverlay = (overlayId: string) =>
  useEffect(() => {
    const removeOverlay = addMountedOverlay(overlayId)
    NavigationRouter.updateCurrentOverlay(overlayId)
    return () => {
      removeOverlay()
      NavigationRouter.updateCurrentOverlay(topmostMountedOverlay())
    }
  }, [overlayId])

export const useMainScreen = (componentId: string, properties?: EventProperties) => {
  useTrackScreen(componentId, properties)
  useNavigationTab(componentId)
}

export const useModalScreen = (componentId: string, properties?: EventProperties) => {
  useTrackScreen(componentId, properties)
  useNavigationModal(componentId)
}

export const useMainOrModalScreen = (componentId: string, properties?: EventProperties) => {
  // React needs the same hooks in each render. They are the same here, because a mounted screen never changes its place.
  const useScreen = useIsModal() ? useModalScreen : useMainScreen
  useScreen(componentId, properties)
}

export const useOverlayScreen = (componentId: string, properties?: EventProperties) => {
  useTrackScreen(componentId, properties)
  useNavigationOverlay(componentId)
}
