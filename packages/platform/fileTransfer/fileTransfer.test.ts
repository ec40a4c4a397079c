/*
 * Encodes a form with the classes that phones use, to check what `appendFile` puts into a request
 * body. It also searches the native sources of expo-file-system for the error text that
 * `withStatus` parses. Nothing is uploaded or downloaded.
 */
import { readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { appendFile } from '.'

jest.mock('expo-file-system', () => ({
  File: jest.fn((uri: string) => ({ bytes: async () => new TextEncoder().encode(`content of ${uri}`) })),
}))

// What phones have in place of the form and the `fetch` of Node.
const PhoneFormData = jest.requireActual('react-native/Libraries/Network/FormData').default
jest.requireActual('expo/src/winter/FormData').installFormDataPatch(PhoneFormData)
const { convertFormDataAsync } = jest.requireActual('expo/src/winter/fetch/convertFormData')

test('phones send the content of a file under the name and the type that are given', async () => {
  const form = new PhoneFormData()
  await appendFile(form, 'photo', 'file:///IMG_7.HEIC', 'photo.jpg', 'image/jpeg')
  const { body } = await convertFormDataAsync(form, 'boundary')
  expect(new TextDecoder().decode(body).split('\r\n')).toEqual([
    '--boundary',
    'content-disposition: form-data; name="photo"; filename="photo.jpg"',
    'content-type: image/jpeg',
    '',
    'content of file:///IMG_7.HEIC',
    '--boundary--',
    '',
  ])
})

test.each([
  'ios/FileSystemDownload.swift',
  'android/src/main/java/expo/modules/filesystem/FileSystemDownload.kt',
])('the error of a refused download has the status where `downloadFile` reads it: %s', file => {
  // The Swift and Kotlin code can't run in Jest, so its text is searched instead. `withStatus`
  // finds 404 in "response has status: 404"; with other wording it would return the error without
  // a `status`.
  const library = dirname(require.resolve('expo-file-system/package.json'))
  expect(readFileSync(join(library, file), 'utf8')).toContain('"response has status')
})
