import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { StyleSheet, View } from 'react-native'

/** Stands beside what the assistant or the bot says. `hasTimeBelow` is false in a chat without a line for the time below a bubble. */
export const ChatbotAvatar = ({ hasTimeBelow = true }: { hasTimeBelow?: boolean }) => (
  <View style={[chatAvatarStyle.place, !hasTimeBelow && styles.withoutTime]}>
    <FontIcon name="icon-logomark" size={Sizes.CHAT_AVATAR_SIZE} color={Colors.oxygenBlue700} />
  </View>
)

const styles = StyleSheet.create({ withoutTime: { marginBottom: 0 } })

export const chatAvatarStyle = StyleSheet.create({
  // Beside the bubble, and so above the line with the time.
  place: { marginBottom: Sizes.CHAT_MSG_DATE_HEIGHT, marginRight: Space[3] },
})
