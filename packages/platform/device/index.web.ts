import type { ExpoConfig } from 'expo/config'
import { storage } from '../storage'
import { getTimeZone } from './timeZone'
import type { DeviceInfo } from './types'

const ID_KEY = 'device-id'

const readOrCreateId = async () => {
  const storedId = await storage.getItem(ID_KEY).catch(() => null)
  if (storedId) return storedId
  const newId = Array.from(crypto.getRandomValues(new Uint8Array(16)), byte =>
    byte.toString(16).padStart(2, '0'),
  ).join('')
  await storage.setItem(ID_KEY, newId).catch(() => {})
  return newId
}
let id: Promise<string> | undefined

// The bundler inserts the configuration of the app as JSON. Importing expo-constants would delay the start by 7 ms.
const app: Partial<ExpoConfig> = JSON.parse(process.env.APP_MANIFEST ?? '{}')

export const device: DeviceInfo = {
  version: app.version ?? '',
  buildNumber: '0',
  model: 'Browser',
  systemVersion: /(?:Edg|Firefox|Chrome|Version)\/[\d.]+/.exec(navigator.userAgent)?.[0] ?? '',
  totalMemory: null,
  bundleId: app.android?.package ?? '',
  getUniqueId: () => (id ??= readOrCreateId()),
  getTimeZone,
}
