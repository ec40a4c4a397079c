import { ZMConnectingScreen } from '@zelto/experiences/zeltoMeter/ZMConnectingScreen'
import { type ScreenProps, useCloseScreen, useDismissed } from '@zelto/platform/navigation'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { useEffect } from 'react'
import { deleteRecords } from '../../actions/meter/deleteRecords'
import { abandonMeter } from '../../actions/meter/zeltoMeterActions'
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

/** What the modal can do with the meter. `failure` begins the text of a crash report. */
const OPERATIONS = {
  pair: { machine: pairing, failure: 'Zelto device pairing failed' },
  sync: { machine: syncing, failure: 'Zelto device sync failed' },
}

/** For analytics: a full meter made the person type a reading. */
const FORM_ORIGIN = { origin: 'sync_modal_data_limit' }

const openSupportArticle = () => {
  logEventPressedSupportCenterLink(
    getCommonProperties(ZELTO_METER_CONNECTING_MODAL_ID, METER_SUPPORT_ARTICLE_URL),
  )
  void navigateToHelpCenterModal({ forwardedUrl: METER_SUPPORT_ARTICLE_URL })
}

interface Props extends ScreenProps {
  /** By default, the modal pairs a meter. */
  operation?: keyof typeof OPERATIONS
}

/**
 * Pairs the blood meter with this phone, or syncs its readings because the person has asked for it. Shows each step, and what
 * the person has to do. If the meter is full, they can also empty it here.
 */
const ZeltoMeterConnectingModal = ({ componentId, ...props }: Props) => {
  useModalScreen(componentId)
  // A link may open this modal with any text as the operation. All but "pair" mean a sync.
  const operation = (props.operation ?? 'pair') === 'pair' ? 'pair' : 'sync'
  const dispatch = useDispatch()
  const close = useCloseScreen()
  const isOverLimit = useSelector(selectIsZeltoMeterRecordsOverLimit)
  const access = useRequestPermissions()
  const { machine, failure } = OPERATIONS[operation]
  const { step, setStep, confirm, serialNumber } = useMeterMachine(machine, {
    modalId: ZELTO_METER_CONNECTING_MODAL_ID,
    isReady: access === 'granted',
    failure,
  })

  // An earlier operation may have left its error in the store.
  useEffect(() => void dispatch(zeltoMeterError('')), [dispatch])
  useDismissed(() => {
    logClosedModalEvent(ModalElement.PairingModal, getCommonProperties('device_connecting_modal'))
    // A sync continues without the modal, and disconnects the meter at its end.
    const isSyncContinuing = operation === 'sync' && !isOverLimit
    if (isSyncContinuing) return
    // A meter that was paired, or that is too full for a sync, would stay connected. This only disconnects it: it stays paired.
    void dispatch(abandonMeter())
  })

  // The buttons for another modal stay on the screen while that opens. A second press must not open it twice.
  const openOnce = useSinglePress((open: () => unknown) => void open())
  return (
    <ZMConnectingScreen
      operation={operation}
      step={access === 'denied' ? 'error' : step}
      serialNumber={serialNumber}
      // What the main button does in each step.
      onPrimaryMap={{
        confirmSerial: confirm,
        success: close,
        maxRecords: () => setStep('addReadings'),
        addReadings: () => setStep('confirmDelete'),
        confirmDelete: () => void dispatch(deleteRecords()),
        deletedRecords: close,
      }}
      onCancel={close}
      onSupport={() => openOnce(openSupportArticle)}
      onAddGlucose={() => openOnce(() => navigateToAddGlucoseModal(FORM_ORIGIN))}
      onAddKetone={() => openOnce(() => navigateToAddKetonesModal(FORM_ORIGIN))}
    />
  )
}
ZeltoMeterConnectingModal.options = { topBar: { visible: false } }

export default ZeltoMeterConnectingModal
