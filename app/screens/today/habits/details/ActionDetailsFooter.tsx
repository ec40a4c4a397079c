import { Button } from '@zelto/components/buttons/Button'
import { useCloseScreen } from '@zelto/platform/navigation'
import { GutterView } from '@zelto/theme/GutterView'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { StyleSheet } from 'react-native'
import { logEventCustomActionPrimaryButtonPressed } from '../../../../analytics/elementEvents'
import { type PatientAction } from '../../../../store/patientAction'
import { ActionDetailsCustomContent } from './ActionDetailsCustomContent'
import { getCustomButton, openCustomDestination } from './openCustomDestination'
import { useLogHabitClick } from './useLogHabitClick'

const styles = StyleSheet.create({ footer: { alignItems: 'center', gap: Space[4] } })

interface Props {
  /** The habit, which is an action to the back end. */
  action: PatientAction
  markAsComplete: () => void
}

/**
 * The end of the screen with the details of a habit: texts and a button that the care team may have added, and "Mark as
 * complete". Both buttons also close the screen.
 */
export const ActionDetailsFooter = ({ action, markAsComplete }: Props) => {
  const closeScreen = useCloseScreen()
  const logClick = useLogHabitClick(action.patientActionId)
  const footer = action.customDetails?.footer
  const customButton = getCustomButton(action)

  const openDestination = useSinglePress((destination: string) => {
    // Before the destination opens: closing a screen also closes those that were opened above it.
    closeScreen()
    // The event names the path of a screen, which questionnaires don't have.
    if (action.type !== 'questionnaire') logClick(logEventCustomActionPrimaryButtonPressed, destination)
    openCustomDestination(action, destination)
  })
  const complete = useSinglePress(() => {
    markAsComplete()
    closeScreen()
  })

  return (
    <GutterView fills={false} style={styles.footer}>
      {footer && (
        <ActionDetailsCustomContent customContents={footer} textType="explanatory" textAlignment="center" />
      )}
      {customButton && (
        <Button
          intent="secondary"
          width="wide"
          labelMessage={customButton.label}
          testID="action.custom_details.start_activity"
          onPress={() => openDestination(customButton.destination)}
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
