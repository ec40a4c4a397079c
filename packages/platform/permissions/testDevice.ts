import { Platform } from 'react-native'
import type { PlatformName } from '../name'

/** What the device says of each permission, and what the person answers if they are asked. */
export type PermissionTable = Record<string, [state: string, answer?: string]>

/** A phone for tests, which mock `react-native-permissions` and `@zelto/platform/name` by what is below. */
export const testDevice = {
  permissions: {} as PermissionTable,
  /** Everything that the person saw, in order. */
  seen: [] as string[],
}

export const testPlatform = {
  platformName: 'ios' as PlatformName,
  isIOS: () => testPlatform.platformName === 'ios',
  isAndroid: () => testPlatform.platformName === 'android',
  hasNativeDriver: true,
}

/** Tests continue on a phone with this system, such as "android 32". */
export const switchDevice = (system: string, permissions: PermissionTable) => {
  const [platformName, version] = system.split(' ')
  testPlatform.platformName = platformName as PlatformName
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(Number(version))
  Object.assign(testDevice, { permissions, seen: [] })
}

const nameOf = (id: string) => id.split('.')[2]!

const ask = (ids: string[], reason = '') => {
  testDevice.seen.push(`asks for ${ids.map(nameOf).join(', ')}${reason}`)
  return ids.map(id => testDevice.permissions[nameOf(id)]![1])
}

const byId = (ids: string[], states: unknown[]) =>
  Object.fromEntries(ids.map((id, index) => [id, states[index]]))

export const testPermissions = {
  checkMultiple: async (ids: string[]) =>
    byId(
      ids,
      ids.map(id => testDevice.permissions[nameOf(id)]![0]),
    ),
  requestMultiple: async (ids: string[]) => byId(ids, ask(ids)),
  request: async (id: string, { title }: { title: string }) => ask([id], `: ${title}`)[0],
  openSettings: async () => void testDevice.seen.push('the settings'),
}
