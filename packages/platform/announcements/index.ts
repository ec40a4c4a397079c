import { useEffect } from 'react'
import { AccessibilityInfo, type TextProps } from 'react-native'

/** Has screen readers announce a text when it appears or changes. Returns the props for the component that shows it. */
export const useAnnounced = (text: string | null | undefined): TextProps => {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
  }, [text])
  return { accessibilityRole: 'alert' }
}
