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
import { getCustomDestination, openCustomDestination } from './openCustomDestination'
import { useLog } from './useLog'

const styles = StyleSheet.create({ footer: { alignItems: 'center', gap: Space[4] } })

interface Props {
  action: PatientAction
  markAsComplete: () => void
}

/** What the care team has added below, and what can be done with the habit. */
export const ActionDetailsFooter = ({ action, markAsComplete }: Props) => {
  const log = useLog(action.patientActionId)
  const { footer, primaryButton } = action.customDetails ?? {}
  const destination = getCustomDestination(action)
  const close = useCloseScreen()
  const open = (target: string) => {
    close()
    if (action.type !== 'questionnaire') log(logEventCustomActionPrimaryButtonPressed, target)
    openCustomDestination(action, target)
  }
  const complete = useSinglePress(() => {
    markAsComplete()
    close()
  })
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
