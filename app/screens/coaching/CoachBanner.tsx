import { Button } from '@zelto/components/buttons/Button'
import { Collapsible } from '@zelto/components/layout/Collapsible'
import { Avatar } from '@zelto/components/people/Avatar'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { LOW_FOR_CHAT, useIsLowWindow } from '@zelto/theme/useIsLowWindow'
import { messages } from '@zelto/translations/messages'
import { IconPressable } from '@zelto/ui-kit/components/button/IconPressable'
import { StyleSheet, View } from 'react-native'
import { reportImageError } from '../../components/pictures/reportImageError'
import { navigateToCarePlan, navigateToEnrollmentCareTeam } from '../../navigation/screens'
import { useSelector } from '../../store/hooks'
import { isOnReversal } from '../../store/plans'
import { selectAccountType, selectCurrentPlanDefinitionName } from '../../store/slices/user'
import { type UserCareTeam } from '../../store/slices/userCareTeam'

const COLLAPSE_MS = 100

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space[4],
    minHeight: 72,
    paddingBottom: Space[3],
  },
  // On a narrow screen, the link wraps to a line below a long name.
  wrapping: { flexWrap: 'wrap' },
  person: { flexDirection: 'row', alignItems: 'center', gap: Space[4], flexGrow: 1, flexShrink: 1 },
  texts: { flex: 1 },
  link: { marginLeft: 'auto' },
})

/** Opens the care team. For applicants, that is a screen with their enrollment advisor; for patients, a part of the care plan. */
const CareTeamLink = ({ isApplicant }: { isApplicant: boolean }) => {
  const label = useMessageText(messages.aboutCareTeam)
  return isApplicant ? (
    <IconPressable
      name="information-circle"
      stroke="blueBase"
      accessibilityLabel={label}
      onPress={() => void navigateToEnrollmentCareTeam()}
    />
  ) : (
    <Button
      appearance="link"
      intent="secondary"
      labelMessage={messages.seeCareTeam}
      style={styles.link}
      onPress={() => void navigateToCarePlan()}
    />
  )
}

interface Props {
  coach: UserCareTeam['coveringCoach'] | undefined
  isVisible: boolean
}

/**
 * Shows who answers in the chat, above the message box. Patients on the reversal plan and applicants also see the coach's role
 * and a link to the care team. The other plans show only the name. In a low window the banner stays closed, but not for
 * applicants, who find their care team only here.
 */
const CoachBanner = ({ coach, isVisible }: Props) => {
  const isApplicant = useSelector(selectAccountType) === 'applicant'
  const isReversal = isOnReversal(useSelector(selectCurrentPlanDefinitionName))
  const showsCareTeam = isApplicant || isReversal
  const hasRoom = !useIsLowWindow(LOW_FOR_CHAT) || isApplicant

  // The store has a coach without a name for people who have none.
  if (!coach?.fullname) return null
  const { fullname, photoUrl } = coach
  return (
    <Collapsible isExpanded={isVisible && hasRoom} duration={COLLAPSE_MS}>
      <View style={[styles.banner, !isApplicant && styles.wrapping]}>
        <View style={styles.person}>
          <Avatar
            username={fullname}
            imageUrl={photoUrl ?? undefined}
            onError={({ nativeEvent }) => reportImageError({ uri: photoUrl! }, nativeEvent.error)}
          />
          <View style={styles.texts}>
            <AppText bold>{fullname}</AppText>
            {showsCareTeam && (
              <AppText
                type="explanatory"
                message={isApplicant ? messages.enrollmentAdvisorRole : messages.coachRole}
              />
            )}
          </View>
        </View>
        {showsCareTeam && <CareTeamLink isApplicant={isApplicant} />}
      </View>
    </Collapsible>
  )
}

export default CoachBanner
