import { ZMConnectingScreen } from '@zelto/experiences/zeltoMeter/ZMConnectingScreen'
import { type ScreenProps, useCloseScreen, useDismissed } from '@zelto/platform/navigation'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { useEffect } from 'react'
import { abandonMeter, deleteRecords } from '../../actions/meter/zeltoMeterActions'
import { logEventPressedSupportCenterLink } from '../../analytics/elementEvents'
import { ModalElement } from '../../analytics/elements'
import { getCommonProperties, logClosedModalEvent } from '../../analytics/events'
import {
  navigateToAddGlucoseModal,
  navigateToAddKetonesModal,
  navigateToHelpCenterModal,
} from '../../navigation/modals'
import { ZELTO_METER_CONNECTING_MODAL_ID } from '../../navigation/screenIds'
import { useModalScreen } from '../../navigation/screenTracking'
import { METER_SUPPORT_ARTICLE_URL } from '../../settings'
import { zeltoMeterError } from '../../store/creators/zeltoMeter'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectIsZeltoMeterRecordsOverLimit } from '../../store/slices/zeltoMeter'
import { pairing, syncing } from './meterMachines'
import { useMeterMachine } from './useMeterMachine'
import { useRequestPermissions } from './useRequestPermissions'

const MACHINES = {
  pair: { machine: pairing, failure: 'Zelto device pairing failed' },
  sync: { machine: syncing, failure: 'Zelto device sync failed' },
}

const READING_FROM_HERE = { origin: 'sync_modal_data_limit' }

const readSupportArticle = () => {
  logEventPressedSupportCenterLink(
    getCommonProperties(ZELTO_METER_CONNECTING_MODAL_ID, METER_SUPPORT_ARTICLE_URL),
  )
  void navigateToHelpCenterModal({ forwardedUrl: METER_SUPPORT_ARTICLE_URL })
}

interface Props extends ScreenProps {
  operation?: keyof typeof MACHINES
}

/** Pairs the blood meter, or syncs it because the person has asked for it. */
const ZeltoMeterConnectingModal = ({ componentId, ...props }: Props) => {
  useModalScreen(componentId)
  // A link to this page may bring any text.
  const operation = (props.operation ?? 'pair') === 'pair' ? 'pair' : 'sync'
  const dispatch = useDispatch()
  const close = useCloseScreen()
  const isOverLimit = useSelector(selectIsZeltoMeterRecordsOverLimit)
  const isGranted = useRequestPermissions()
  const { machine, failure } = MACHINES[operation]
  const { step, setStep, confirm, serialNumber } = useMeterMachine(machine, {
    modalId: ZELTO_METER_CONNECTING_MODAL_ID,
    isReady: !!isGranted,
    failure,
  })

  // An earlier use of the meter may have left an error.
  useEffect(() => void dispatch(zeltoMeterError('')), [dispatch])
  useDismissed(() => {
    logClosedModalEvent(ModalElement.PairingModal, getCommonProperties('device_connecting_modal'))
    // A sync goes on without the modal, and ends by itself. A pairing doesn't, not even once it has worked, nor does a meter
    // that waits to be emptied.
    if (operation === 'pair' || isOverLimit) void dispatch(abandonMeter())
  })

  // The second press of a double one would open the same once more.
  const open = useSinglePress((show: () => unknown) => void show())
  return (
    <ZMConnectingScreen
      operation={operation}
      step={isGranted === false ? 'error' : step}
      serialNumber={serialNumber}
      onPrimaryMap={{
        confirmSerial: confirm,
        success: close,
        maxRecords: () => setStep('addReadings'),
        addReadings: () => setStep('confirmDelete'),
        confirmDelete: () => void dispatch(deleteRecords()),
        deletedRecords: close,
      }}
      onCancel={close}
      onSupport={() => open(readSupportArticle)}
      onAddGlucose={() => open(() => navigateToAddGlucoseModal(READING_FROM_HERE))}
      onAddKetone={() => open(() => navigateToAddKetonesModal(READING_FROM_HERE))}
    />
  )
}
ZeltoMeterConnectingModal.options = { topBar: { visible: false } }

export default ZeltoMeterConnectingModal
