/*
 * Reports an update only if it has an id and the app wasn't launched from its embedded code.
 */
import * as Updates from 'expo-updates'
import { device } from '../device'
import type { GetRunningUpdate } from './types'

export const getRunningUpdate: GetRunningUpdate = async () =>
  Updates.updateId && !Updates.isEmbeddedLaunch
    ? { appVersion: device.version, description: Updates.updateId }
    : undefined
