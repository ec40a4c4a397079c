/*
 * Runs the permission hooks, `useImagePicker` and its controls against a simulated phone. Each
 * test first calls `switchDevice` with a system and a table of permissions, then makes a request
 * and checks its answer. `testDevice.seen` records what the person would see, in order: the
 * system's questions and the titles of the alerts. Only the platform's name, the permission
 * library and the picture functions are replaced, so the code between them and the hooks really
 * runs.
 */
import { fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import type * as device from '@zelto/platform/permissions/testDevice'
import { type PermissionTable, switchDevice, testDevice } from '@zelto/platform/permissions/testDevice'
import { choosePicture, takePicture } from '@zelto/platform/pictures'
import { storage } from '@zelto/platform/storage'
import { type ReactNode } from 'react'
import { IntlProvider } from 'react-intl'
import { Alert } from 'react-native'
import { ImagePickerControls } from '../components/imagePicker/ImagePickerControls'
import { type PermissionOptions, useCameraPermissions, usePhotoLibraryPermissions } from './permissions'
import { useImagePicker } from './useImagePicker'

// Jest moves these calls above the imports, so the factories can't use imported values and load
// the test device themselves. `device` is imported only as a type.
jest.mock(
  '@zelto/platform/name',
  () => jest.requireActual<typeof device>('@zelto/platform/permissions/testDevice').testPlatform,
)
jest.mock(
  'react-native-permissions',
  () => jest.requireActual<typeof device>('@zelto/platform/permissions/testDevice').testPermissions,
)
jest.mock('@zelto/platform/pictures', () => ({ choosePicture: jest.fn(), takePicture: jest.fn() }))

const wrapper = ({ children }: { children: ReactNode }) => <IntlProvider locale="en">{children}</IntlProvider>

beforeEach(async () => {
  // `useCallOnce` remembers under these keys that a refusal was explained. A key left by one test
  // would silence the alert in the next.
  await storage.removeItem('camera-permission-message-shown')
  await storage.removeItem('photo-library-permission-message-shown')
  // The person closes each dialog at once.
  jest.spyOn(Alert, 'alert').mockImplementation((title, _message, _buttons, options) => {
    testDevice.seen.push(title)
    options?.onDismiss?.()
  })
})
afterEach(() => jest.restoreAllMocks())

const SETTINGS = 'Missing Permission'
/**
 * A single question for two permissions: up to Android 32 the camera also needs the right to write
 * to storage.
 */
const BOTH = 'asks for CAMERA, WRITE_EXTERNAL_STORAGE'

// The first entry of a list is the state before any question, the second the state after it. So
// `['denied', 'granted']` leads to a question and then true, while `['blocked']` leads straight to
// the settings alert. On Android 32 both permissions must be granted, and a blocked one outweighs
// an unavailable one. On Android 33 the blocked storage permission no longer matters.
test.each<[system: string, table: PermissionTable, answer: boolean, seen: string[]]>([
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
  switchDevice(system, table)
  const { result } = renderHook(() => useCameraPermissions(), { wrapper })
  expect(await result.current.requestCameraPermissions()).toBe(answer)
  expect(testDevice.seen).toEqual(expected)
})

const LIBRARY = 'Photo library permission'

// "limited" must reach the caller as it is, not as true. Android 33 needs no permission for the
// library, so the answer is true without a question, whatever the table says.
test.each<[system: string, table: PermissionTable, answer: boolean | 'limited', seen: string[]]>([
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
  switchDevice(system, table)
  const { result } = renderHook(() => usePhotoLibraryPermissions(), { wrapper })
  expect(await result.current.requestPhotoLibraryPermissions()).toBe(answer)
  expect(testDevice.seen).toEqual(expected)
})

// Two presses each, after a permission that was blocked before, and one that is refused now.
test.each<[system: string, camera: string[], library: string[]]>([
  ['ios 18', [SETTINGS, SETTINGS], [SETTINGS]],
  ['android 32', [SETTINGS], [SETTINGS]],
])(
  'an answer that persists on %s is explained only once, but for a blocked camera on iOS',
  async (system, camera, library) => {
    switchDevice(system, {
      CAMERA: ['blocked'],
      WRITE_EXTERNAL_STORAGE: ['granted'],
      PHOTO_LIBRARY: ['blocked'],
      READ_EXTERNAL_STORAGE: ['blocked'],
    })
    // `alwaysExplained` names "blocked" for the camera on iOS, hence two alerts there. On Android
    // it names "refused", so a blocked camera is explained once. The library has no such
    // exception.
    const options: PermissionOptions = { persistAnswer: true }
    const { result } = renderHook(
      () => ({ ...useCameraPermissions(options), ...usePhotoLibraryPermissions(options) }),
      { wrapper },
    )
    // The presses wait for each other, because the second must find what the first has stored.
    for (let press = 0; press < 2; press++) await result.current.requestCameraPermissions()
    expect(testDevice.seen).toEqual(camera)
    testDevice.seen = []
    for (let press = 0; press < 2; press++) await result.current.requestPhotoLibraryPermissions()
    expect(testDevice.seen).toEqual(library)
  },
)

test('only a picture reaches the caller; a failure is told, a cancelled choice is not', async () => {
  switchDevice('ios 18', { CAMERA: ['granted'], PHOTO_LIBRARY: ['limited'] })
  const onPick = jest.fn()
  const { result } = renderHook(() => useImagePicker(onPick), { wrapper })
  const assets = [{ uri: 'file:///meal.jpg' }]
  jest.mocked(takePicture).mockResolvedValue({ didCancel: true })
  // A cancelled choice has neither pictures nor an `errorCode`, so it adds nothing to `seen`. The
  // one "Error" comes from the second call.
  await result.current.openCamera()
  jest.mocked(takePicture).mockResolvedValue({ errorCode: 'others' })
  await result.current.openCamera()
  expect(onPick).not.toHaveBeenCalled()
  expect(testDevice.seen).toEqual(['Error'])
  jest.mocked(choosePicture).mockResolvedValue({ assets })
  // "limited" is truthy, so the library opens with partial access too.
  await result.current.openPhotoLibrary()
  expect(onPick).toHaveBeenCalledWith(assets)
})

test('a double press opens the camera once', async () => {
  switchDevice('ios 18', { CAMERA: ['granted'] })
  // The test before has already called `takePicture`, and its calls must not count here.
  jest
    .mocked(takePicture)
    .mockReset()
    .mockResolvedValue({ assets: [{ uri: 'file:///meal.jpg' }] })
  const onChange = jest.fn()
  render(<ImagePickerControls onChange={onChange} />, { wrapper })
  fireEvent.press(screen.getByText('Take picture'))
  // Comes while the first press is still waiting for the permission. `useImagePicker` would open
  // the camera for each call, so the controls have to ignore this press.
  fireEvent.press(screen.getByText('Take picture'))
  await waitFor(() => expect(onChange).toHaveBeenCalledWith('file:///meal.jpg'))
  // Checked only after the picture has arrived, since the camera opens asynchronously.
  expect(takePicture).toHaveBeenCalledTimes(1)
})
