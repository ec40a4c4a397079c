import { Colors } from '@zelto/theme/colors'
import { messages } from '@zelto/translations/messages'
import { useSelector } from '../../../store/hooks'
import { selectIsBluetoothEnabled } from '../../../store/slices/bluetooth'
import { RotatingSyncIcon } from './RotatingSyncIcon'
import { useSyncPhase } from './useSyncPhase'

const ICON = { width: 12, height: 12, stroke: Colors.oxygenBlue700 }

/**
 * Returns the common properties of the two buttons that start a sync with the blood meter: the one in the meter's card, and the
 * one in the reminder below it. During a sync, the label says what is happening, the
 * icon turns, and the button is disabled. The button is also disabled while Bluetooth is off.
 */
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
