import { platformName } from '@zelto/platform/name'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { useEffect } from 'react'
import { AccessibilityInfo } from 'react-native'
import { useTheme } from '../styled'
import { TessorBody } from '../text/tessorText'
import { useMessageText } from '../text/useMessageText'

/** The error under a field. A screen reader says it when it comes. */
export const FieldError = ({ message }: { message: ZeltoIntlMessage | undefined }) => {
  const { errorTextTopMargin } = useTheme()
  const text = useMessageText(message)
  useEffect(() => {
    // In a browser the role alone does it.
    if (text && platformName !== 'web')
      AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
  }, [text])
  if (!text) return null
  return (
    <TessorBody
      accessibilityRole="alert"
      color="danger"
      size="xsmall"
      weight="light"
      style={{ marginTop: errorTextTopMargin }}
    >
      {text}
    </TessorBody>
  )
}
