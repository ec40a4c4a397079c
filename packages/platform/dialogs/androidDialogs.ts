import { showUntilAnswered } from './showUntilAnswered'
import type { ShowAlert } from './types'

type Dialog = Parameters<ShowAlert>

/** Dialogs that the person hasn't answered yet. The first one is on the screen. */
const queue: Dialog[] = []

/**
 * Shows a dialog on Android as soon as all earlier ones have been answered. React Native's `Alert` alone would close
 * the one on the screen for it, and nobody could answer that one any more.
 */
export const alertOnAndroid: ShowAlert = (...dialog) => {
  queue.push(dialog)
  if (queue.length === 1) showFirstInQueue()
}

const showFirstInQueue = () => {
  const [dialog] = queue
  if (!dialog) return
  showUntilAnswered(dialog, callback => {
    queue.shift()
    showFirstInQueue()
    callback?.()
  })
}
