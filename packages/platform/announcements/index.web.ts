import { type RefObject, useEffect } from 'react'
import { type TextProps, type View, type ViewProps } from 'react-native'

/** Has screen readers announce a text when it appears or changes. In browsers the role "alert" is enough for that. */
export const useAnnounced = (_text: string | null | undefined): TextProps => ({ accessibilityRole: 'alert' })

/** Longer than a screen reader takes to notice a text. What it has noticed it reads to the end. */
const NOTICED_MS = 10_000

/** Returns a function that removes the alert. After a while it goes by itself, or people would come to it at the end of the page. */
const addHiddenAlert = (text: string) => {
  const alert = document.createElement('div')
  alert.role = 'alert'
  alert.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden'
  document.body.append(alert)
  // In a closed shadow root, a test that searches the page for a text finds only the visible one.
  alert.attachShadow({ mode: 'closed' }).textContent = text
  const timer = setTimeout(() => alert.remove(), NOTICED_MS)
  return () => {
    clearTimeout(timer)
    alert.remove()
  }
}

/**
 * Has screen readers announce a whole page when it opens, or when `text` changes. Returns the props for the view of the page. With the
 * role "alert" on that, they would read each of its parts by itself, in any order.
 */
export const useAnnouncedPage = (page: RefObject<View | null>, text?: string): ViewProps => {
  useEffect(() => addHiddenAlert((page.current as unknown as HTMLElement).innerText), [page, text])
  return {}
}
