import { useTheme } from '@zelto/components/styled'
import { Body, Heading3, HelperText } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useLoadableSource } from '@zelto/platform/pictureSource'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { Image, StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  frame: { width: 70, height: 70, borderRadius: 35, borderWidth: 2, overflow: 'hidden' },
  picture: { width: 70, height: 70, margin: -2 },
  texts: { flex: 1, gap: 4 },
  bold: { fontWeight: 'bold' },
  edit: { fontWeight: 'bold', fontSize: 16 },
  days: { textTransform: 'uppercase' },
})

interface Props {
  name?: string
  /** For how many days the person has been in the programme. Without it, there is no such line. */
  days?: string
  /** The address of the picture. Without it, the frame is empty. */
  profilePicture?: string
  /** Sent with the request for the picture. Only pass it if the picture is on the programme's own server. */
  authToken?: string
  onPress: () => void
}

/** The patient's picture and name, at the top of the profile. A press changes the picture. */
export const ProfileHeader = ({ name, days, profilePicture, authToken, onPress }: Props) => {
  const theme = useTheme()
  // The message for a single day contains the number already.
  const oneDay = useMessageText(messages.dayOnZelto)
  const manyDays = `${days} ${useMessageText(messages.patientProfileDays)}`
  const source = useLoadableSource(
    profilePicture
      ? { uri: profilePicture, headers: authToken ? { Authorization: authToken } : undefined }
      : undefined,
  )
  return (
    <PressTarget
      onPress={onPress}
      style={[
        styles.header,
        {
          gap: theme.standardSpacingMedium,
          padding: theme.standardSpacingMedium,
          borderBottomWidth: theme.dividerDefaultThickness,
          borderBottomColor: theme.dividerColor,
        },
      ]}
    >
      <View style={[styles.frame, { borderColor: theme.buttonSecondaryBackgroundColor }]}>
        {source && <Image source={source} style={styles.picture} />}
      </View>
      <View style={styles.texts}>
        <Heading3 style={styles.bold}>{name}</Heading3>
        {!!days && <HelperText style={styles.days}>{days === '1' ? oneDay : manyDays}</HelperText>}
        <Body
          message={messages.patientProfileEditPicture}
          style={[styles.edit, { color: theme.textLinkColor }]}
        />
      </View>
    </PressTarget>
  )
}
