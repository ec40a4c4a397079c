import { Sizes } from '@zelto/theme/sizes'
import { Theme } from '@zelto/theme/theme'
import { StyleSheet, View } from 'react-native'
import { chatAvatarStyle } from '../../../components/chat/ChatbotAvatar'
import AuthAvatar from '../../../components/pictures/AuthAvatar'

const styles = StyleSheet.create({
  empty: {
    width: Sizes.CHAT_AVATAR_SIZE,
    height: Sizes.CHAT_AVATAR_SIZE,
    borderRadius: Sizes.CHAT_AVATAR_RADIUS,
    borderWidth: 1,
    borderColor: Theme.chatBubbleBorderColor,
    backgroundColor: Theme.chatBubbleBgColorCoach,
  },
})

interface Props {
  photoURL: string | null
  name: string
}

/** The photo of the coach beside a message, or an empty circle. Screen readers say the coach's name. */
export const CoachAvatar = ({ photoURL, name }: Props) => (
  <View style={chatAvatarStyle.place}>
    {photoURL ? (
      <AuthAvatar
        source={photoURL}
        initials={name}
        size={Sizes.CHAT_AVATAR_SIZE}
        bordered={false}
        // Nearly every row has an avatar, so there would be many spinners.
        showActivityIndicator={false}
      />
    ) : (
      <View accessible accessibilityRole="image" accessibilityLabel={name} style={styles.empty} />
    )}
  </View>
)
