/*
 * Runs `openPdf` against a simulated phone and compares what the person would notice, in order.
 * The mocks for sharing, for opening files and for system links, as well as the dialogs, write to
 * `testDevice.seen`. `mockDownload` stands for the network, and `mockFolders` for what exists on
 * the disk. A test first picks the system and its permissions with `switchDevice`, then calls
 * `openPdf`.
 */
import { setReportSink } from '@zelto/platform/crashReporter'
import type * as device from '@zelto/platform/permissions/testDevice'
import { type PermissionTable, switchDevice, testDevice } from '@zelto/platform/permissions/testDevice'
import { Alert, Linking } from 'react-native'
import { logoutRequest, refreshSuccess } from '../../store/creators/auth'
import { answerWith } from '../../testing/answers'
import { testStore } from '../../testing/testStore'
import { openPdf } from './openPdf'

// The factory loads the device itself, because Jest runs it before the imports of this module are
// ready.
jest.mock(
  '@zelto/platform/name',
  () => jest.requireActual<typeof device>('@zelto/platform/permissions/testDevice').testPlatform,
)
jest.mock(
  'react-native-permissions',
  () => jest.requireActual<typeof device>('@zelto/platform/permissions/testDevice').testPermissions,
)
jest.mock('react-native/Libraries/Share/Share', () => ({
  __esModule: true,
  default: {
    share: async ({ url }: { url: string }) => {
      const { testDevice: phone } = jest.requireActual<typeof device>(
        '@zelto/platform/permissions/testDevice',
      )
      phone.seen.push(`shares ${url}`)
    },
  },
}))
jest.mock('expo-intent-launcher', () => ({
  startActivityAsync: async (_: string, { type, data, flags }: Record<string, any>) => {
    const { testDevice: phone } = jest.requireActual<typeof device>('@zelto/platform/permissions/testDevice')
    // Android's `Intent.FLAG_GRANT_READ_URI_PERMISSION` is 1.
    phone.seen.push(flags & 1 ? `${type}: ${data}` : 'a file that the other app may not read')
  },
}))

const mockDownload = jest.fn()
const mockFolders = new Set<string>()
jest.mock('expo-file-system', () => {
  class Entry {
    uri: string
    constructor(...parts: (string | Entry)[]) {
      this.uri = parts.map(part => (part instanceof Entry ? part.uri : part)).join('/')
    }
    get contentUri() {
      return this.uri.replace('file:', 'content:')
    }
    get exists() {
      return mockFolders.has(this.uri)
    }
    create = () => void mockFolders.add(this.uri)
    delete = () => void mockFolders.delete(this.uri)
    static downloadFileAsync = async (address: string, file: Entry, options: { headers: object }) => {
      // Waiting for the mock lets a test fail the download, or log out while it is under way.
      await mockDownload(address, options.headers)
      return file
    }
  }
  return { File: Entry, Directory: Entry, Paths: { cache: 'file:///cache' } }
})

const reports: unknown[] = []
setReportSink(report => reports.push(report))

const WEBSITE = 'http://localhost:3000'
const PORTAL = 'http://localhost:3011'
const granted = { READ_EXTERNAL_STORAGE: ['granted'], WRITE_EXTERNAL_STORAGE: ['granted'] } as PermissionTable
const refused = { ...granted, READ_EXTERNAL_STORAGE: ['denied', 'denied'] } as PermissionTable

let store: ReturnType<typeof testStore>
beforeEach(() => {
  store = testStore()
  reports.length = 0
  mockFolders.clear()
  mockDownload.mockReset()
  // The person closes each dialog at once.
  jest.spyOn(Alert, 'alert').mockImplementation((title, _message, _buttons, options) => {
    testDevice.seen.push(title)
    options?.onDismiss?.()
  })
  jest
    .spyOn(Linking, 'openURL')
    .mockImplementation(async address => void testDevice.seen.push(`the system: ${address}`))
})

const folder = 'application/pdf: content:///cache/ZELTO'
/**
 * Begins with the same characters as `WEBSITE` but doesn't belong to it, so comparing only the
 * beginnings would send the token elsewhere.
 */
const foreign = 'http://localhost:3000.other.example/a.pdf'

// The file's name comes from the last part of the path: "?v=2" is dropped, and a path without a
// last part gives "download". Encoded slashes and backslashes become "_", so that "..%2F" can't
// lead out of the folder. An empty address does nothing at all.
test.each<[system: string, permissions: PermissionTable, address: string, seen: string[]]>([
  ['android 32', granted, `${WEBSITE}/resources/meal-plan.pdf?v=2`, [`${folder}/meal-plan.pdf`]],
  ['android 32', granted, `${WEBSITE}/..%2F..%2Fshared_prefs%5Ca.pdf`, [`${folder}/_.._shared_prefs_a.pdf`]],
  ['android 32', granted, `${WEBSITE}/?file=pdf`, [`${folder}/download`]],
  ['android 32', refused, `${WEBSITE}/a.pdf`, ['asks for READ_EXTERNAL_STORAGE', 'Permissions Needed']],
  // Nobody can grant them any more, and it works without.
  ['android 33', {}, `${WEBSITE}/a.pdf`, [`${folder}/a.pdf`]],
  ['android 33', {}, foreign, [`the system: ${foreign}`]],
  ['ios 18', {}, `${WEBSITE}/a.pdf`, [`the system: ${WEBSITE}/a.pdf`]],
  // Nobody but the app has the token that the portal asks for.
  ['android 33', {}, `${PORTAL}/a.pdf`, [`${folder}/a.pdf`]],
  ['ios 18', {}, `${PORTAL}/a.pdf`, ['shares file:///cache/ZELTO/a.pdf']],
  ['android 33', {}, '', []],
])('%s with %j opens %s', async (system, permissions, address, seen) => {
  switchDevice(system, permissions)
  await openPdf({ pathname: address })
  expect(testDevice.seen).toEqual(seen)
  // Rows that open the address outside the app have no download, and the loop then checks nothing.
  for (const [from, headers] of mockDownload.mock.calls) {
    expect(from).toBe(address)
    expect(headers).toMatchObject({ Authorization: 'token', 'Content-Type': 'application/pdf' })
  }
})

test('a token that has run out is renewed for the download', async () => {
  switchDevice('android 33', {})
  // In seconds, not milliseconds: one hour from now. The token therefore still looks valid, and it
  // is the 401 that causes the renewal.
  const expiration = Date.now() / 1000 + 3600
  store.dispatch(refreshSuccess('token', expiration, 'refresh'))
  answerWith({ 'POST /api/v1/refresh_token': { token: 'new', refreshToken: 'next', expiration } })
  // Only the first attempt fails. `sendWithToken` then calls its callback again with the new
  // token, and that download succeeds.
  mockDownload.mockRejectedValueOnce(new Error('response has status: 401'))
  await openPdf({ pathname: `${WEBSITE}/a.pdf` })
  expect(mockDownload.mock.calls.map(([, { Authorization }]) => Authorization)).toEqual(['token', 'new'])
  expect(testDevice.seen).toEqual([`${folder}/a.pdf`])
})

test('a failed download says so, unless a logout came first, which also leaves no file behind', async () => {
  switchDevice('android 33', {})
  mockDownload.mockRejectedValueOnce(new Error('response has status: 404'))
  await openPdf({ pathname: `${WEBSITE}/a.pdf` })
  // Nothing clears this list further down, so finding the same single entry again means that no
  // file was opened and no second dialog appeared.
  expect(testDevice.seen).toEqual(['Unknown Error'])
  expect(reports).toHaveLength(1)

  // The logout happens before the download resolves. `isSameSession` then gives false, and
  // `openPdf` disposes of the transfer session instead of opening the file.
  mockDownload.mockImplementationOnce(async () => void store.dispatch(logoutRequest()))
  await openPdf({ pathname: `${WEBSITE}/a.pdf` })
  expect(testDevice.seen).toEqual(['Unknown Error'])
  expect([...mockFolders]).toEqual([])

  // The last store is logged out. A new session has to exist first, so that the logout below can
  // end it.
  store = testStore()
  mockDownload.mockImplementationOnce(async () => {
    store.dispatch(logoutRequest())
    // Here the download fails after the logout, which leads through the `catch` of `download`: the
    // dialog is left out there.
    throw new Error('response has status: 404')
  })
  await openPdf({ pathname: `${WEBSITE}/a.pdf` })
  expect(testDevice.seen).toEqual(['Unknown Error'])
})
