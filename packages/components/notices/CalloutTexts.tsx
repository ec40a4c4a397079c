import { useAnnounced } from '@zelto/platform/announcements'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type ReactNode } from 'react'
import { type AccessibilityProps, type StyleProp, Text, type TextStyle, View } from 'react-native'
import { useTheme } from '../styled'
import { plainText } from '../text/plainText'
import { useMessageText } from '../text/useMessageText'
import { CalloutLink } from './CalloutLink'
import { type CalloutIntent, getCalloutTextStyle } from './calloutLook'

/** The properties of a `Callout` that are about its texts. */
export interface CalloutTextsProps {
  title?: ZeltoIntlMessage
  /** Gives the title the colour of another intent. */
  titleIntent?: CalloutIntent
  /** The values for the placeholders in the title. */
  titleVariables?: Record<string, unknown>
  description?: ZeltoIntlMessage
  descriptionStyle?: StyleProp<TextStyle>
  /** Announced by screen readers in place of a description that keeps changing, such as "3 minutes ago". */
  announcement?: string
  /** Shown after the description. */
  descriptionNode?: ReactNode
  /** Links below the description. The `anchorId` tells `onDescriptionLinkClicked` which one was pressed. */
  descriptionLinks?: { text: ZeltoIntlMessage; anchorId: string }[]
  onDescriptionLinkClicked?: (anchorId: string) => void
}

/** The title, description and links of a `Callout`. Screen readers announce them if the intent is "danger". */
export const CalloutTexts = ({
  intent,
  title,
  titleIntent = intent,
  titleVariables,
  description,
  descriptionStyle,
  announcement,
  descriptionNode,
  descriptionLinks = [],
  onDescriptionLinkClicked,
}: CalloutTextsProps & { intent: CalloutIntent }) => {
  const theme = useTheme()
  const titleText = useMessageText(title, titleVariables)
  const descriptionText = useMessageText(description)
  const descriptionLook = getCalloutTextStyle(theme, intent, 'Description')

  const isAnnounced = intent === 'danger'
  const announcedText = [titleText, announcement ?? descriptionText].map(plainText).join('\n').trim()
  const announcementProps: AccessibilityProps = useAnnounced(isAnnounced ? announcedText : undefined)
  return (
    <View {...(isAnnounced && announcementProps)}>
      {!!titleText && <Text style={getCalloutTextStyle(theme, titleIntent, 'Title')}>{titleText}</Text>}
      {!!descriptionText && (
        <Text
          // Without "off", a browser announces each change of the description, although there is an `announcement`.
          aria-live={announcement === undefined ? undefined : 'off'}
          style={[descriptionLook, descriptionStyle]}
        >
          {descriptionText}
        </Text>
      )}
      {descriptionNode}
      {descriptionLinks.map(({ text, anchorId }) => (
        <CalloutLink
          key={anchorId}
          text={text}
          style={descriptionLook}
          onPress={() => onDescriptionLinkClicked?.(anchorId)}
        />
      ))}
    </View>
  )
}
