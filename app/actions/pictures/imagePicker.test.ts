/*
 * Checks what a press on the camera or library button leads to: a photo, a request for permission,
 * a dialog or a crash report. A simulated device supplies the permissions of a system version and
 * notes in `testDevice.seen` what the person sees; the dialogs are added to the same list, so
 * their order can be compared. The pictures themselves come from mocks.
 */
import { setReportSink } from '@zelto/platform/crashReporter'
import type * as device from '@zelto/platform/permissions/testDevice'
import { type PermissionTable, switchDevice, testDevice } from '@zelto/platform/permissions/testDevice'
import { choosePicture, takePicture } from '@zelto/platform/pictures'
import { storage } from '@zelto/platform/storage'
import { Alert } from 'react-native'
import { logoutRequest } from '../../store/creators/auth'
import { testStore } from '../../testing/testStore'
import { handleActionSheetSelection, handleImagePickerError } from './imagePicker'

// Jest moves these mocks above the imports, so the factories load the test device themselves
// instead of using an imported value.
jest.mock(
  '@zelto/platform/name',
  () => jest.requireActual<typeof device>('@zelto/platform/permissions/testDevice').testPlatform,
)
jest.mock(
  'react-native-permissions',
  () => jest.requireActual<typeof device>('@zelto/platform/permissions/testDevice').testPermissions,
)
jest.mock('@zelto/platform/pictures', () => ({ choosePicture: jest.fn(), takePicture: jest.fn() }))

const photo = { assets: [{ uri: 'file:///meal.jpg' }] }
const reports: unknown[][] = []
setReportSink((...report) => reports.push(report))

beforeEach(async () => {
  testStore()
  reports.length = 0
  // The hint about a missing permission is shown once and then remembered in storage. Without
  // this, a case would depend on those that ran before it.
  await storage.removeItem('image-picker-denied-message-shown')
  // The person closes each dialog at once.
  jest.spyOn(Alert, 'alert').mockImplementation((title, _message, _buttons, options) => {
    testDevice.seen.push(title)
    options?.onDismiss?.()
  })
  jest.mocked(takePicture).mockResolvedValue(photo)
  jest.mocked(choosePicture).mockResolvedValue(photo)
})
afterEach(() => jest.restoreAllMocks())

const CAMERA = 0
const LIBRARY = 1
const SETTINGS = 'Missing Permission'
/**
 * Android 32 asks for both permissions in one step, and both are needed: with the camera granted
 * but the storage denied, there is no photo.
 */
const BOTH = 'asks for CAMERA, WRITE_EXTERNAL_STORAGE'

// Two presses each.
test.each<[system: string, button: number, table: PermissionTable, photos: number, seen: string[]]>([
  ['ios 18', CAMERA, { CAMERA: ['granted'] }, 2, []],
  ['ios 18', CAMERA, { CAMERA: ['unavailable'] }, 0, ['Camera unavailable', 'Camera unavailable']],
  ['ios 18', CAMERA, { CAMERA: ['blocked'] }, 0, [SETTINGS]],
  [
    'ios 18',
    CAMERA,
    { CAMERA: ['denied', 'blocked'] },
    0,
    [
      'asks for CAMERA: Zelto Rovivi Camera Permission',
      SETTINGS,
      'asks for CAMERA: Zelto Rovivi Camera Permission',
    ],
  ],
  ['ios 18', LIBRARY, { PHOTO_LIBRARY: ['limited'] }, 2, []],
  ['ios 18', LIBRARY, { PHOTO_LIBRARY: ['unavailable'] }, 0, Array(2).fill('Photo library unavailable')],
  // The permission service fails.
  ['ios 18', LIBRARY, {}, 0, ['Error', 'Error']],
  [
    'android 32',
    CAMERA,
    { CAMERA: ['denied', 'granted'], WRITE_EXTERNAL_STORAGE: ['denied', 'denied'] },
    0,
    [BOTH, SETTINGS, BOTH],
  ],
  ['android 32', CAMERA, { CAMERA: ['blocked'], WRITE_EXTERNAL_STORAGE: ['unavailable'] }, 0, [SETTINGS]],
])('on %s, button %i with %j gives %i photos', async (system, button, table, photos, seen) => {
  switchDevice(system, table)
  const onImage = jest.fn()
  // One after the other, as the second press depends on what the first has stored. With a blocked
  // camera, only the first shows the hint, while an unavailable camera is told both times.
  for (let press = 0; press < 2; press++) await handleActionSheetSelection(onImage, undefined, button)
  expect(onImage.mock.calls).toEqual(Array(photos).fill([photo]))
  expect(testDevice.seen).toEqual(seen)
  // Only a failure of the permission service is reported, once for each press. Refused or
  // unavailable permissions are ordinary outcomes and give no report.
  expect(reports).toHaveLength(seen.filter(title => title === 'Error').length)
})

test('without a choice there is nothing to ask, and after a logout no photo', async () => {
  switchDevice('ios 18', { CAMERA: ['granted'] })
  const onImage = jest.fn()
  const onCancel = jest.fn()
  // Index 2 is neither of the two buttons, and undefined means that no index was given. Both count
  // as cancelling.
  for (const index of [2, undefined]) await handleActionSheetSelection(onImage, onCancel, index)
  expect(onCancel).toHaveBeenCalledTimes(2)
  const { dispatch } = testStore()
  // The session ends while the camera is open, so the photo arrives too late and must not be
  // handed on.
  jest.mocked(takePicture).mockImplementation(async () => {
    dispatch(logoutRequest())
    return photo
  })
  await handleActionSheetSelection(onImage, onCancel, CAMERA)
  expect(onImage).not.toHaveBeenCalled()
})

test('what goes wrong in the camera is told, and reported if nobody knows it', () => {
  switchDevice('ios 18', {})
  handleImagePickerError({ errorCode: 'camera_unavailable' })
  expect(reports).toEqual([])
  handleImagePickerError({ errorCode: 'others', errorMessage: 'No memory' })
  // Without an error code there is nothing to report, so the only report is that of 'others', with
  // its code and message.
  handleImagePickerError({})
  expect(testDevice.seen).toEqual(['Camera unavailable', 'Camera unavailable'])
  expect(reports).toEqual([
    [
      new Error('unknown error from image picker'),
      { extra: { errorCode: 'others', errorMessage: 'No memory' } },
    ],
  ])
})
