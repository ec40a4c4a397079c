import { createElement, type ReactNode, useEffect } from 'react'
import { asScreen, fetchScreen, isRegistered, screens } from './registry'
import type { Props, Screen } from './types'

/** Loads the component with this name. Returns undefined until it is loaded, or 'failed'. */
export const useScreen = (name: string): Screen | 'failed' | undefined => {
  const screen = screens.use()[name]
  useEffect(() => {
    void fetchScreen(name)
  }, [name])
  return screen
}

/** Renders a registered component, or nothing if the name is not registered. */
export const Registered = ({
  name,
  componentId,
  passProps,
  fallback = null,
}: {
  name: string
  componentId: string
  passProps?: Props
  /** Rendered while the component isn't loaded. */
  fallback?: ReactNode
}) => {
  const component = asScreen(useScreen(name))
  if (!isRegistered(name)) return null
  if (!component) return fallback
  return createElement(component, { ...passProps, componentId })
}
