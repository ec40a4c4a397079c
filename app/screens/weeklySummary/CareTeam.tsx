/*
 * Shows the people who look after the patient, as one section of the weekly summary. `CareTeam`
 * gives each person who is present to a `Member` row with the fitting role, and renders no card at
 * all if both are null.
 */
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { SeparatedList } from '@zelto/theme/SeparatedList'
import { Sizes } from '@zelto/theme/sizes'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import AuthAvatar from '../../components/pictures/AuthAvatar'
import { type CareTeamPerson } from '../../store/weeklySummaryAnswer'
import { SummarySection } from './SummarySection'

/**
 * React Native doesn't shrink the items of a row by default. `flexShrink` lets a long name wrap
 * beside the photo instead of running past the edge.
 */
const styles = StyleSheet.create({
  member: { flexDirection: 'row', alignItems: 'center', gap: Sizes.GUTTER_SIZE },
  texts: { flexShrink: 1 },
  title: { ...FontWeight.medium, fontSize: FontSize[5], color: Colors.calciumBlue700 },
})

interface MemberProps {
  /**
   * The person's role, which stands below the name.
   */
  title: MessageDescriptor
  person: CareTeamPerson
}

/**
 * The `!!` turns an empty `photoUrl` into false. Otherwise `&&` would hand the string itself to
 * the `View`, and React Native accepts text only inside a text component.
 */
const Member = ({ title, person: { fullname, photoUrl } }: MemberProps) => (
  <View style={styles.member}>
    {!!photoUrl && (
      // Screen readers skip the photo, because they read the name beside it.
      <View aria-hidden>
        <AuthAvatar source={photoUrl} size={65} />
      </View>
    )}
    <View style={styles.texts}>
      <AppText bold>{fullname}</AppText>
      <AppText message={title} style={styles.title} />
    </View>
  </View>
)

interface Props {
  /**
   * With null, this person's row is left out and the other one still shows.
   */
  coach: CareTeamPerson | null
  physician: CareTeamPerson | null
}

/** The patient's coach and doctor. Empty if the patient has neither. */
export const CareTeam = ({ coach, physician }: Props) =>
  (coach || physician) && (
    <SummarySection title={messages.myCareTeam}>
      <SeparatedList showLast={false} space={4}>
        {coach && <Member title={messages.roviviCoach} person={coach} />}
        {physician && <Member title={messages.provider} person={physician} />}
      </SeparatedList>
    </SummarySection>
  )
