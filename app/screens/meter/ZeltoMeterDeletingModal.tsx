import { ZMConnectingScreen } from '@zelto/experiences/zeltoMeter/ZMConnectingScreen'
import { type ScreenProps, useCloseScreen, useDismissed } from '@zelto/platform/navigation'
import { noop } from '@zelto/utils/noop'
import { abandonMeter, deleteRecords } from '../../actions/meter/zeltoMeterActions'
import { ZELTO_METER_DELETING_MODAL_ID } from '../../navigation/screenIds'
import { useModalScreen } from '../../navigation/screenTracking'
import { useDispatch } from '../../store/hooks'
import { deleting } from './meterMachines'
import { useMeterMachine } from './useMeterMachine'

/** Deletes all readings from the blood meter, once `startDeleteMeterData` has begun to look for it. */
const ZeltoMeterDeletingModal = ({ componentId }: ScreenProps) => {
  useModalScreen(componentId)
  const dispatch = useDispatch()
  const close = useCloseScreen()
  const { step, serialNumber } = useMeterMachine(deleting, { modalId: ZELTO_METER_DELETING_MODAL_ID })
  useDismissed(() => void dispatch(abandonMeter()))
  return (
    <ZMConnectingScreen
      operation="delete"
      step={step}
      serialNumber={serialNumber}
      onPrimaryMap={{ confirmDelete: () => void dispatch(deleteRecords()), deletedRecords: close }}
      onCancel={close}
      // No step of a deletion offers it.
      onSupport={noop}
    />
  )
}
ZeltoMeterDeletingModal.options = { topBar: { visible: false } }

export default ZeltoMeterDeletingModal
