import { enableNetworkProviderAsync, hasServicesEnabledAsync } from 'expo-location'
import { isAndroid } from '../name'
import type { TurnOnLocation } from './types'

// The builds for iOS don't contain expo-location (app/package.json). It is only loaded when it is used.
export const turnOnLocation: TurnOnLocation = async () => {
  if (!isAndroid() || (await hasServicesEnabledAsync())) return true
  return enableNetworkProviderAsync().then(
    () => true,
    () => false,
  )
}
