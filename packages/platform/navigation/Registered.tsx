import { createElement, type ReactNode, useEffect } from 'react'
import { asScreen, fetchScreen, isRegistered, screens, wrapperOf } from './registry'
import type { Props, Screen } from './types'

/** The component registered under the name, once its code is there; undefined until then. */
export const useScreen = (name: string): Screen | 'failed' | undefined => {
  const screen = screens.use()[name]
  useEffect(() => {
    void fetchScreen(name)
  }, [name])
  return screen
}

/** Draws a registered component among its wrapper's providers. A name that nobody registered draws nothing. */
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
  const props = { ...passProps, componentId }
  const wrap = wrapperOf(name)
  const content = createElement(component, props)
  return wrap ? createElement(wrap, props, content) : content
}
