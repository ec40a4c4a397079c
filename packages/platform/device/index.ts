/*
 * Gathers details of the app and the phone from Expo's modules. They are read once at loading,
 * except for the id and the time zone, which are looked up on each call.
 */
import * as Application from 'expo-application'
import * as Device from 'expo-device'
import { Platform } from 'react-native'
import { getTimeZone } from './timeZone'
import type { DeviceInfo } from './types'

/** Information about the app and the phone. */
export const device: DeviceInfo = {
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  model: Device.modelName ?? '',
  systemVersion: Device.osVersion ?? '',
  totalMemory: Device.totalMemory,
  bundleId: Application.applicationId ?? '',
  // iOS may give no id, which becomes an empty string.
  getUniqueId: async () =>
    Platform.OS === 'android'
      ? Application.getAndroidId()
      : ((await Application.getIosIdForVendorAsync()) ?? ''),
  getTimeZone,
}
