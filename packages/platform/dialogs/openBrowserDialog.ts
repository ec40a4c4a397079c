import { onHardwareBack } from '../backButton'
import { keepEscape } from '../escapeKey/keepEscape'
import type { DialogButton, DialogOptions } from './types'

const STYLE = `
.system-dialog { border: 0; border-radius: 14px; padding: 0; width: min(300px, calc(100vw - 48px)); max-height: 80vh;
  font: 16px/1.4 "Source Sans Pro", -apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, sans-serif;
  color: #1c1c1e; background: #fff; text-align: center; box-shadow: 0 12px 40px #0004; overflow: hidden auto }
.system-dialog::backdrop { background: #0006 }
.system-dialog h2 { font-size: 17px; margin: 20px 16px 4px; overflow-wrap: anywhere }
.system-dialog p { font-size: 14px; margin: 0 16px 4px; white-space: pre-line; overflow-wrap: anywhere }
.system-dialog p:first-child { margin-top: 20px }
.system-dialog input { box-sizing: border-box; width: calc(100% - 32px); min-height: 48px; margin-top: 12px;
  padding: 8px 12px; border: 1px solid #8e8e93; border-radius: 8px; background: #fff; font: inherit; color: inherit }
.system-dialog div { display: flex; flex-flow: row wrap; gap: 1px; background: #d1d1d6 }
.system-dialog div.many { flex-direction: column }
.system-dialog * + div { margin-top: 16px; border-top: 1px solid #d1d1d6 }
.system-dialog button { flex: 1 0 auto; width: max-content; min-width: 40%; max-width: 100%; min-height: 48px;
  padding: 8px 16px; border: 0; background: #fff; font: inherit; color: #0062cc; cursor: pointer }
.system-dialog .many button { width: auto }
.system-dialog button:focus-visible { outline: 2px solid #0062cc; outline-offset: -4px; border-radius: 8px }
.system-dialog input:focus-visible { outline: 2px solid #0062cc; outline-offset: -1px }
.system-dialog .cancel { font-weight: 600 }
.system-dialog .destructive { color: #c4261d }
`
const addStyle = () => {
  if (document.getElementById('system-dialog-style')) return
  document.head.append(
    Object.assign(document.createElement('style'), { id: 'system-dialog-style', textContent: STYLE }),
  )
}

let nextId = 0

const textBlock = (tag: 'h2' | 'p' | 'div', text: string) =>
  Object.assign(document.createElement(tag), { textContent: text, id: `system-dialog-${++nextId}` })

interface Dialog extends DialogOptions {
  title: string
  message?: string
  /** Only "cancel" closes the dialog while its value is invalid. Enter presses the last button. */
  field?: HTMLInputElement
  buttons: DialogButton[]
}

/** Gives the function that closes it. */
export const openBrowserDialog = ({ title, message, field, buttons, cancelable, onDismiss }: Dialog) => {
  addStyle()
  const dialog = document.createElement('dialog')
  dialog.className = 'system-dialog'
  if (!field) dialog.setAttribute('role', 'alertdialog')

  // Without a title the options are its name.
  const row = textBlock('div', '')
  const heading = title ? textBlock('h2', title) : undefined
  if (heading) dialog.append(heading)
  for (const named of [dialog, field]) named?.setAttribute('aria-labelledby', (heading ?? row).id)
  if (message) {
    const body = textBlock('p', message)
    dialog.append(body)
    dialog.setAttribute('aria-describedby', body.id)
  }
  if (field) dialog.append(field)

  const cancel = () => {
    if (cancelable) close(onDismiss)
    return true
  }
  const removeHandler = onHardwareBack(cancel)
  const close = (callback?: () => void) => {
    removeHandler()
    dialog.close()
    dialog.remove()
    callback?.()
  }
  if (buttons.length > 2) row.className = 'many'
  for (const { text, style, onPress } of buttons) {
    const button = document.createElement('button')
    button.textContent = text
    button.className = style ?? 'default'
    button.onclick = () => {
      if (style === 'cancel' || !field || field.reportValidity()) close(onPress)
    }
    row.append(button)
  }
  dialog.append(row)
  field?.addEventListener('keydown', event => {
    if (event.key !== 'Enter') return
    // Otherwise the key would also press what has the focus next.
    event.preventDefault()
    if (!event.repeat) row.querySelector<HTMLElement>(':last-child')?.click()
  })

  // The Escape key fires "cancel". A click outside the box has the dialog itself as its target.
  dialog.oncancel = event => {
    event.preventDefault()
    keepEscape()
    cancel()
  }
  dialog.onclick = event => {
    if (event.target === dialog) cancel()
  }
  // Browsers close the dialog on the second Escape in a row, even if "cancel" is prevented: then it is opened again.
  dialog.onclose = () => {
    if (!dialog.isConnected) return
    keepEscape()
    dialog.showModal()
  }
  document.body.append(dialog)
  dialog.showModal()
  return close
}
