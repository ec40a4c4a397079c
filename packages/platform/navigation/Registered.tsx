import { createElement, type ReactNode, useEffect } from 'react'
import { loadComponent } from './loadComponent'
import { isRegistered, loadedComponents } from './registry'
import type { Props } from './types'

/** Returns the component that is registered under this name, and loads its code if needed. Undefined until it is loaded. */
export const useRegistered = (name: string) => {
  const component = loadedComponents.use()[name]
  useEffect(() => void loadComponent(name), [name])
  return component
}

/** Renders the component that is registered under this name, or nothing if there is none. */
export const Registered = ({
  name,
  componentId,
  passProps,
  fallback = null,
}: {
  name: string
  componentId: string
  passProps?: Props
  /** Rendered as long as the component's code isn't loaded. */
  fallback?: ReactNode
}) => {
  const component = useRegistered(name)
  if (component) return createElement(component, { ...passProps, componentId })
  return isRegistered(name) ? fallback : null
}
