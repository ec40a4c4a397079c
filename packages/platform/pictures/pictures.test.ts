/*
 * Checks how picked photos and overlapping calls are handled, with the image picker replaced by
 * mocks. The module under test remembers a pending call between tests, so each call has to be
 * answered or run out of time before the next can open anything.
 */
import { type Asset, launchCamera, launchImageLibrary } from 'react-native-image-picker'
import { choosePicture, takePicture } from '.'

jest.mock('react-native-image-picker', () => ({ launchCamera: jest.fn(), launchImageLibrary: jest.fn() }))

const options = { mediaType: 'photo', quality: 0.6, maxWidth: 1000, maxHeight: 1000 } as const
const choose = () => choosePicture({ ...options, selectionLimit: 1 })

test.each<[string, Asset, object]>([
  [
    'a photo',
    { uri: 'file:///a.jpg', fileSize: 9000, width: 600, height: 800 },
    { assets: expect.anything() },
  ],
  [
    'one that an iPhone has only in the cloud',
    { uri: 'file:///a.jpg', width: 0, height: 0 },
    { errorCode: 'others' },
  ],
  [
    'the same on Android',
    { uri: 'file:///a.jpg', fileSize: 0, width: -1, height: -1 },
    { errorCode: 'others' },
  ],
])('the photo library gives %s', async (_name, asset, expected) => {
  jest.mocked(launchImageLibrary).mockResolvedValue({ assets: [asset] })
  const picked = await choose()
  expect(picked).toMatchObject(expected)
  // `toMatchObject` ignores extra properties, so this makes sure that an error comes without the
  // unusable picture.
  expect(!picked.assets).toBe('errorCode' in expected)
})

test('nothing opens while a photo still comes out of the cloud, but not for ever', async () => {
  jest.useFakeTimers()
  const photo = { assets: [{ uri: 'file:///a.jpg', fileSize: 9000 }] }
  const answers: ((answer: typeof photo) => void)[] = []
  jest.mocked(launchImageLibrary).mockImplementation(() => new Promise(resolve => answers.push(resolve)))
  jest.mocked(launchCamera).mockResolvedValue(photo)
  const take = () => takePicture({ ...options, saveToPhotos: true })

  const chosen = choose()
  expect(await take()).toEqual({ didCancel: true })
  answers[0]!(photo)
  // The order matters: waiting for `chosen` first ends the pending call, and only then can the
  // camera open.
  expect([await chosen, await take()]).toEqual([photo, photo])

  // This one is never answered.
  void choose()
  jest.advanceTimersByTime(119_000)
  expect(await take()).toEqual({ didCancel: true })
  // Now exactly 120,000 ms have passed. The limit is exclusive, so the unanswered call no longer
  // blocks the camera.
  jest.advanceTimersByTime(1000)
  expect(await take()).toEqual(photo)
  jest.useRealTimers()
})
