import { messages } from '@zelto/translations/messages'
import { useSelector } from '../../../store/hooks'
import { selectIsBluetoothEnabled } from '../../../store/slices/bluetooth'
import { RotatingSyncIcon } from './RotatingSyncIcon'
import { useSyncPhase } from './useSyncPhase'

const ICON = { width: 12, height: 12 }

/** The properties of a button that starts a sync and shows how it goes. */
export const useCommonZeltoMeterSyncProps = () => {
  const isBluetoothOn = useSelector(selectIsBluetoothEnabled)
  const { isAvailable, messageKey } = useSyncPhase()
  const disabled = !isBluetoothOn || !isAvailable
  return {
    labelMessage: messages[messageKey],
    disabled,
    style: { opacity: disabled ? 0.5 : 1 },
    iconBefore: <RotatingSyncIcon svgProps={ICON} isAnimated={!isAvailable} />,
  }
}
