import { useEffect } from 'react'
import { AccessibilityInfo, type TextProps } from 'react-native'

/** Has a screen reader say the text when it comes or changes. Gives the properties that its component needs for it. */
export const useAnnounced = (text: string | null | undefined): TextProps => {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
  }, [text])
  return { accessibilityRole: 'alert' }
}
