import { type RefObject, useEffect } from 'react'
import { type TextProps, type View, type ViewProps } from 'react-native'

/** Has screen readers announce a text when it appears or changes. In browsers the role "alert" is enough for that. */
export const useAnnounced = (_text: string | null | undefined): TextProps => ({ accessibilityRole: 'alert' })

/** Returns a function that removes the alert. */
const addHiddenAlert = (text: string) => {
  const alert = document.createElement('div')
  alert.role = 'alert'
  alert.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden'
  document.body.append(alert)
  // In a closed shadow root, a search of the page finds only the visible text.
  alert.attachShadow({ mode: 'closed' }).textContent = text
  return () => alert.remove()
}

/**
 * Has screen readers announce a whole page when it opens, or when `text` changes. Returns the props for the view of the page. With the
 * role "alert" on that, they would read each of its parts by itself, in any order.
 */
export const useAnnouncedPage = (page: RefObject<View | null>, text?: string): ViewProps => {
  useEffect(() => addHiddenAlert((page.current as unknown as HTMLElement).innerText), [page, text])
  return {}
}
