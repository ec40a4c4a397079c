import { Platform } from 'react-native'
import {
  checkMultiple,
  openSettings,
  type Permission,
  request,
  requestMultiple,
} from 'react-native-permissions'
import { isAndroid } from '../name'
import type { AskPermission, Facility, PermissionAnswer } from './types'

export type { PermissionAnswer } from './types'

const PERMISSIONS: Record<Facility, Record<'ios' | 'android', Permission[]>> = {
  camera: {
    ios: ['ios.permission.CAMERA'],
    // The second one is for the photos that are added to the library.
    android: ['android.permission.CAMERA', 'android.permission.WRITE_EXTERNAL_STORAGE'],
  },
  photoLibrary: {
    ios: ['ios.permission.PHOTO_LIBRARY'],
    android: ['android.permission.READ_EXTERNAL_STORAGE'],
  },
  files: {
    ios: [],
    android: ['android.permission.READ_EXTERNAL_STORAGE', 'android.permission.WRITE_EXTERNAL_STORAGE'],
  },
}

/** Since Android 13 nobody can grant these, and photos can be chosen and added without them. */
const isObsolete = (permission: Permission) =>
  permission.endsWith('EXTERNAL_STORAGE') && Number(Platform.Version) >= 33

export const askPermission: AskPermission = async (facility, rationale) => {
  const all = PERMISSIONS[facility][isAndroid() ? 'android' : 'ios']
  const needed = all.filter(permission => !isObsolete(permission))
  const states = await checkMultiple(needed)
  const inState = (state: string) => needed.filter(permission => states[permission] === state)
  if (inState('blocked').length) return 'blocked'
  if (inState('unavailable').length) return 'unavailable'

  const undecided = inState('denied')
  const [first] = undecided
  // A question about several permissions can't have a rationale.
  if (first && all.length === 1) states[first] = await request(first, rationale)
  else if (first) Object.assign(states, await requestMultiple(undecided))
  if (inState('granted').length === needed.length) return 'granted'
  return inState('limited').length ? 'limited' : 'refused'
}

const METER_PERMISSIONS: Permission[] = ['android.permission.ACCESS_FINE_LOCATION']

const METER_PERMISSIONS_SINCE_ANDROID_12: Permission[] = [
  ...METER_PERMISSIONS,
  'android.permission.BLUETOOTH_SCAN',
  'android.permission.BLUETOOTH_CONNECT',
]

/** Asks for all that a search for the blood meter needs. iOS asks by itself when Bluetooth is first used. */
export const askForMeterAccess = async (): Promise<PermissionAnswer> => {
  if (!isAndroid()) return 'granted'
  const isAndroid12 = Number(Platform.Version) >= 31
  const needed = isAndroid12 ? METER_PERMISSIONS_SINCE_ANDROID_12 : METER_PERMISSIONS
  const areGranted = (states: Record<string, string>) =>
    needed.every(permission => states[permission] === 'granted')

  if (areGranted(await checkMultiple(needed))) return 'granted'
  // Android 12 ignores a question about the precise location alone.
  const states = await requestMultiple([...needed, 'android.permission.ACCESS_COARSE_LOCATION'])
  if (areGranted(states)) return 'granted'
  return needed.some(permission => states[permission] === 'blocked') ? 'blocked' : 'refused'
}

/** Opens the app's page in the settings of the system. */
export const openAppSettings = () => openSettings()
