import { ZMBluetoothInsight } from '@zelto/experiences/zeltoMeter/ZMBluetoothInsight'
import { ZMSyncScreenSafetyFeedback } from '@zelto/experiences/zeltoMeter/ZMSyncScreenSafetyFeedback'
import { ZMSyncScreenSuccess } from '@zelto/experiences/zeltoMeter/ZMSyncScreenSuccess'
import { type ScreenProps, useCloseScreen, useDismissed } from '@zelto/platform/navigation'
import { noop } from '@zelto/utils/noop'
import { type MeasurementTimeRequest } from '@zelto/wire/meter'
import { useEffect, useEffectEvent, useState } from 'react'
import { updateGlucoseMeasurementTime } from '../../actions/meter/updateGlucoseMeasurementTime'
import { keyOfItem } from '../../actions/readings/guidanceToRead'
import { markSyncResultAsRead } from '../../actions/readings/showGuidance'
import { ClickableElement, ModalElement } from '../../analytics/elements'
import {
  getCommonProperties,
  logClickEvent,
  logClosedModalEvent,
  logViewedEvent,
} from '../../analytics/events'
import { dismissZeltoMeterConnectingModal, navigateToGlucoseReadingTypes } from '../../navigation/modals'
import { ZELTO_METER_SYNC_SUCCESS_MODAL_ID } from '../../navigation/screenIds'
import { navigateToDailyHistory } from '../../navigation/screens'
import { useNavigationModal } from '../../navigation/screenTracking'
import { useBlockedBack } from '../../navigation/useBlockedBack'
import { isLow, isUrgentlyHigh } from '../../readings/KnownValue'
import { invalidateAllHistory } from '../../store/creators/activity'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectDeviceRecords, selectDeviceSafetyFeedback } from '../../store/slices/zeltoMeter'
import { InsightsContainer } from '../today/insights/InsightsContainer'
import { syncAgain } from './syncAgain'
import { SYNC_INSIGHT_LOCATION, useSyncInsight } from './useSyncInsight'

const onModal = getCommonProperties(ZELTO_METER_SYNC_SUCCESS_MODAL_ID)

/**
 * Reports to analytics that the modal was opened and closed. The modal takes the place of the one that has synced the meter,
 * and History has to load again after it, because the person may have corrected some readings.
 */
const useOpeningAndClosing = (numRecordsSynced: number) => {
  const dispatch = useDispatch()
  const handleOpening = useEffectEvent(() => {
    void dismissZeltoMeterConnectingModal()
    logViewedEvent(ModalElement.SyncSuccessModal, { ...onModal, numRecordsSynced })
  })
  useEffect(() => handleOpening(), [])
  useDismissed(() => {
    dispatch(invalidateAllHistory())
    logClosedModalEvent(ModalElement.SyncSuccessModal, onModal)
  })
}

/**
 * Shows the result of a sync with the blood meter. With guidance about dangerous readings, the person goes through that first.
 * Otherwise they see the new readings, and then an insight about syncing, if there is one.
 */
const ZeltoMeterSyncSuccessModal = ({ componentId }: ScreenProps) => {
  useNavigationModal(componentId)
  const dispatch = useDispatch()
  const readings = useSelector(selectDeviceRecords)
  const feedbackList = useSelector(selectDeviceSafetyFeedback)
  useOpeningAndClosing(readings.length)
  const insight = useSyncInsight()
  const [isInsightOpen, setInsightOpen] = useState(false)

  // Until the person has gone through the guidance, Android's back button doesn't close the modal.
  const [hasReadGuidance, setGuidanceRead] = useState(false)
  useBlockedBack(feedbackList.length > 0 && !hasReadGuidance)

  const close = useCloseScreen()
  const openHistory = () => {
    close()
    navigateToDailyHistory()
  }
  const closeAndSyncAgain = () => {
    close()
    logClickEvent(ClickableElement.ZeltoMeterSyncAgainButton, onModal)
    dispatch(syncAgain())
  }

  const hasNewReadings = readings.length > 0
  const readingsPage = {
    readings,
    onExit: close,
    // `ZMSyncScreenSuccess` labels this button: "View Daily History" with new readings, and "Sync Again" without.
    onSecondary: hasNewReadings ? openHistory : closeAndSyncAgain,
    onBiomarkerEditPress: (update: MeasurementTimeRequest) =>
      dispatch(updateGlucoseMeasurementTime(update, ZELTO_METER_SYNC_SUCCESS_MODAL_ID)),
    onGlucoseReadingTypePress: () => void navigateToGlucoseReadingTypes(),
    isAllActivitiesEditable: true,
  }

  // After the guidance, `ZMSyncScreenSafetyFeedback` goes on to all readings by itself.
  if (feedbackList.length) {
    // The most urgent value comes first.
    const first = keyOfItem(feedbackList[0]!)
    return (
      <ZMSyncScreenSafetyFeedback
        {...readingsPage}
        feedbackList={feedbackList}
        isUrgent={isLow(first) || isUrgentlyHigh(first)}
        onGuidanceEnd={() => {
          setGuidanceRead(true)
          // Until then, the result would open again after the next login or sync. Results without guidance count as read at once.
          markSyncResultAsRead()
        }}
      />
    )
  }
  if (insight && isInsightOpen)
    return (
      <ZMBluetoothInsight onSecondary={openHistory} onExit={close}>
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
  return <ZMSyncScreenSuccess {...readingsPage} onNextPress={insight && (() => setInsightOpen(true))} />
}
ZeltoMeterSyncSuccessModal.options = { topBar: { visible: false } }

export default ZeltoMeterSyncSuccessModal
