import * as Updates from 'expo-updates'
import { device } from '../device'
import type { GetRunningUpdate } from './types'

export const getRunningUpdate: GetRunningUpdate = async () => {
  if (!Updates.updateId || Updates.isEmbeddedLaunch) return undefined
  const { metadata } = Updates.manifest as { metadata?: { message?: string } }
  return { appVersion: device.version, description: metadata?.message }
}
