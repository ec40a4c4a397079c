import { device } from '@zelto/platform/device'
import { platformName } from '@zelto/platform/name'

const ANDROID_PREFIX = `${device.bundleId}:id/`

/** A test id as test tools find it on this platform: Android wants the app's name in it, the browser has none. */
export const tID = (id?: string) => {
  if (!id || platformName === 'web') return undefined
  const bare = id.startsWith(ANDROID_PREFIX) ? id.slice(ANDROID_PREFIX.length) : id
  return platformName === 'android' ? ANDROID_PREFIX + bare : bare
}
