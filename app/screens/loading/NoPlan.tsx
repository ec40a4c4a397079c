/*
 * Tells a patient that there is no care plan, and offers to load the profile again or to log out.
 * Nothing here navigates: `LoadingDataScreen` shows this component while the profile is loaded
 * without a plan, and replaces all screens once the store has one. During a reload the profile no
 * longer counts as loaded, so the spinner takes its place.
 */
import { Card } from '@zelto/components/cards/Card'
import { SafeAreaView } from '@zelto/platform/safeArea'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import { reloadUserProfile } from '../../actions/profile/getUserProfile'
import { logout } from '../../actions/session/logout'
import AppButton from '../../components/buttons/AppButton'
import { ScrollingColumn } from '../../components/layout/ScrollingColumn'
import { UnseenHeading } from '../../components/text/UnseenHeading'
import { useDispatch } from '../../store/hooks'
import { MyPlanSection } from '../carePlan/MyPlanSection'

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: Space[6] },
  plan: { padding: Sizes.GUTTER_SIZE_LARGE },
})

/** Shown to patients whose treatment has ended, or who have no care plan yet. Without a plan there are no tabs to show. */
export const NoPlan = () => {
  const dispatch = useDispatch()
  // `LoadingDataScreen` hides the top bar, so the safe area has to keep the content clear of the
  // phone's clock. The plan section gets `undefined` on purpose, which makes it say that there is
  // no plan.
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollingColumn isCentred>
        <UnseenHeading message={messages.carePlan} />
        <View style={styles.content}>
          <Card style={styles.plan}>
            <MyPlanSection planDefinitionName={undefined} />
          </Card>
          <AppButton
            type="secondary"
            labelMessage={messages.tryAgain}
            onPress={() => void dispatch(reloadUserProfile({ showAlert: false }))}
          />
          <AppButton
            type="secondary"
            labelMessage={messages.logOut}
            onPress={() => void dispatch(logout())}
          />
        </View>
      </ScrollingColumn>
    </SafeAreaView>
  )
}
