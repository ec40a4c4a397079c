import { Button } from '@zelto/components/buttons/Button'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { useEachMinute } from '@zelto/ui-kit/hooks/useEachMinute'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { textLanguage } from '@zelto/utils/messages'
import { tID } from '@zelto/utils/testId'
import { useIntl } from 'react-intl'
import { zeltoMeterSetLastReminderDate } from '../../../actions/meter/meterDates'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { navigateToZeltoMeterConnectingModal } from '../../../navigation/modals'
import { TODAY_SCREEN_ID } from '../../../navigation/screenIds'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectBluetoothState } from '../../../store/slices/bluetooth'
import { selectDateSynced, selectZeltoMeterStatus } from '../../../store/slices/zeltoMeter'
import { BluetoothCallout } from './BluetoothCallout'
import { getLastSyncedText } from './getLastSyncedText'
import { SyncReminder } from './SyncReminder'
import { useCommonZeltoMeterSyncProps } from './useCommonZeltoMeterSyncProps'
import { useIsReminderDue } from './useIsReminderDue'
import { METER_BUTTON_HEIGHT, ZeltoMeterSegment } from './ZeltoMeterSegment'

const ZELTOMETER_BUTTON_SYNC_TESTID = 'ZeltoMeterSync-Button-sync'

/** Starts a sync. While one is running or Bluetooth is off, the button is disabled. */
const SyncButton = ({ onPress }: { onPress: () => void }) => {
  const { labelMessage, iconBefore, disabled, style } = useCommonZeltoMeterSyncProps()
  return (
    <Button
      intent="pale"
      size="small"
      labelMessage={labelMessage}
      iconBefore={iconBefore}
      disabled={disabled}
      style={[{ minHeight: METER_BUTTON_HEIGHT }, style]}
      onPress={onPress}
      testID={tID(ZELTOMETER_BUTTON_SYNC_TESTID)}
    />
  )
}

/**
 * For patients with a paired blood meter: says when the last sync was, and has a button for the next one. A callout below helps
 * to turn Bluetooth on, or reminds of the next sync.
 */
export const ZeltoMeterSync = () => {
  const dispatch = useDispatch()
  const zeltoMeterStatus = useSelector(selectZeltoMeterStatus)
  const bluetoothState = useSelector(selectBluetoothState)
  const lastSync = useSelector(selectDateSynced)

  // Both the text "5 minutes ago" and the reminder depend on the current time.
  useEachMinute()
  const isReminderDue = useIsReminderDue()
  const language = textLanguage(useIntl())
  const noneYet = useMessageText(messages.lastSyncNoneYet)
  const time = lastSync ? getLastSyncedText(new Date(lastSync), language) : noneYet

  const logClick = (element: string) =>
    logClickEvent(element, { ...getCommonProperties(TODAY_SCREEN_ID), zeltoMeterStatus })
  const sync = useSinglePress((element: string) => {
    logClick(element)
    void navigateToZeltoMeterConnectingModal({ operation: 'sync' })
  })
  const dismissReminder = () => {
    logClick(ClickableElement.ZeltoMeterSyncReminderDismissButton)
    // The stored date hides the reminder until it is due again.
    dispatch(zeltoMeterSetLastReminderDate())
  }

  const isBluetoothOff = bluetoothState === 'PoweredOff' || bluetoothState === 'Unauthorized'
  return (
    <>
      <ZeltoMeterSegment caption={useMessageText(messages.lastSync, { time })}>
        <SyncButton onPress={() => sync(ClickableElement.ZeltoMeterSyncButton)} />
      </ZeltoMeterSegment>
      {/* The key shows a dismissed callout again when the state changes. */}
      {isBluetoothOff && <BluetoothCallout key={bluetoothState} state={bluetoothState} />}
      {isReminderDue && bluetoothState === 'PoweredOn' && (
        <SyncReminder
          onSync={() => sync(ClickableElement.ZeltoMeterSyncReminder)}
          onDismiss={dismissReminder}
        />
      )}
    </>
  )
}
