import { createSelector } from 'reselect'
import { type RootState } from './rootReducer'
import { selectIsZeltoMeterAvailable, selectIsZeltoMeterConnected } from './slices/zeltoMeter'

/** What the button that starts a sync with the blood meter shows. */
export interface SyncButtonProps {
  /** Whether the button can be pressed. */
  isAvailable: boolean
  /** The name of the button's text among the translated messages. */
  messageKey: 'syncMeter' | 'meterLooking' | 'meterConnecting' | 'meterSyncing'
}

const messageKeyFor = (
  isAvailable: boolean,
  isConnected: boolean,
  isDiscovered: boolean,
): SyncButtonProps['messageKey'] => {
  if (isDiscovered && !isConnected) return 'meterConnecting'
  if (isAvailable) return 'syncMeter'
  return isConnected ? 'meterSyncing' : 'meterLooking'
}

/** Returns the same object until the state of the button changes. */
export const selectSyncButtonProps = createSelector(
  selectIsZeltoMeterAvailable,
  selectIsZeltoMeterConnected,
  ({ zeltoMeter }: RootState) => !!zeltoMeter.discoveredDeviceIdentifier,
  (isAvailable, isConnected, isDiscovered): SyncButtonProps => ({
    isAvailable,
    messageKey: messageKeyFor(isAvailable, isConnected, isDiscovered),
  }),
)
