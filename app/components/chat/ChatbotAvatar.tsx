import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { StyleSheet, View } from 'react-native'

interface Props {
  /** False in a chat that has no line with the time below a bubble. */
  hasTimeBelow?: boolean
}

/** Stands beside what the assistant or the bot says. */
export const ChatbotAvatar = ({ hasTimeBelow = true }: Props) => (
  <View style={[chatAvatarStyle.place, !hasTimeBelow && chatAvatarStyle.withoutTime]}>
    <FontIcon name="icon-logomark" size={Sizes.CHAT_AVATAR_SIZE} color={Colors.oxygenBlue700} />
  </View>
)

export const chatAvatarStyle = StyleSheet.create({
  // Beside the bubble, and so above the line with the time.
  place: { marginBottom: Sizes.CHAT_MSG_DATE_HEIGHT, marginRight: Space[3] },
  withoutTime: { marginBottom: 0 },
})
