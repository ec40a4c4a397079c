/*
 * Shows a translated text as an underlined, pressable item of a bulleted list.
 */
import { textPress } from '@zelto/platform/textPress'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { Text, type TextStyle } from 'react-native'
import { SimpleBulletedListItem } from '../content/List'
import { useMessageText } from '../text/useMessageText'

interface Props {
  text: ZeltoIntlMessage
  /**
   * Applied first, so the underline and the shrinking, which lets long texts wrap beside the
   * bullet, win over it.
   */
  style: TextStyle
  onPress: () => void
}

/** One of the links that a `Callout` lists below its description. */
export const CalloutLink = ({ text, style, onPress }: Props) => (
  <SimpleBulletedListItem>
    <Text {...textPress(onPress)} style={[style, { flexShrink: 1, textDecorationLine: 'underline' }]}>
      {useMessageText(text)}
    </Text>
  </SimpleBulletedListItem>
)
