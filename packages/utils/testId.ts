import { device } from '@zelto/platform/device'
import { platformName } from '@zelto/platform/name'

const ANDROID_PREFIX = `${device.bundleId}:id/`

/**
 * The test id for the native view of a component, as the test tools of each platform expect it: on Android with the app's id in
 * front, in browsers none.
 */
export const tID = (id?: string) => {
  if (!id || platformName === 'web') return undefined
  const bare = id.startsWith(ANDROID_PREFIX) ? id.slice(ANDROID_PREFIX.length) : id
  return platformName === 'android' ? ANDROID_PREFIX + bare : bare
}
