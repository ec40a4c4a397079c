import type { ShellEvents } from './types'

type Listener = (event: never) => void
const listeners = new Map<keyof ShellEvents, Set<Listener>>()

/**
 * Calls the listener on each event of this kind, for one component or, without `componentId`, for all. Returns a
 * function that unsubscribes it.
 */
export const onShellEvent = <K extends keyof ShellEvents>(
  kind: K,
  listener: (event: ShellEvents[K]) => void,
  componentId?: string,
) => {
  const filteredListener = (event: ShellEvents[K]) => {
    if (componentId === undefined || event.componentId === componentId) listener(event)
  }
  const listenersOfKind = listeners.get(kind) ?? new Set()
  listeners.set(kind, listenersOfKind.add(filteredListener))
  return () => {
    listenersOfKind.delete(filteredListener)
  }
}

/** Calls all listeners for this event. An error in one of them affects neither the caller nor the other listeners. */
export const emit = <K extends keyof ShellEvents>(kind: K, event: ShellEvents[K]) => {
  for (const listener of listeners.get(kind) ?? []) {
    try {
      listener(event as never)
    } catch (error) {
      // Thrown later, it is still reported as an uncaught error.
      setTimeout(() => {
        throw error
      })
    }
  }
}
