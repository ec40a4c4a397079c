import { useEffect } from 'react'
import { AccessibilityInfo, type TextProps } from 'react-native'

/** Makes a screen reader announce the text when it appears or changes. Returns the props for the text component. */
export const useAnnounced = (text: string | null | undefined): TextProps => {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
  }, [text])
  return { accessibilityRole: 'alert' }
}
