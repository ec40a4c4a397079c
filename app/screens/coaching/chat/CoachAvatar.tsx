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

/** Stands beside what a coach has written. Screen readers say the name. */
export const CoachAvatar = ({ photoURL, name }: Props) => (
  <View style={chatAvatarStyle.place}>
    {photoURL ? (
      <AuthAvatar
        source={photoURL}
        initials={name}
        size={Sizes.CHAT_AVATAR_SIZE}
        bordered={false}
        // There is one in nearly every row.
        showActivityIndicator={false}
      />
    ) : (
      <View accessible accessibilityRole="image" accessibilityLabel={name} style={styles.empty} />
    )}
  </View>
)
