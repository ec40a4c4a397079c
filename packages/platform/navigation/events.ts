import { useEffect, useRef } from 'react'
import type { ShellEvents } from './types'

type Listener = (event: never) => void
const listeners = new Map<keyof ShellEvents, Set<Listener>>()

/** Calls the listener at each such event, for one component or for all; the answer ends that. */
export const onShellEvent = <K extends keyof ShellEvents>(
  kind: K,
  listener: (event: ShellEvents[K]) => void,
  componentId?: string,
) => {
  const heard = (event: ShellEvents[K]) => {
    if (componentId === undefined || event.componentId === componentId) listener(event)
  }
  const kin = listeners.get(kind) ?? new Set()
  listeners.set(kind, kin.add(heard))
  return () => {
    kin.delete(heard)
  }
}

/** The components in view, by id, with their names. */
const inSight = new Map<string, string>()

export const emit = <K extends keyof ShellEvents>(kind: K, event: ShellEvents[K]) => {
  const { componentId, componentName } = event as ShellEvents['appeared']
  if (kind === 'appeared') inSight.set(componentId, componentName)
  if (kind === 'disappeared') inSight.delete(componentId)
  for (const listener of listeners.get(kind) ?? []) listener(event as never)
}

/**
 * Calls back each time the component with this id comes into view. What is drawn only later, once stored data has
 * been read for instance, is called back as soon as it stands if the component is in view by then.
 */
export const useAppeared = (componentId: string, listener: (componentName: string) => void) => {
  const latest = useRef(listener)
  useEffect(() => {
    latest.current = listener
  })
  useEffect(() => {
    const name = inSight.get(componentId)
    if (name !== undefined) latest.current(name)
    return onShellEvent('appeared', ({ componentName }) => latest.current(componentName), componentId)
  }, [componentId])
}
