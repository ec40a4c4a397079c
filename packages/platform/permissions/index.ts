import { Platform } from 'react-native'
import {
  checkMultiple,
  openSettings,
  type Permission,
  request,
  requestMultiple,
} from 'react-native-permissions'
import { isAndroid } from '../name'
import type { AskPermission, Facility, PermissionAnswer, Rationale } from './types'

export type { PermissionAnswer } from './types'

const PERMISSIONS: Record<Facility, Record<'ios' | 'android', Permission[]>> = {
  camera: {
    ios: ['ios.permission.CAMERA'],
    // The second one is needed because each new photo is also saved in the photo library.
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

/** Since Android 13 nobody can grant these permissions, and photos can be chosen and saved without them. */
const isObsolete = (permission: Permission) =>
  permission.endsWith('EXTERNAL_STORAGE') && Number(Platform.Version) >= 33

/** Asks the person for all of these permissions. A rationale is only possible in a question about a single one. */
const requestAll = async (permissions: Permission[], rationale?: Rationale) => {
  const [permission] = permissions
  if (!permission || !rationale) return requestMultiple(permissions)
  return { [permission]: await request(permission, rationale) }
}

export const askPermission: AskPermission = async (facility, rationale) => {
  const permissions = PERMISSIONS[facility][isAndroid() ? 'android' : 'ios']
  const needed = permissions.filter(permission => !isObsolete(permission))

  const checked = await checkMultiple(needed)
  const statuses = Object.values(checked)
  if (statuses.includes('blocked')) return 'blocked'
  if (statuses.includes('unavailable')) return 'unavailable'

  // The library calls a permission "denied" as long as the person can be asked for it.
  const undecided = needed.filter(permission => checked[permission] === 'denied')
  // On Android the camera needs two permissions. They are asked for in one request, which can't have a rationale. It's left out even
  // if only one of the two is undecided.
  const canExplain = permissions.length === 1
  const answers = undecided.length ? await requestAll(undecided, canExplain ? rationale : undefined) : {}

  const finalStatuses = Object.values({ ...checked, ...answers })
  if (finalStatuses.every(status => status === 'granted')) return 'granted'
  // The request may also report "blocked", which Android finds out only now. To callers that is the same as a refusal: they tell
  // the person about the system's settings in both cases.
  return finalStatuses.includes('limited') ? 'limited' : 'refused'
}

const METER_PERMISSIONS: Permission[] = ['android.permission.ACCESS_FINE_LOCATION']

const METER_PERMISSIONS_SINCE_ANDROID_12: Permission[] = [
  ...METER_PERMISSIONS,
  'android.permission.BLUETOOTH_SCAN',
  'android.permission.BLUETOOTH_CONNECT',
]

/** Asks for all permissions that the search for the blood meter needs. iOS asks by itself when Bluetooth is first used. */
export const askForMeterAccess = async (): Promise<PermissionAnswer> => {
  if (!isAndroid()) return 'granted'
  const isAndroid12 = Number(Platform.Version) >= 31
  const needed = isAndroid12 ? METER_PERMISSIONS_SINCE_ANDROID_12 : METER_PERMISSIONS
  const areGranted = (statuses: Record<string, string>) =>
    needed.every(permission => statuses[permission] === 'granted')

  if (areGranted(await checkMultiple(needed))) return 'granted'
  // Android 12 ignores a question about the precise location unless it's also about the approximate one.
  const statuses = await requestMultiple([...needed, 'android.permission.ACCESS_COARSE_LOCATION'])
  if (areGranted(statuses)) return 'granted'
  return needed.some(permission => statuses[permission] === 'blocked') ? 'blocked' : 'refused'
}

/** Opens the app's page in the settings of the system. */
export const openAppSettings = () => openSettings()
