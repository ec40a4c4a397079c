import { addBreadcrumb } from '@zelto/platform/crashReporter'
import { useAppeared, useIsModal } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { logViewedEvent } from '../analytics/events'
import { NavigationRouter } from './router'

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

/** Tells the router that this modal is on show, as long as it is mounted and no other one lies above it. */
export const useNavigationModal = (modalId: string, isRegistered = true) =>
  useEffect(() => {
    if (!isRegistered) return undefined
    modals.push(modalId)
    NavigationRouter.updateCurrentModal(modalId)
    return () => {
      modals.splice(modals.lastIndexOf(modalId), 1)
      NavigationRouter.updateCurrentModal(modals.at(-1))
    }
  }, [modalId, isRegistered])

export const useNavigationOverlay = (overlayId: string) =>
  useEffect(() => {
    NavigationRouter.updateCurrentOverlay(overlayId)
    return () => NavigationRouter.updateCurrentOverlay()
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
