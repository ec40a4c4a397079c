import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { GutterView } from '@zelto/theme/GutterView'
import { Separator } from '@zelto/theme/Separator'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { intlFormatMessage } from '@zelto/utils/messages'
import { ScrollView, StyleSheet, View } from 'react-native'
import { checkOffHabit } from '../../../../actions/checkOffHabit'
import {
  fetchLinkedPatientAction,
  fetchPatientActionDetails,
} from '../../../../actions/fetchPatientActionDetails'
import { ScreenWidth } from '../../../../components/layout/ScreenWidth'
import ErrorBox from '../../../../components/notices/ErrorBox'
import SectionHeader from '../../../../components/text/SectionHeader'
import { useMainScreen } from '../../../../navigation/screenTracking'
import { useDispatch, useSelector } from '../../../../store/hooks'
import { selectPatientActionById } from '../../../../store/slices/patientActions'
import { ActionDetailsCustomContent } from './ActionDetailsCustomContent'
import { ActionDetailsFooter } from './ActionDetailsFooter'
import { ActionHistory } from './ActionHistory'
import { ActionTarget } from './ActionTarget'
import { useMoreButton } from './useMoreButton'
import { useRemoval } from './useRemoval'

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { alignItems: 'center', paddingBottom: Space[7] },
  column: { gap: Space[5] },
  texts: { gap: Space[3] },
})

interface Props extends ScreenProps {
  /** The id of the habit, which is an action to the back end. */
  patientActionId: string
  /**
   * Marks the habit as done in its row on Today, which can then show confetti. Missing if a link has opened this screen, which then
   * marks the habit itself.
   */
  handleMarkAsCompleted?: () => void
}

/** The screen with the details of a habit: what it is about, how often the patient has done it, and buttons to complete or remove it. */
const ActionDetailsScreen = ({ componentId, patientActionId, handleMarkAsCompleted }: Props) => {
  useMainScreen(componentId, { patientActionId })
  const dispatch = useDispatch()
  const closeScreen = useCloseScreen()
  const habit = useSelector(state => selectPatientActionById(state, patientActionId))

  const loadDetails = async () => {
    // A link can open this screen before Today has loaded the habits.
    const isInStore = !!habit || (await dispatch(fetchLinkedPatientAction(patientActionId)))
    const hasLoaded = isInStore && (await dispatch(fetchPatientActionDetails(patientActionId)))
    // Both actions have shown an alert if they failed.
    if (!hasLoaded) closeScreen()
    return hasLoaded
  }
  const { isLoading, hasFailed } = useLoad(loadDetails, patientActionId)

  const removal = useRemoval(patientActionId)
  useMoreButton(componentId, !!habit?.isRecurring, removal.openMenu)

  const markAsCompleted = () => void dispatch(checkOffHabit(patientActionId, true))

  // After a failure, the spinner stays until the screen has closed.
  if (!habit || isLoading || hasFailed || removal.status === 'pending')
    return (
      <View style={styles.screen}>
        <CenteredActivityIndicator size="large" />
      </View>
    )
  const removalError = removal.status === 'failed' ? intlFormatMessage(messages.habitNotRemoved) : undefined
  const customTexts = habit.customDetails?.body
  return (
    <View style={styles.screen}>
      <ErrorBox error={removalError} />
      {/* The `tabIndex` lets people scroll by the keyboard. */}
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <ScreenWidth style={styles.column}>
          <GutterView fills={false} style={styles.texts}>
            <SectionHeader label={habit.populatedTitle} showSeparator={false} bottomMargin={false} />
            {customTexts?.length ? (
              <ActionDetailsCustomContent customContents={customTexts} />
            ) : (
              <>
                <ActionTarget action={habit} />
                <ActionHistory action={habit} />
              </>
            )}
          </GutterView>
          <Separator thickness={StyleSheet.hairlineWidth} />
          <ActionDetailsFooter action={habit} markAsComplete={handleMarkAsCompleted ?? markAsCompleted} />
        </ScreenWidth>
      </ScrollView>
    </View>
  )
}
ActionDetailsScreen.options = {
  topBar: { visible: true, title: { text: messages.habitDetails }, rightButtons: [] },
  bottomTabs: { visible: false },
}

export default ActionDetailsScreen
