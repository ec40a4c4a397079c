import { Callout } from '@zelto/components/notices/Callout'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { zeltoMeterSetLastReminderDate } from '../../../actions/meter/zeltoMeterActions'
import { useDispatch } from '../../../store/hooks'
import { useCommonZeltoMeterSyncProps } from './useCommonZeltoMeterSyncProps'

const ZELTOMETER_SYNC_REMINDER_TESTID = 'ZeltoMeterSync-Reminder-Callout'

interface Props {
  onSync: () => void
  onDismiss: () => void
}

/** Reminds of the next sync. Dismissed, it stays away for as long as a sync would have kept it away. */
export const SyncReminder = ({ onSync, onDismiss }: Props) => {
  const dispatch = useDispatch()
  const { labelMessage, disabled } = useCommonZeltoMeterSyncProps()
  const dismiss = () => {
    onDismiss()
    dispatch(zeltoMeterSetLastReminderDate())
  }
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
      secondaryActionProps={{ labelMessage: messages.notNow, onPress: dismiss }}
    />
  )
}
