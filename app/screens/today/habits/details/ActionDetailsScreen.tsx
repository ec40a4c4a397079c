import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { Colors } from '@zelto/theme/colors'
import { GutterView } from '@zelto/theme/GutterView'
import { Separator } from '@zelto/theme/Separator'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { intlFormatMessage } from '@zelto/utils/messages'
import { useEffect, useEffectEvent } from 'react'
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
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { alignItems: 'center', paddingBottom: Space[7] },
  column: { gap: Space[5] },
  texts: { gap: Space[3] },
})

interface Props extends ScreenProps {
  patientActionId: string
  /** That of the row on Today. Who comes by a link has pressed no row. */
  handleMarkAsCompleted?: () => void
}

/** What a habit is about, and how it has gone so far. */
const ActionDetailsScreen = ({ componentId, patientActionId, handleMarkAsCompleted }: Props) => {
  useMainScreen(componentId, { patientActionId })
  const dispatch = useDispatch()
  const action = useSelector(state => selectPatientActionById(state, patientActionId))
  const isKnown = !!action
  const { isLoading, hasFailed: isMissing } = useLoad(
    () => dispatch((isKnown ? fetchPatientActionDetails : fetchLinkedPatientAction)(patientActionId)),
    isKnown,
  )
  const close = useEffectEvent(useCloseScreen())
  useEffect(() => {
    if (isMissing) close()
  }, [isMissing])
  const { isRemoving, hasFailed, openMenu } = useRemoval(patientActionId)
  useMoreButton(componentId, !!action?.isRecurring, openMenu)

  const checkOff = () => void dispatch(checkOffHabit(patientActionId, true))
  if (!action || isLoading || isMissing || isRemoving)
    return (
      <View style={styles.screen}>
        <CenteredActivityIndicator size="large" />
      </View>
    )
  const body = action.customDetails?.body
  return (
    <View style={styles.screen}>
      <ErrorBox error={hasFailed ? intlFormatMessage(messages.habitNotRemoved) : undefined} />
      {/* With `tabIndex` the keyboard can scroll it. */}
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <ScreenWidth style={styles.column}>
          <GutterView fills={false} style={styles.texts}>
            <SectionHeader label={action.populatedTitle} showSeparator={false} bottomMargin={false} />
            {body?.length ? (
              <ActionDetailsCustomContent customContents={body} />
            ) : (
              <>
                <ActionTarget action={action} />
                <ActionHistory action={action} />
              </>
            )}
          </GutterView>
          <Separator thickness={StyleSheet.hairlineWidth} />
          <ActionDetailsFooter action={action} markAsComplete={handleMarkAsCompleted ?? checkOff} />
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
