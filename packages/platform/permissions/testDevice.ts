// A simulated phone for tests of code that asks for permissions. Such a test replaces two modules by objects from here:
//
//   `react-native-permissions`  by `testPermissions`
//   `@zelto/platform/name`      by `testPlatform`

import { Platform } from 'react-native'
import type { PlatformName } from '../name'

/**
 * For each permission its status, and the answer that the person gives when they are asked for it. The key is the last part of
 * the permission's id: "CAMERA" for "ios.permission.CAMERA" and for "android.permission.CAMERA".
 */
export type PermissionTable = Record<string, [status: string, answer?: string]>

export const testDevice = {
  permissions: {} as PermissionTable,
  /** Everything that the person has seen on the phone, in order. Tests add what their own mocks show. */
  seen: [] as string[],
}

export const testPlatform = {
  platformName: 'ios' as PlatformName,
  isIOS: () => testPlatform.platformName === 'ios',
  isAndroid: () => testPlatform.platformName === 'android',
  hasNativeDriver: true,
}

/** Starts again with a phone of this system and version, such as "android 32", on which nothing has been seen yet. */
export const switchDevice = (system: string, permissions: PermissionTable) => {
  const [platformName, version] = system.split(' ')
  testPlatform.platformName = platformName as PlatformName
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(Number(version))
  Object.assign(testDevice, { permissions, seen: [] })
}

const keyOf = (id: string) => id.split('.').at(-1)!
const entryOf = (id: string) => {
  const entry = testDevice.permissions[keyOf(id)]
  if (!entry) throw new Error(`The test has to say what the phone's status of ${keyOf(id)} is`)
  return entry
}
const statusOf = (id: string) => entryOf(id)[0]
const answerOf = (id: string) => {
  const [, answer] = entryOf(id)
  if (!answer) throw new Error(`The test has to say what the person answers about ${keyOf(id)}`)
  return answer
}

const mapIds = (ids: string[], valueOf: (id: string) => string) =>
  Object.fromEntries(ids.map(id => [id, valueOf(id)]))

export const testPermissions = {
  checkMultiple: async (ids: string[]) => mapIds(ids, statusOf),
  requestMultiple: async (ids: string[]) => {
    testDevice.seen.push(`asks for ${ids.map(keyOf).join(', ')}`)
    return mapIds(ids, answerOf)
  },
  request: async (id: string, rationale: { title: string }) => {
    testDevice.seen.push(`asks for ${keyOf(id)}: ${rationale.title}`)
    return answerOf(id)
  },
  openSettings: async () => void testDevice.seen.push('the settings'),
}
