import type { FileWindow } from './types'

type BrowserWindow = typeof globalThis & Window

const FULL_SIZE = 'position: fixed; inset: 0; width: 100%; height: 100%; border: 0'

/**
 * Creates an element that shows a file in the given window. The window itself creates the file's URL, which therefore
 * stays valid until that window closes, even if the app's page closes before.
 */
const createFileElement = async ({ document, URL }: BrowserWindow, file: Blob) => {
  if (file.type.startsWith('image/')) {
    const image = document.createElement('img')
    return Object.assign(image, { src: URL.createObjectURL(file), alt: document.title })
  }

  const frame = document.createElement('iframe')
  Object.assign(frame, { title: document.title, style: FULL_SIZE })
  // Not `===`: the type of a downloaded page may end with its encoding, "text/html;charset=utf-8".
  if (file.type.startsWith('text/html')) {
    // An empty `sandbox` turns off the scripts of the page. They could reach the page that has opened the window.
    frame.setAttribute('sandbox', '')
    frame.srcdoc = await file.text()
  } else {
    frame.src = URL.createObjectURL(file)
  }
  return frame
}

/**
 * Opens an empty window for a file that still has to be loaded. To be called right when a button is pressed, because
 * browsers block windows that open later. Returns undefined if the browser blocks this one, too.
 */
export const openFileWindow = (title: string): FileWindow | undefined => {
  const openedWindow = window.open('', '_blank') as BrowserWindow | null
  if (!openedWindow) return undefined
  openedWindow.document.title = title

  const show = async (file: Blob) => {
    const isClosedByPerson = openedWindow.closed
    if (isClosedByPerson) return
    openedWindow.document.body.append(await createFileElement(openedWindow, file))
  }
  return {
    show: file => void show(file),
    close: () => openedWindow.close(),
  }
}
