// Hooks that log each view of a screen, and tell the router which screens are visible. Each screen calls one of the four at
// the end: `useMainScreen`, `useModalScreen`, `useAnyScreen` or `useOverlayScreen`. The others are for screens that need only
// a part of that.

import { addBreadcrumb } from '@zelto/platform/crashReporter'
import { useAppeared, useIsModal } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { logViewedEvent } from '../analytics/events'
import { addMountedModal, addMountedOverlay, topmostMountedModal } from './openWindows'
import { NavigationRouter } from './router'

/** Additional properties of the analytics event. */
type EventProperties = Record<string, unknown>

export const VIEWED_EVENT_NAME = 'viewed'

/** Logs a view of a screen for analytics, and for the crash reporter. */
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

/** Makes this overlay the router's current one while it is mounted. */
export const useNavigationOverlay = (overlayId: string) =>
  useEffect(() => {
    const removeOverlay = addMountedOverlay()
    NavigationRouter.updateCurrentOverlay(overlayId)
    return () => {
      removeOverlay()
      NavigationRouter.updateCurrentOverlay()
    }
  }, [overlayId])

/** For screens of a tab, and of other stacks of the root. */
export const useMainScreen = (componentId: string, properties?: EventProperties) => {
  useTrackScreen(componentId, properties)
  useNavigationTab(componentId)
}

/** For modals. */
export const useModalScreen = (componentId: string, properties?: EventProperties) => {
  useTrackScreen(componentId, properties)
  useNavigationModal(componentId)
}

/** For screens that open in the root in some cases, and as a modal in others. */
export const useAnyScreen = (componentId: string, properties?: EventProperties) => {
  // The choice between two hooks is safe here: a mounted screen never changes from one place to the other.
  const useScreen = useIsModal() ? useModalScreen : useMainScreen
  useScreen(componentId, properties)
}

/** For overlays that a person opens. Banners appear by themselves, and don't count as open windows. */
export const useOverlayScreen = (componentId: string, properties?: EventProperties) => {
  useTrackScreen(componentId, properties)
  useNavigationOverlay(componentId)
}
