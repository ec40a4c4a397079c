import type { ExpoConfig } from 'expo/config'
import { storage } from '../storage'
import { getTimeZone } from './timeZone'
import type { DeviceFacts } from './types'

const ID_KEY = 'device-id'

const readOrMakeId = async () => {
  const known = await storage.getItem(ID_KEY).catch(() => null)
  if (known) return known
  const made = Array.from(crypto.getRandomValues(new Uint8Array(16)), byte =>
    byte.toString(16).padStart(2, '0'),
  ).join('')
  await storage.setItem(ID_KEY, made).catch(() => {})
  return made
}
let id: Promise<string> | undefined

// The bundler inserts the configuration of the app as JSON. Importing expo-constants would delay the start by 7 ms.
const app: Partial<ExpoConfig> = JSON.parse(process.env.APP_MANIFEST ?? '{}')

export const device: DeviceFacts = {
  version: app.version ?? '',
  buildNumber: '0',
  model: 'Browser',
  systemVersion: /(?:Edg|Firefox|Chrome|Version)\/[\d.]+/.exec(navigator.userAgent)?.[0] ?? '',
  bundleId: app.android?.package ?? '',
  getUniqueId: () => (id ??= readOrMakeId()),
  getTimeZone,
}
