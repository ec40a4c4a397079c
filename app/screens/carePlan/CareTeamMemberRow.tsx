/*
 * Lays out one member of the care team: a label and a name, a photo beside them if there is one,
 * and below them a callout if the caller gives an explanation. A missing member and a member with
 * an empty name look the same, as both get the message that nobody is assigned.
 */
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import AuthAvatar from '../../components/pictures/AuthAvatar'
import FormLabel from '../../components/text/FormLabel'
import { type UserCareTeam } from '../../store/slices/userCareTeam'
import { CarePlanCallout } from './CarePlanCallout'

const styles = StyleSheet.create({
  row: { gap: Space[4] },
  person: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Space[4] },
  texts: { flexShrink: 1 },
})

interface Props {
  label: MessageDescriptor
  member: UserCareTeam['permanentClinician']
  explanation?: MessageDescriptor
}

/** The name and the photo of a member of the care team. */
export const CareTeamMemberRow = ({ label, member, explanation }: Props) => (
  <View style={styles.row}>
    <View style={styles.person}>
      <View style={styles.texts}>
        <FormLabel message={label} />
        <AppText message={member?.fullname ? undefined : messages.careTeamMemberNotAssigned}>
          {member?.fullname}
        </AppText>
      </View>
      {!!member?.photoUrl && (
        // Screen readers skip the photo, because they read the name beside it.
        <View aria-hidden>
          <AuthAvatar source={member.photoUrl} size={50} />
        </View>
      )}
    </View>
    {explanation && <CarePlanCallout text={explanation} />}
  </View>
)
