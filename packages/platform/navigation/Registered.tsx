import { createElement, type ReactNode, useEffect } from 'react'
import { asScreen, fetchScreen, isRegistered, screens } from './registry'
import type { Props, Screen } from './types'

/** The component registered under the name, once its code is there; undefined until then. */
export const useScreen = (name: string): Screen | 'failed' | undefined => {
  const screen = screens.use()[name]
  useEffect(() => {
    void fetchScreen(name)
  }, [name])
  return screen
}

/** Draws a registered component. A name that nobody registered draws nothing. */
export const Registered = ({
  name,
  componentId,
  passProps,
  otherwise = null,
}: {
  name: string
  componentId: string
  passProps?: Props
  /** Drawn while the component isn't there. */
  otherwise?: ReactNode
}) => {
  const component = asScreen(useScreen(name))
  if (!isRegistered(name)) return null
  if (!component) return otherwise
  return createElement(component, { ...passProps, componentId })
}
