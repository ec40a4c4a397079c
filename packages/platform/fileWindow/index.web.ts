import type { FileWindow } from './types'

const FILL = 'position: fixed; inset: 0; width: 100%; height: 100%; border: 0'

/** What shows a file of this type. Pages lose their scripts, which could reach the page that has opened the window. */
const makeElement = async ({ document, URL }: typeof globalThis & Window, file: Blob) => {
  if (file.type.startsWith('image/'))
    // The address ends with the window that has made it.
    return Object.assign(document.createElement('img'), {
      src: URL.createObjectURL(file),
      alt: document.title,
    })
  const frame = Object.assign(document.createElement('iframe'), { title: document.title, style: FILL })
  if (file.type !== 'text/html') return Object.assign(frame, { src: URL.createObjectURL(file) })
  frame.setAttribute('sandbox', '')
  return Object.assign(frame, { srcdoc: await file.text() })
}

/**
 * Opens an empty window for a file that is still to come: browsers refuse it later than at the press. Gives nothing if
 * they refuse it anyway.
 */
export const openFileWindow = (title: string): FileWindow | undefined => {
  const opened = window.open('', '_blank') as (typeof globalThis & Window) | null
  if (!opened) return undefined
  opened.document.title = title
  return {
    show: file => {
      // The person may have closed it meanwhile.
      if (!opened.closed) void makeElement(opened, file).then(element => opened.document.body.append(element))
    },
    close: () => opened.close(),
  }
}
