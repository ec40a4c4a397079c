/*
 * Shows the advisor from the store's care team record in a modal with its own close button. The
 * button stands outside the scrolling part, so it stays in view beside a long biography.
 */
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { Hr } from '@zelto/ui-kit/components/display/Hr'
import { Pressable } from '@zelto/ui-kit/components/Pressable'
import { Text } from '@zelto/ui-kit/components/text/Text'
import { Flex } from '@zelto/ui-kit/core/layout'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ContentColumn } from '../../../components/layout/ContentColumn'
import { UnseenHeading } from '../../../components/text/UnseenHeading'
import { useModalScreen } from '../../../navigation/screenTracking'
import { useSelector } from '../../../store/hooks'
import { selectUserCareTeam } from '../../../store/slices/userCareTeam'
import { Advisor } from './Advisor'

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { paddingVertical: Space[6] },
})

/** A modal about the enrollment advisor who answers in an applicant's chat. */
const EnrollmentCareTeamScreen = ({ componentId }: ScreenProps) => {
  // The tabs of applicants use `useMainScreen` here. This screen is a modal and registers as one.
  useModalScreen(componentId)
  const close = useCloseScreen()
  // Undefined as long as the store has no care team, which the screen treats like an advisor
  // without a name.
  const advisor = useSelector(selectUserCareTeam)?.permanentCoach
  // The close button is drawn in both cases, so there is a way back even without an advisor. An
  // empty name counts as none, and then the unseen heading takes the place of the whole profile,
  // including any picture or biography in the record.
  return (
    <View style={styles.screen}>
      <Flex padding={2}>
        <Pressable reach={12} onPress={close}>
          <Text typeScale="h3" color="blueBase" text={messages.close} />
        </Pressable>
      </Flex>
      <Hr />
      {/* For an applicant without an advisor, the back end sends a record without a name. */}
      {advisor?.fullname ? (
        // With `tabIndex` the keyboard can scroll a long biography.
        <ScrollView tabIndex={0}>
          <ContentColumn fills={false} style={styles.content}>
            <Advisor {...advisor} />
          </ContentColumn>
        </ScrollView>
      ) : (
        <UnseenHeading message={messages.enrollmentAdvisorRole} />
      )}
    </View>
  )
}

export default EnrollmentCareTeamScreen
