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

export const emit = <K extends keyof ShellEvents>(kind: K, event: ShellEvents[K]) => {
  for (const listener of listeners.get(kind) ?? []) {
    try {
      listener(event as never)
    } catch (error) {
      // The step is done and the others shall hear of it; the error goes where uncaught ones go.
      setTimeout(() => {
        throw error
      })
    }
  }
}
