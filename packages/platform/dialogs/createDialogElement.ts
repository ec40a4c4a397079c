import { addDialogStyle } from './browserDialogStyle'
import type { DialogButton } from './types'

export interface DialogContents {
  /** May be empty. */
  title: string
  message?: string
  /** Stands between the message and the buttons. */
  field?: HTMLInputElement
  /** If there is a field, the last button confirms its value. Enter in the field presses that button. */
  buttons: DialogButton[]
}

let lastId = 0
const nextId = () => `system-dialog-${++lastId}`

const createText = (tag: 'h2' | 'p', text: string) =>
  Object.assign(document.createElement(tag), { id: nextId(), textContent: text })

const createButtons = (buttons: DialogButton[], onPress: (button: DialogButton) => void) => {
  const row = Object.assign(document.createElement('div'), { id: nextId(), className: 'buttons' })
  if (buttons.length > 2) row.classList.add('stacked')
  for (const button of buttons) {
    const element = document.createElement('button')
    element.textContent = button.text
    element.className = button.style ?? 'default'
    element.onclick = () => onPress(button)
    row.append(element)
  }
  return row
}

/**
 * Creates a `<dialog>` that looks like an alert of a phone, with names for screen readers. The caller adds it to the
 * page.
 */
export const createDialogElement = (
  { title, message, field, buttons }: DialogContents,
  onPress: (button: DialogButton) => void,
) => {
  addDialogStyle()
  const dialog = document.createElement('dialog')
  dialog.className = 'system-dialog'
  if (!field) dialog.setAttribute('role', 'alertdialog')

  const heading = title ? createText('h2', title) : undefined
  const body = message ? createText('p', message) : undefined
  const buttonRow = createButtons(buttons, onPress)

  // Without a title, screen readers call the dialog by its buttons, and the field by the message.
  dialog.setAttribute('aria-labelledby', (heading ?? buttonRow).id)
  field?.setAttribute('aria-labelledby', (heading ?? body ?? buttonRow).id)
  if (body) dialog.setAttribute('aria-describedby', body.id)

  // Covers the whole dialog, so that only a press on the backdrop begins on the `<dialog>` itself.
  const contents = Object.assign(document.createElement('div'), { className: 'contents' })
  contents.append(...[heading, body, field, buttonRow].filter(part => part !== undefined))
  dialog.append(contents)
  return dialog
}
