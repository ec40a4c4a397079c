import { renderHook } from '@testing-library/react-native'
import { choosePictures, takePicture } from '@zelto/platform/pictures'
import { storage } from '@zelto/platform/storage'
import { type ReactNode } from 'react'
import { IntlProvider } from 'react-intl'
import { Alert, Platform } from 'react-native'
import { type PermissionOptions, useCameraPermissions, usePhotoLibraryPermissions } from './permissions'
import { useImagePicker } from './useImagePicker'

const mockDevice = {
  /** What the device says of each permission, and what the person answers if they are asked. */
  permissions: {} as Record<string, [state: string, answer?: string]>,
  /** Everything that the person saw, in order. */
  seen: [] as string[],
}

jest.mock('@zelto/platform/name', () => {
  const name = {
    platformName: 'ios',
    isIOS: () => name.platformName === 'ios',
    isAndroid: () => name.platformName === 'android',
  }
  return name
})
jest.mock('react-native-permissions', () => {
  const read = (id: string) => mockDevice.permissions[id.split('.')[2]!]!
  const ask = (ids: string[], reason = '') => {
    mockDevice.seen.push(`asks for ${ids.map(id => id.split('.')[2]).join(', ')}${reason}`)
    return ids.map(id => read(id)[1])
  }
  const byId = (ids: string[], states: unknown[]) =>
    Object.fromEntries(ids.map((id, index) => [id, states[index]]))
  return {
    checkMultiple: async (ids: string[]) =>
      byId(
        ids,
        ids.map(id => read(id)[0]),
      ),
    requestMultiple: async (ids: string[]) => byId(ids, ask(ids)),
    request: async (id: string, { title }: { title: string }) => ask([id], `: ${title}`)[0],
  }
})
jest.mock('@zelto/platform/pictures', () => ({ choosePictures: jest.fn(), takePicture: jest.fn() }))

const wrapper = ({ children }: { children: ReactNode }) => <IntlProvider locale="en">{children}</IntlProvider>

const use = (system: string, permissions: typeof mockDevice.permissions) => {
  const [platformName, version] = system.split(' ')
  Object.assign(jest.requireMock('@zelto/platform/name'), { platformName })
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(Number(version))
  Object.assign(mockDevice, { permissions, seen: [] })
}

beforeEach(async () => {
  await storage.removeItem('camera-permission-message-shown')
  await storage.removeItem('photo-library-permission-message-shown')
  jest.spyOn(Alert, 'alert').mockImplementation(title => void mockDevice.seen.push(title))
})
afterEach(() => jest.restoreAllMocks())

const SETTINGS = 'Missing Permission'
const BOTH = 'asks for CAMERA, WRITE_EXTERNAL_STORAGE'
type Table = typeof mockDevice.permissions

test.each<[system: string, table: Table, answer: boolean, seen: string[]]>([
  ['ios 18', { CAMERA: ['granted'] }, true, []],
  ['ios 18', { CAMERA: ['unavailable'] }, false, ['Camera unavailable']],
  ['ios 18', { CAMERA: ['blocked'] }, false, [SETTINGS]],
  ['ios 18', { CAMERA: ['denied', 'granted'] }, true, ['asks for CAMERA: Camera Permission']],
  ['ios 18', { CAMERA: ['denied', 'blocked'] }, false, ['asks for CAMERA: Camera Permission', SETTINGS]],
  [
    'android 32',
    { CAMERA: ['denied', 'granted'], WRITE_EXTERNAL_STORAGE: ['denied', 'granted'] },
    true,
    [BOTH],
  ],
  [
    'android 32',
    { CAMERA: ['denied', 'granted'], WRITE_EXTERNAL_STORAGE: ['denied', 'denied'] },
    false,
    [BOTH, SETTINGS],
  ],
  [
    'android 32',
    { CAMERA: ['granted'], WRITE_EXTERNAL_STORAGE: ['denied', 'blocked'] },
    false,
    ['asks for WRITE_EXTERNAL_STORAGE', SETTINGS],
  ],
  ['android 32', { CAMERA: ['blocked'], WRITE_EXTERNAL_STORAGE: ['unavailable'] }, false, [SETTINGS]],
  [
    'android 33',
    { CAMERA: ['denied', 'granted'], WRITE_EXTERNAL_STORAGE: ['denied', 'blocked'] },
    true,
    ['asks for CAMERA'],
  ],
])('the camera on %s with %j: %s', async (system, table, answer, expected) => {
  use(system, table)
  const { result } = renderHook(() => useCameraPermissions(), { wrapper })
  expect(await result.current.requestCameraPermissions()).toBe(answer)
  expect(mockDevice.seen).toEqual(expected)
})

const LIBRARY = 'Photo library permission'

test.each<[system: string, table: Table, answer: boolean | 'limited', seen: string[]]>([
  ['ios 18', { PHOTO_LIBRARY: ['limited'] }, 'limited', []],
  ['ios 18', { PHOTO_LIBRARY: ['denied', 'limited'] }, 'limited', [`asks for PHOTO_LIBRARY: ${LIBRARY}`]],
  ['ios 18', { PHOTO_LIBRARY: ['unavailable'] }, false, ['Photo library unavailable']],
  [
    'android 32',
    { READ_EXTERNAL_STORAGE: ['denied', 'denied'] },
    false,
    [`asks for READ_EXTERNAL_STORAGE: ${LIBRARY}`, SETTINGS],
  ],
  ['android 33', { READ_EXTERNAL_STORAGE: ['denied', 'blocked'] }, true, []],
  // The permission service fails.
  ['ios 18', {}, false, ['Error']],
])('the photo library on %s with %j: %s', async (system, table, answer, expected) => {
  use(system, table)
  const { result } = renderHook(() => usePhotoLibraryPermissions(), { wrapper })
  expect(await result.current.requestPhotoLibraryPermissions()).toBe(answer)
  expect(mockDevice.seen).toEqual(expected)
})

// Two presses each, after a permission that was blocked before, and one that is refused now.
test.each<[system: string, camera: string[], library: string[]]>([
  ['ios 18', [SETTINGS, SETTINGS], [SETTINGS]],
  ['android 32', [SETTINGS], [SETTINGS]],
])(
  'an answer that persists on %s is explained only once, but for a blocked camera on iOS',
  async (system, camera, library) => {
    use(system, {
      CAMERA: ['blocked'],
      WRITE_EXTERNAL_STORAGE: ['granted'],
      PHOTO_LIBRARY: ['blocked'],
      READ_EXTERNAL_STORAGE: ['blocked'],
    })
    const options: PermissionOptions = { persistAnswer: true }
    const { result } = renderHook(
      () => ({ ...useCameraPermissions(options), ...usePhotoLibraryPermissions(options) }),
      { wrapper },
    )
    for (let press = 0; press < 2; press++) await result.current.requestCameraPermissions()
    expect(mockDevice.seen).toEqual(camera)
    mockDevice.seen = []
    for (let press = 0; press < 2; press++) await result.current.requestPhotoLibraryPermissions()
    expect(mockDevice.seen).toEqual(library)
  },
)

test('only a picture reaches the caller; a failure is told, a cancelled choice is not', async () => {
  use('ios 18', { CAMERA: ['granted'], PHOTO_LIBRARY: ['limited'] })
  const onPick = jest.fn()
  const { result } = renderHook(() => useImagePicker(onPick), { wrapper })
  const assets = [{ uri: 'file:///meal.jpg' }]
  jest.mocked(takePicture).mockResolvedValue({ didCancel: true })
  await result.current.openCamera()
  jest.mocked(takePicture).mockResolvedValue({ errorCode: 'others' })
  await result.current.openCamera()
  expect(onPick).not.toHaveBeenCalled()
  expect(mockDevice.seen).toEqual(['Error'])
  jest.mocked(choosePictures).mockResolvedValue({ assets })
  await result.current.openPhotoLibrary()
  expect(onPick).toHaveBeenCalledWith(assets)
})
