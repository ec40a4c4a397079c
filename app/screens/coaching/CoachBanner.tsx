import { Button } from '@zelto/components/buttons/Button'
import { Collapsible } from '@zelto/components/layout/Collapsible'
import { Avatar } from '@zelto/components/people/Avatar'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { IconPressable } from '@zelto/ui-kit/components/button/IconPressable'
import { StyleSheet, View } from 'react-native'
import { reportImageError } from '../../components/pictures/reportImageError'
import { navigateToCarePlan, navigateToEnrollmentCareTeam } from '../../navigation/screens'
import { useSelector } from '../../store/hooks'
import { isOnReversal } from '../../store/plans'
import { selectAccountType, selectCurrentPlanDefinitionName } from '../../store/slices/user'
import { type UserCareTeam } from '../../store/slices/userCareTeam'

const MOVE_MS = 100

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space[4],
    minHeight: 72,
    paddingBottom: Space[3],
  },
  // In a narrow window the link goes below a long name.
  withLink: { flexWrap: 'wrap' },
  person: { flexDirection: 'row', alignItems: 'center', gap: Space[4], flexGrow: 1, flexShrink: 1 },
  texts: { flex: 1 },
  link: { marginLeft: 'auto' },
})

interface Props {
  coach: UserCareTeam['coveringCoach'] | undefined
  isVisible: boolean
}

/** Says who answers in the chat, and leads to the care team. */
const CoachBanner = ({ coach, isVisible }: Props) => {
  const isApplicant = useSelector(selectAccountType) === 'applicant'
  const isReversal = isOnReversal(useSelector(selectCurrentPlanDefinitionName))
  const careTeamLabel = useMessageText(messages.aboutCareTeam)
  // Who has no coach has a record without a name.
  if (!coach?.fullname) return null
  const { fullname, photoUrl } = coach
  return (
    <Collapsible isExpanded={isVisible} duration={MOVE_MS}>
      <View style={[styles.banner, !isApplicant && styles.withLink]}>
        <View style={styles.person}>
          <Avatar
            username={fullname}
            imageUrl={photoUrl ?? undefined}
            onError={({ nativeEvent }) => reportImageError({ uri: photoUrl! }, nativeEvent.error)}
          />
          <View style={styles.texts}>
            <AppText bold>{fullname}</AppText>
            {isReversal && (
              <AppText
                type="explanatory"
                message={isApplicant ? messages.enrollmentAdvisorRole : messages.coachRole}
              />
            )}
          </View>
        </View>
        {isApplicant ? (
          <IconPressable
            name="information-circle"
            stroke="blueBase"
            accessibilityLabel={careTeamLabel}
            onPress={() => void navigateToEnrollmentCareTeam()}
          />
        ) : (
          isReversal && (
            <Button
              appearance="link"
              intent="secondary"
              labelMessage={messages.seeCareTeam}
              style={styles.link}
              onPress={() => void navigateToCarePlan()}
            />
          )
        )}
      </View>
    </Collapsible>
  )
}

export default CoachBanner
