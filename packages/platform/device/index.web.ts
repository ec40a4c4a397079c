import type { ExpoConfig } from 'expo/config'
import { storage } from '../storage'
import { getBrowserVersion } from './getBrowserVersion'
import { getTimeZone } from './timeZone'
import type { DeviceInfo } from './types'

const ID_KEY = 'device-id'

/**
 * Returns a random id that this browser keeps. If it can't store anything, there is a new one each time the page is
 * loaded.
 */
const readOrCreateId = async () => {
  const storedId = await storage.getItem(ID_KEY).catch(() => null)
  if (storedId) return storedId

  const randomBytes = crypto.getRandomValues(new Uint8Array(16))
  const newId = Array.from(randomBytes, byte => byte.toString(16).padStart(2, '0')).join('')
  await storage.setItem(ID_KEY, newId).catch(() => {})
  return newId
}

/** Shared by all calls, so that two first ones at the same time get the same id. */
let deviceId: Promise<string> | undefined

// The contents of app/app.json, which Expo's bundler inserts as JSON. `expo-constants` has them too, but importing it
// would delay the start by 7 ms.
const appConfig: Partial<ExpoConfig> = JSON.parse(process.env.APP_MANIFEST ?? '{}')

/** Information about the browser, in the places of what phones tell about themselves. */
export const device: DeviceInfo = {
  version: appConfig.version ?? '',
  buildNumber: '0',
  model: 'Browser',
  systemVersion: getBrowserVersion(navigator.userAgent),
  totalMemory: null,
  bundleId: appConfig.android?.package ?? '',
  getUniqueId: () => (deviceId ??= readOrCreateId()),
  getTimeZone,
}
