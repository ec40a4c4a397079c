import { useAnnounced } from '@zelto/platform/announcements'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { messages } from '@zelto/translations/messages'
import { Text } from 'react-native'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'

interface Props {
  /** The field refers to this text by its id. */
  nativeID: string
  count: number
  maximum: number
}

/** Shows how many characters a field has, and how many it can have. Screen readers announce when the field is full. */
export const CharacterCount = ({ nativeID, count, maximum }: Props) => {
  const theme = useTheme()
  const text = useMessageText({ message: messages.characterCount, values: { count, maximum } })
  const isFull = count >= maximum
  const announcedProps = useAnnounced(isFull ? text : undefined)
  return (
    <Text
      {...(isFull && announcedProps)}
      nativeID={nativeID}
      style={{
        ...getFontFamilyAndWeight('Standard', '100'),
        marginTop: 8,
        fontSize: theme.characterCountFontSize,
        color: isFull ? theme.characterCountWarningTextColor : theme.characterCountTextColor,
      }}
    >
      {text}
    </Text>
  )
}
