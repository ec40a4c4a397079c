import { onHardwareBack } from '../backButton'
import { swallowEscapeKeyUp } from '../escapeKey/swallowEscapeKeyUp'
import { createDialogElement, type DialogContents } from './createDialogElement'
import type { DialogButton, DialogOptions } from './types'

/**
 * Opens a modal dialog in a web page. A press on a button closes it, and then calls the button's `onPress`. But while
 * `field` has an invalid value, only the button with the style "cancel" does so; the others show what is wrong with the
 * value.
 *
 * Returns a function that closes the dialog without calling anything.
 */
export const openBrowserDialog = ({
  cancelable,
  onDismiss,
  ...contents
}: DialogContents & DialogOptions): (() => void) => {
  const { field, buttons } = contents

  const close = (callback?: () => void) => {
    removeBackHandler()
    dialog.close()
    dialog.remove()
    callback?.()
  }
  const press = ({ style, onPress }: DialogButton) => {
    const mayClose = style === 'cancel' || !field || field.reportValidity()
    if (mayClose) close(onPress)
  }
  const cancel = () => {
    if (cancelable) close(onDismiss)
  }

  const dialog = createDialogElement(contents, press)
  const removeBackHandler = onHardwareBack(() => {
    cancel()
    return true
  })

  // The target of a click on the backdrop is the `<dialog>` itself. The same goes for a press that begins inside and ends
  // on the backdrop, as when somebody selects the text of the field, but that one mustn't close the dialog.
  let hasPressBegunOnBackdrop = false
  dialog.onmousedown = ({ target }) => {
    hasPressBegunOnBackdrop = target === dialog
  }
  dialog.onclick = ({ target }) => {
    if (hasPressBegunOnBackdrop && target === dialog) cancel()
  }

  // The Escape key fires "cancel", after which the browser would close the dialog by itself.
  dialog.oncancel = event => {
    event.preventDefault()
    swallowEscapeKeyUp()
    cancel()
  }
  // For a second Escape in a row, browsers close the dialog in spite of `preventDefault`. It has to stay, so it opens
  // again.
  dialog.onclose = () => {
    if (!dialog.isConnected) return
    swallowEscapeKeyUp()
    dialog.showModal()
  }

  field?.addEventListener('keydown', event => {
    if (event.key !== 'Enter') return
    // Closing the dialog returns the focus to the page, where the same key press would otherwise press the focused
    // button.
    event.preventDefault()
    const confirmButton = buttons.at(-1)!
    if (!event.repeat) press(confirmButton)
  })

  document.body.append(dialog)
  dialog.showModal()
  return () => close()
}
