import { ZMBluetoothInsight } from '@zelto/experiences/zeltoMeter/ZMBluetoothInsight'
import { ZMSyncScreenSafetyFeedback } from '@zelto/experiences/zeltoMeter/ZMSyncScreenSafetyFeedback'
import { ZMSyncScreenSuccess } from '@zelto/experiences/zeltoMeter/ZMSyncScreenSuccess'
import { isIOS } from '@zelto/platform/name'
import { type ScreenProps, useCloseScreen, useDismissed } from '@zelto/platform/navigation'
import { noop } from '@zelto/utils/noop'
import { type MeasurementTimeRequest } from '@zelto/wire/meter'
import { useEffect, useEffectEvent, useState } from 'react'
import { markSyncResultAsRead } from '../../actions/meter/syncResult'
import { updateGlucoseMeasurementTime } from '../../actions/meter/updateGlucoseMeasurementTime'
import { sessionCheck } from '../../actions/sessionCheck'
import { ClickableElement, ModalElement } from '../../analytics/elements'
import {
  getCommonProperties,
  logClickEvent,
  logClosedModalEvent,
  logViewedEvent,
} from '../../analytics/events'
import {
  dismissZeltoMeterConnectingModal,
  navigateToGlucoseReadingTypes,
  navigateToZeltoMeterConnectingModal,
} from '../../navigation/modals'
import { ZELTO_METER_SYNC_SUCCESS_MODAL_ID } from '../../navigation/screenIds'
import { navigateToDailyHistory } from '../../navigation/screens'
import { useNavigationModal } from '../../navigation/screenTracking'
import { useBlockedBack } from '../../navigation/useBlockedBack'
import { type AsyncAction } from '../../store/actions'
import { invalidateAllHistory } from '../../store/creators/activity'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectDeviceRecords, selectDeviceSafetyFeedback } from '../../store/slices/zeltoMeter'
import { InsightsContainer } from '../today/insights/InsightsContainer'
import { SYNC_INSIGHT_LOCATION, useSyncInsight } from './useSyncInsight'

/** On iOS the next modal waits until the others have closed. */
const CLOSING_MS = 1000

const onModal = getCommonProperties(ZELTO_METER_SYNC_SUCCESS_MODAL_ID)

const syncAgain: AsyncAction = (_dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  const open = () => isSameSession() && void navigateToZeltoMeterConnectingModal({ operation: 'sync' })
  logClickEvent(ClickableElement.ZeltoMeterSyncAgainButton, onModal)
  if (isIOS()) setTimeout(open, CLOSING_MS)
  else open()
}

/** Each result opens this modal anew, so each counts as a view of its own. */
const useSyncView = (numRecordsSynced: number) => {
  const dispatch = useDispatch()
  const begin = useEffectEvent(() => {
    void dismissZeltoMeterConnectingModal()
    logViewedEvent(ModalElement.SyncSuccessModal, { ...onModal, numRecordsSynced })
  })
  useEffect(() => begin(), [])
  useDismissed(() => {
    // The person may have corrected some readings.
    dispatch(invalidateAllHistory())
    logClosedModalEvent(ModalElement.SyncSuccessModal, onModal)
  })
}

/** Shows what the last sync of the blood meter has brought, with guidance on the readings that need it. */
const ZeltoMeterSyncSuccessModal = ({ componentId }: ScreenProps) => {
  useNavigationModal(componentId)
  const dispatch = useDispatch()
  const readings = useSelector(selectDeviceRecords)
  const feedbackList = useSelector(selectDeviceSafetyFeedback)
  useSyncView(readings.length)
  const insight = useSyncInsight()
  const [isInsightShown, setInsightShown] = useState(false)

  // The back button must not lead past guidance.
  const [hasReadGuidance, setGuidanceRead] = useState(false)
  useBlockedBack(feedbackList.length > 0 && !hasReadGuidance)

  const onExit = useCloseScreen()
  const onSecondary = () => {
    onExit()
    if (readings.length) navigateToDailyHistory()
    else dispatch(syncAgain)
  }
  const readingsPage = {
    readings,
    onExit,
    onSecondary,
    onBiomarkerEditPress: (update: MeasurementTimeRequest) =>
      dispatch(updateGlucoseMeasurementTime(update, ZELTO_METER_SYNC_SUCCESS_MODAL_ID)),
    onGlucoseReadingTypePress: () => void navigateToGlucoseReadingTypes(),
    isAllActivitiesEditable: true,
  }

  // This page goes on to all readings by itself, once the person has read the guidance.
  if (feedbackList.length)
    return (
      <ZMSyncScreenSafetyFeedback
        {...readingsPage}
        feedbackList={feedbackList}
        onGuidanceEnd={() => {
          setGuidanceRead(true)
          // Otherwise the result would open again with the next one.
          dispatch(markSyncResultAsRead())
        }}
      />
    )
  if (!insight || !isInsightShown)
    return <ZMSyncScreenSuccess {...readingsPage} onNextPress={insight && (() => setInsightShown(true))} />
  return (
    <ZMBluetoothInsight onSecondary={onSecondary} onExit={onExit}>
      <InsightsContainer
        allLoaded
        doneLoading={noop}
        componentId={componentId}
        insightActionData={insight}
        hideDismissButton
        insightViewedLocation={SYNC_INSIGHT_LOCATION}
      />
    </ZMBluetoothInsight>
  )
}
ZeltoMeterSyncSuccessModal.options = { topBar: { visible: false } }

export default ZeltoMeterSyncSuccessModal
