import { type ScreenProps } from '@zelto/platform/navigation'
import { Sizes } from '@zelto/theme/sizes'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { ScrollView, StyleSheet } from 'react-native'
import { logout } from '../../actions/session/logout'
import AppButton from '../../components/buttons/AppButton'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { useMainScreen } from '../../navigation/screenTracking'
import { useDispatch, useSelector } from '../../store/hooks'
import { isOnReversal } from '../../store/plans'
import { selectCurrentPlanDefinitionName } from '../../store/slices/user'
import { GoalView } from './GoalView'

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { alignItems: 'center' },
  column: { gap: Sizes.TODAY_SPACING_VERTICAL, padding: Sizes.GUTTER_SIZE_LARGE },
})

/** The patient's day. */
const TodayScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  const hasGoals = isOnReversal(useSelector(selectCurrentPlanDefinitionName))
  return (
    <ScrollView testID={tID('today-container')} style={styles.page} contentContainerStyle={styles.content}>
      <ScreenWidth style={styles.column}>
        {hasGoals && <GoalView />}
        <AppButton type="secondary" labelMessage={messages.logOut} onPress={() => void dispatch(logout())} />
      </ScreenWidth>
    </ScrollView>
  )
}
TodayScreen.options = { topBar: { title: { text: messages.today } } }

export default TodayScreen
