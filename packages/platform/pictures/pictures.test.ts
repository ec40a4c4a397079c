import { type Asset, launchImageLibrary } from 'react-native-image-picker'
import { choosePictures } from '.'

jest.mock('react-native-image-picker', () => ({ launchImageLibrary: jest.fn() }))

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
  const picked = await choosePictures({
    mediaType: 'photo',
    quality: 0.6,
    maxWidth: 1000,
    maxHeight: 1000,
    selectionLimit: 1,
  })
  expect(picked).toMatchObject(expected)
  expect(!picked.assets).toBe('errorCode' in expected)
})
