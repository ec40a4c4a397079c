/*
 * Reads facts about the phone and returns them as one record under readable names. Three tables
 * map names to reader functions. The collector merges them, starts all readers together and waits
 * for the slowest, and a reader that fails costs only its own entry.
 */
import * as info from 'react-native-device-info'
import { isAndroid } from '../name'

/** Functions that read a fact each, by the name under which support sees it. */
type Facts = Record<string, () => unknown>

const FACTS: Facts = {
  'Application Name': info.getApplicationName,
  Brand: info.getBrand,
  'Build Number': info.getBuildNumber,
  'Bundle Id': info.getBundleId,
  'Device Id': info.getDeviceId,
  'Device Type': info.getDeviceType,
  Model: info.getModel,
  'System Name': info.getSystemName,
  'System Version': info.getSystemVersion,
  'App Version': info.getVersion,
  'Has Notch': info.hasNotch,
  'Is Tablet': info.isTablet,
}

const ANDROID_FACTS: Facts = {
  'API Level': info.getApiLevel,
  'Base OS': info.getBaseOs,
  Bootloader: info.getBootloader,
  Display: info.getDisplay,
  Hardware: info.getHardware,
  Incremental: info.getIncremental,
  'Max Memory': info.getMaxMemory,
  'Is Airplane Mode': info.isAirplaneMode,
}

const CURRENT_FACTS: Facts = {
  'Battery Level': info.getBatteryLevel,
  Carrier: info.getCarrier,
  'Device Name': info.getDeviceName,
  'Free Disk Storage': info.getFreeDiskStorage,
  Manufacturer: info.getManufacturer,
  'Total Disk Capacity': info.getTotalDiskCapacity,
  'Total Memory': info.getTotalMemory,
  'Used Memory': info.getUsedMemory,
  'User Agent': info.getUserAgent,
  'Is Battery Charging': info.isBatteryCharging,
  'Is Landscape': info.isLandscape,
  'Is Pin Or Fingerprint Set': info.isPinOrFingerprintSet,
}

/** Collects what support wants to know about a phone with a problem. Facts that can't be read are undefined. */
export const collectDeviceMetaData = async (): Promise<Record<string, unknown>> => {
  // Spreading `false` adds nothing, so on other platforms the Android names are missing from the
  // record rather than undefined.
  const facts = { ...FACTS, ...(isAndroid() && ANDROID_FACTS), ...CURRENT_FACTS }
  const read = async ([name, readFact]: [string, () => unknown]) => {
    try {
      // Some readers return promises. Without `await` the record would hold the promise itself,
      // and its rejection would bypass the `catch`.
      return [name, await readFact()]
    } catch {
      return [name, undefined]
    }
  }
  // No `read` call rejects, so `Promise.all` always gets a pair for each name.
  return Object.fromEntries(await Promise.all(Object.entries(facts).map(read)))
}
