import { ZMConnectingScreen } from '@zelto/experiences/zeltoMeter/ZMConnectingScreen'
import { type ScreenProps, useCloseScreen, useDismissed } from '@zelto/platform/navigation'
import { noop } from '@zelto/utils/noop'
import { deleteRecords } from '../../actions/meter/deleteRecords'
import { abandonMeter, startDeleteMeterData } from '../../actions/meter/zeltoMeterActions'
import { ZELTO_METER_DELETING_MODAL_ID } from '../../navigation/screenIds'
import { useModalScreen } from '../../navigation/screenTracking'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectZeltoMeterError } from '../../store/slices/zeltoMeter'
import { deleting } from './meterMachines'
import { useMeterMachine } from './useMeterMachine'

/**
 * Deletes all readings from the blood meter, after the person has confirmed it. The caller dispatches `startDeleteMeterData`,
 * which searches for the meter, and opens this modal.
 */
const ZeltoMeterDeletingModal = ({ componentId }: ScreenProps) => {
  useModalScreen(componentId)
  const dispatch = useDispatch()
  const close = useCloseScreen()
  const { step, setStep, serialNumber } = useMeterMachine(deleting, {
    modalId: ZELTO_METER_DELETING_MODAL_ID,
    failure: 'Zelto device reset failed',
  })
  const hasFailed = useSelector(selectZeltoMeterError) !== ''
  useDismissed(() => void dispatch(abandonMeter()))
  const confirmDeletion = () => {
    if (serialNumber && !hasFailed) {
      dispatch(deleteRecords())
      return
    }
    // The connection was lost while the person was reading the warning, so the search begins again.
    setStep('looking')
    void dispatch(startDeleteMeterData())
  }
  return (
    <ZMConnectingScreen
      operation="delete"
      step={step}
      serialNumber={serialNumber}
      onPrimaryMap={{ confirmDelete: confirmDeletion, deletedRecords: close }}
      onCancel={close}
      // The steps of a deletion have no button for the support article.
      onSupport={noop}
    />
  )
}
ZeltoMeterDeletingModal.options = { topBar: { visible: false } }

export default ZeltoMeterDeletingModal
