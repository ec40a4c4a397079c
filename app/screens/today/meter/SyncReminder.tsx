/*
 * Shows a warning with two buttons, and leaves to its parent what they do and when it appears.
 */
import { Callout } from '@zelto/components/notices/Callout'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { useCommonZeltoMeterSyncProps } from './useCommonZeltoMeterSyncProps'

const ZELTOMETER_SYNC_REMINDER_TESTID = 'ZeltoMeterSync-Reminder-Callout'

interface Props {
  onSync: () => void
  /**
   * The callout keeps no state of its own, so it stays until the parent stops rendering it.
   */
  onDismiss: () => void
}

/** A callout that asks the patient to sync their blood meter again. */
export const SyncReminder = ({ onSync, onDismiss }: Props) => {
  // The sync button of the card uses the same hook, so both have the same label and are disabled
  // together.
  const { labelMessage, disabled } = useCommonZeltoMeterSyncProps()
  return (
    <Callout
      intent="warning"
      title={messages.syncReminder}
      description={messages.syncReminderDetails}
      primaryActionProps={{
        labelMessage,
        disabled,
        onPress: onSync,
        testID: tID(ZELTOMETER_SYNC_REMINDER_TESTID),
      }}
      secondaryActionProps={{ labelMessage: messages.notNow, onPress: onDismiss }}
    />
  )
}
