/*
 * Runs the phone's picture storage against files in memory. `mockFiles` stands for the whole disk,
 * cache and documents alike, and the mocked classes only compute addresses and look them up there.
 * Encryption really takes place, so the tests can tell a sealed copy from a readable picture. The
 * tests share these files and use different owners, names or folders to check what is kept,
 * restored or deleted.
 */
import { downloadPicture, deletePicture, savePictureCopy, restorePicturesAndCleanUp } from '.'

/** The content of each file, by its address. */
const mockFiles = new Map<string, Uint8Array>()
// Jest hoists this above the imports, when `mockFiles` has no value yet. That works because only
// the methods read it, and they run later.
jest.mock('expo-file-system', () => {
  class Entry {
    uri: string
    constructor(...parts: (string | Entry)[]) {
      this.uri = parts.map(part => (part instanceof Entry ? part.uri : part)).join('/')
    }
    get name() {
      return this.uri.split('/').at(-1)!
    }
  }
  class File extends Entry {
    get exists() {
      return mockFiles.has(this.uri)
    }
    bytes = async () => mockFiles.get(this.uri)!
    // Expo 57 writes at once, and Expo 59 later.
    write = async (bytes: Uint8Array) => {
      // The content arrives one timer later, so a caller that didn't await the write would find no
      // file.
      await new Promise(resolve => setTimeout(resolve))
      mockFiles.set(this.uri, bytes)
    }
    delete = () => void mockFiles.delete(this.uri)
    static downloadFileAsync = async (url: string, file: File) => {
      if (!url.endsWith('lunch.jpg')) throw new Error('Offline')
      mockFiles.set(file.uri, new TextEncoder().encode('My lunch'))
      return file
    }
  }
  class Directory extends Entry {
    exists = true
    create = () => {}
    list = () => {
      const within = [...mockFiles.keys()].filter(uri => uri.startsWith(`${this.uri}/`))
      const paths = within.map(uri => uri.slice(this.uri.length + 1).split('/'))
      // A longer path stands for a folder: seen from the documents,
      // `unsent-pictures/2/new.jpg.sealed` is listed as the directory `unsent-pictures`.
      return paths.map(([name, ...rest]) => new (rest.length ? Directory : File)(this.uri, name!))
    }
  }
  return { File, Directory, Paths: { document: 'file:///documents', cache: 'file:///cache' } }
})

const mockEntries = new Map<string, string>()
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockEntries.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => void mockEntries.set(key, value),
}))
// The browser's side of the library encrypts in earnest, also in Node.
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web'),
)

const put = (uri: string) => void mockFiles.set(uri, new TextEncoder().encode('My lunch'))
const textOf = (uri?: string) => new TextDecoder().decode(mockFiles.get(uri!))
const documents = () => [...mockFiles.keys()].filter(uri => uri.startsWith('file:///documents'))

test('a picture outlasts an empty cache, and among the documents nobody can read it', async () => {
  const uri = 'file:///cache/new.jpg'
  put(uri)
  await savePictureCopy('2', uri)
  mockFiles.delete(uri)
  // Each owner has a separate folder, so cleaning up for "1" must leave the copy of "2" alone.
  await restorePicturesAndCleanUp('1', [])
  expect(documents().map(textOf)).toEqual([expect.not.stringContaining('lunch')])

  const [place] = await restorePicturesAndCleanUp('2', [uri])
  expect(textOf(place)).toBe('My lunch')
  // `place` is the decrypted file, not the original address. The sealed copy is found all the
  // same, because its name depends only on the last part of the address, `new.jpg`.
  await deletePicture('2', place!)
  expect([...mockFiles]).toEqual([])
})

test('a picture that no message needs any more is forgotten', async () => {
  put('file:///cache/new.jpg')
  await savePictureCopy('2', 'file:///cache/new.jpg')
  // `other.jpg` has neither a file nor a copy, hence undefined. The original `new.jpg` stays in
  // the cache, so only the documents are checked below.
  expect(await restorePicturesAndCleanUp('2', ['file:///cache/other.jpg'])).toEqual([undefined])
  expect(documents()).toEqual([])
})

test('a picture of the website is on the device before it is sent again', async () => {
  const uri = await downloadPicture('https://example.com/lunch.jpg')
  expect(uri).toMatch('file:///cache/')
  expect(textOf(uri)).toBe('My lunch')
  // The mock throws "Offline" here, which `orUndefined` reports and turns into undefined.
  expect(await downloadPicture('https://example.com/gone.jpg')).toBeUndefined()
})
