import { backHandlers } from '../backButton'
import { afterGoingBack } from './model/goingBack'
import type { ShellState } from './model/items'
import { shellState, updateShell } from './shellState'

// The back button of Android and of browsers. Handlers that the app has added (`onHardwareBack`) come before the shell.

/** Goes back one step. Returns false if there is none: the system then leaves the app. */
export const goBack = () => {
  const newestFirst = [...backHandlers.get()].reverse()
  if (newestFirst.some(handler => handler())) return true

  const state = shellState.get()
  const next = afterGoingBack(state)
  if (next === state) return false
  updateShell(next)
  return true
}

const countSteps = (state: ShellState): number => {
  const next = afterGoingBack(state)
  return next === state ? 0 : 1 + countSteps(next)
}

/**
 * How many times the back button can be pressed before it leaves the app, as far as is known. All handlers together count as one press,
 * since only one of them handles it. What remains is counted again afterwards.
 */
export const countStepsBack = () => countSteps(shellState.get()) + (backHandlers.get().length ? 1 : 0)

/** Calls the listener whenever `countStepsBack` may have changed. Returns a function that unsubscribes it. */
export const onStepsBackChange = (listener: () => void) => {
  const unsubscribes = [shellState.subscribe(listener), backHandlers.subscribe(listener)]
  return () => unsubscribes.forEach(unsubscribe => unsubscribe())
}
