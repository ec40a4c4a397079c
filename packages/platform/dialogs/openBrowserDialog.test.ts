/** @jest-environment jsdom */
import { openBrowserDialog } from './openBrowserDialog'

jest.mock('../backButton', () => ({ onHardwareBack: () => () => {} }))

// jsdom doesn't have these.
Object.assign(HTMLDialogElement.prototype, { showModal: () => {}, close: () => {} })

test('only a press that begins and ends on the backdrop closes the dialog', () => {
  const onDismiss = jest.fn()
  const field = document.createElement('input')
  openBrowserDialog({ title: 'Day', field, buttons: [{ text: 'OK' }], cancelable: true, onDismiss })
  const dialog = document.querySelector('dialog')!
  /** Browsers send the click to the element around both ends of the press. */
  const press = (start: HTMLElement, clicked: HTMLElement) => {
    start.dispatchEvent(new MouseEvent('mousedown', { bubbles: true }))
    clicked.click()
  }
  press(field, field)
  press(field, dialog)
  expect(onDismiss).not.toHaveBeenCalled()
  press(dialog, dialog)
  expect(onDismiss).toHaveBeenCalledTimes(1)
  expect(dialog.isConnected).toBe(false)
})
