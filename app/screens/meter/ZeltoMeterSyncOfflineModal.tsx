import { ZMSyncScreenOffline } from '@zelto/experiences/zeltoMeter/ZMSyncScreenOffline'
import { type ScreenProps, useCloseScreen, useDismissed } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { ModalElement } from '../../analytics/elements'
import { getCommonProperties, logClosedModalEvent, logViewedEvent } from '../../analytics/events'
import { dismissZeltoMeterConnectingModal } from '../../navigation/modals'
import { ZELTO_METER_SYNC_OFFLINE_MODAL_ID } from '../../navigation/screenIds'
import { useNavigationModal } from '../../navigation/screenTracking'

const onModal = getCommonProperties(ZELTO_METER_SYNC_OFFLINE_MODAL_ID)

/**
 * Opens after a sync without an internet connection. Says that the readings of the blood meter are sent later. Takes the place
 * of the modal that has synced the meter.
 */
const ZeltoMeterSyncOfflineModal = ({ componentId }: ScreenProps) => {
  useNavigationModal(componentId)
  useEffect(() => {
    void dismissZeltoMeterConnectingModal()
    logViewedEvent(ModalElement.SyncOfflineModal, onModal)
  }, [])
  useDismissed(() => logClosedModalEvent(ModalElement.SyncOfflineModal, onModal))
  return <ZMSyncScreenOffline onExit={useCloseScreen()} />
}
ZeltoMeterSyncOfflineModal.options = { topBar: { visible: false } }

export default ZeltoMeterSyncOfflineModal
