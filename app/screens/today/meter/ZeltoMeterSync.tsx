import { Button } from '@zelto/components/buttons/Button'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { useEachMinute } from '@zelto/ui-kit/hooks/useEachMinute'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { textLanguage } from '@zelto/utils/messages'
import { tID } from '@zelto/utils/testId'
import { useIntl } from 'react-intl'
import {
  determineIfReminderShouldBeDisplayed,
  getReminderThresholdHours,
} from '../../../actions/meter/syncReminder'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { navigateToZeltoMeterConnectingModal } from '../../../navigation/modals'
import { TODAY_SCREEN_ID } from '../../../navigation/screenIds'
import { useSelector } from '../../../store/hooks'
import { selectBiomarkerActionsByIdMap } from '../../../store/slices/biomarkerActions'
import { selectBluetoothState } from '../../../store/slices/bluetooth'
import { selectCurrentPlanDefinitionName } from '../../../store/slices/user'
import {
  selectDateSynced,
  selectLastReminderDate,
  selectZeltoMeterStatus,
} from '../../../store/slices/zeltoMeter'
import { shownActions } from '../biomarkers/shownActions'
import { BluetoothCallout } from './BluetoothCallout'
import { getLastSyncedText } from './getLastSyncedText'
import { SyncReminder } from './SyncReminder'
import { useCommonZeltoMeterSyncProps } from './useCommonZeltoMeterSyncProps'
import { ZeltoMeterSegment } from './ZeltoMeterSegment'

const ZELTOMETER_BUTTON_SYNC_TESTID = 'ZeltoMeterSync-Button-sync'

/** Whether it is time to sync again, which depends on how often the patient was asked to measure. */
const useIsReminderDue = () => {
  const actions = Object.values(useSelector(selectBiomarkerActionsByIdMap))
  const plan = useSelector(selectCurrentPlanDefinitionName)
  const measured = shownActions(actions, plan).filter(({ type }) => /ketone|glucose/.test(type))
  return determineIfReminderShouldBeDisplayed(
    getReminderThresholdHours(measured),
    useSelector(selectDateSynced),
    useSelector(selectLastReminderDate),
  )
}

/** Also shows how a sync goes. */
const SyncButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    {...useCommonZeltoMeterSyncProps()}
    intent="secondary"
    size="small"
    onPress={onPress}
    testID={tID(ZELTOMETER_BUTTON_SYNC_TESTID)}
  />
)

/** Tells when the paired blood meter was last synced, and syncs it. */
export const ZeltoMeterSync = () => {
  const zeltoMeterStatus = useSelector(selectZeltoMeterStatus)
  const bluetoothState = useSelector(selectBluetoothState)
  const syncedAt = useSelector(selectDateSynced)
  const isReminderDue = useIsReminderDue()
  useEachMinute()
  const language = textLanguage(useIntl())
  const none = useMessageText(messages.lastSyncNoneYet)
  const time = syncedAt ? getLastSyncedText(new Date(syncedAt), language) : none

  const logClick = (element: string) =>
    logClickEvent(element, { ...getCommonProperties(TODAY_SCREEN_ID), zeltoMeterStatus })
  const sync = useSinglePress((element: string) => {
    logClick(element)
    void navigateToZeltoMeterConnectingModal({ operation: 'sync' })
  })
  const isBluetoothOff = bluetoothState === 'PoweredOff' || bluetoothState === 'Unauthorized'
  return (
    <>
      <ZeltoMeterSegment caption={useMessageText(messages.lastSync, { time })}>
        <SyncButton onPress={() => sync(ClickableElement.ZeltoMeterSyncButton)} />
      </ZeltoMeterSegment>
      {/* A new state shows the callout again, also after it was dismissed. */}
      {isBluetoothOff && <BluetoothCallout key={bluetoothState} state={bluetoothState} />}
      {isReminderDue && bluetoothState === 'PoweredOn' && (
        <SyncReminder
          onSync={() => sync(ClickableElement.ZeltoMeterSyncReminder)}
          onDismiss={() => logClick(ClickableElement.ZeltoMeterSyncReminderDismissButton)}
        />
      )}
    </>
  )
}
