import { Button } from '@zelto/components/buttons/Button'
import { showActionSheet } from '@zelto/platform/actionSheet'
import { mergeOptions, type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { Colors } from '@zelto/theme/colors'
import { GutterView } from '@zelto/theme/GutterView'
import { Separator } from '@zelto/theme/Separator'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { endPatientAction, fetchPatientActionDetails } from '../../../../actions/patientActions'
import {
  logEventActionDetailsMoreMenuButtonPressed,
  logEventCustomActionPrimaryButtonPressed,
  logEventPressedRemoveActionButton,
  logEventPressedRemoveActionConfirmation,
} from '../../../../analytics/elementEvents'
import { ScreenWidth } from '../../../../components/layout/ScreenWidth'
import ErrorBox from '../../../../components/notices/ErrorBox'
import { EllipsisHorizontal } from '../../../../components/pictures/appIcons'
import SectionHeader from '../../../../components/text/SectionHeader'
import { ACTION_DETAILS_SCREEN_ID, GENERIC_BUTTON } from '../../../../navigation/screenIds'
import { useMainScreen } from '../../../../navigation/screenTracking'
import { useDispatch, useSelector } from '../../../../store/hooks'
import { type PatientAction } from '../../../../store/patientAction'
import { selectPatientActionById } from '../../../../store/slices/patientActions'
import { logHabitClick } from '../logHabitClick'
import { ActionDetailsCustomContent } from './ActionDetailsCustomContent'
import { ActionHistory } from './ActionHistory'
import { ActionTarget } from './ActionTarget'
import { getCustomDestination, openCustomDestination } from './openCustomDestination'

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { alignItems: 'center', paddingBottom: Space[7] },
  column: { gap: Space[5] },
  texts: { gap: Space[3] },
  footer: { alignItems: 'center', gap: Space[4] },
})

/** Logs a press on this screen. */
const useLog = (habitId: string) => {
  const dispatch = useDispatch()
  return (log: Parameters<typeof logHabitClick>[0], destination?: string) =>
    dispatch(logHabitClick(log, habitId, ACTION_DETAILS_SCREEN_ID, destination))
}

/** Asks twice before the habit is removed. */
const useRemoval = (habitId: string) => {
  const dispatch = useDispatch()
  const close = useCloseScreen()
  const log = useLog(habitId)
  const [isRemoving, setRemoving] = useState(false)
  const [hasFailed, setFailed] = useState(false)
  const remove = async () => {
    log(logEventPressedRemoveActionConfirmation)
    setFailed(false)
    setRemoving(true)
    try {
      await dispatch(endPatientAction(habitId))
      close()
    } catch {
      setFailed(true)
      setRemoving(false)
    }
  }
  const openMenu = async () => {
    log(logEventActionDetailsMoreMenuButtonPressed)
    const options = [messages.removeHabit, messages.cancel].map(message => intlFormatMessage(message))
    const chosen = await showActionSheet({ options, destructiveButtonIndex: 0, cancelButtonIndex: 1 })
    if (chosen !== 0) return
    log(logEventPressedRemoveActionButton)
    showDialog({
      title: messages.removeHabitTitle,
      message: messages.removeHabitQuestion,
      buttons: [
        { label: messages.cancel, style: 'cancel' },
        { label: messages.remove, style: 'destructive', onPress: () => void remove() },
      ],
    })
  }
  return { isRemoving, hasFailed, openMenu }
}

/** Only habits that recur can be removed. */
const useMoreButton = (componentId: string, isRecurring: boolean, openMenu: () => Promise<void>) => {
  const onPress = useEffectEvent(openMenu)
  useEffect(() => {
    const button = {
      id: 'action.details.more.button',
      component: {
        name: GENERIC_BUTTON,
        passProps: {
          labelMessage: messages.more,
          onPress: () => void onPress(),
          children: <EllipsisHorizontal color={Theme.navigationTintColor} />,
        },
      },
    }
    mergeOptions(componentId, { topBar: { rightButtons: isRecurring ? [button] : [] } })
  }, [componentId, isRecurring])
}

const Footer = ({ action, markAsComplete }: { action: PatientAction; markAsComplete?: () => void }) => {
  const log = useLog(action.patientActionId)
  const { footer, primaryButton } = action.customDetails ?? {}
  const destination = getCustomDestination(action)
  const close = useCloseScreen()
  const open = (target: string) => {
    close()
    if (action.type !== 'questionnaire') log(logEventCustomActionPrimaryButtonPressed, target)
    openCustomDestination(action, target)
  }
  const complete = () => {
    markAsComplete?.()
    close()
  }
  return (
    <GutterView fills={false} style={styles.footer}>
      {footer && (
        <ActionDetailsCustomContent customContents={footer} textType="explanatory" textAlignment="center" />
      )}
      {destination && (
        <Button
          intent="secondary"
          width="wide"
          labelMessage={primaryButton?.label}
          testID="action.custom_details.start_activity"
          onPress={() => open(destination)}
        />
      )}
      {action.type === 'checkmark' && (
        <Button
          intent="secondary"
          appearance="outline"
          width="wide"
          labelMessage={messages.markHabitComplete}
          testID="action.custom_details.mark_as_complete"
          onPress={complete}
        />
      )}
    </GutterView>
  )
}

interface Props extends ScreenProps {
  patientActionId: string
  handleMarkAsCompleted?: () => void
}

/** What a habit is about, and how it has gone so far. */
const ActionDetailsScreen = ({ componentId, patientActionId, handleMarkAsCompleted }: Props) => {
  useMainScreen(componentId, { patientActionId })
  const dispatch = useDispatch()
  const action = useSelector(state => selectPatientActionById(state, patientActionId))
  const [isLoading, setLoading] = useState(true)
  const close = useCloseScreen()
  const endLoading = useEffectEvent((isLoaded: boolean) => (isLoaded ? setLoading(false) : close()))
  useEffect(() => {
    void dispatch(fetchPatientActionDetails(patientActionId)).then(endLoading)
  }, [dispatch, patientActionId])
  const { isRemoving, hasFailed, openMenu } = useRemoval(patientActionId)
  useMoreButton(componentId, !!action?.isRecurring, openMenu)

  if (!action) return <View style={styles.screen} />
  if (isLoading || isRemoving)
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
          <Footer action={action} markAsComplete={handleMarkAsCompleted} />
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
