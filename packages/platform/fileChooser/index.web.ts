import type { FileChooserOptions } from './types'

/** Opens the browser's file chooser. Resolves to the chosen file, or to undefined if the person cancels. */
export const chooseFile = ({ accept, capture, id = '' }: FileChooserOptions) =>
  new Promise<File | undefined>(resolve => {
    const field = document.createElement('input')
    Object.assign(field, { type: 'file', accept, id, hidden: true })
    if (capture) field.setAttribute('capture', capture)
    const finish = () => {
      field.remove()
      resolve(field.files?.[0])
    }
    field.onchange = finish
    field.oncancel = finish
    // Safari reports no choice for a field that isn't in the page.
    document.body.append(field)
    field.click()
  })
