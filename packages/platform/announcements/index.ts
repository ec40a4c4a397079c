import { type RefObject, useEffect } from 'react'
import { AccessibilityInfo, type TextProps, type View, type ViewProps } from 'react-native'

/** Has screen readers announce a text when it appears or changes. Returns the props for the component that shows it. */
export const useAnnounced = (text: string | null | undefined): TextProps => {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
  }, [text])
  return { accessibilityRole: 'alert' }
}

/** Has screen readers announce a whole page when it opens: `text`, if it is given. Returns the props for the view of the page. */
export const useAnnouncedPage = (_page: RefObject<View | null>, text?: string): ViewProps => {
  useAnnounced(text)
  return { role: 'alert' }
}
