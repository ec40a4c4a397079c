/*
 * Submits tickets to a faked support service and checks the request that arrives there, the
 * result, and what is reported after a failure. The faked file contents and upload tokens carry
 * the address of their picture along, so the tokens in the final request tell which pictures got
 * through. Tests of a ticket that succeeds with pictures share `send`, which makes the common
 * checks and returns the comment for the rest.
 */
import { setReportSink } from '@zelto/platform/crashReporter'
import { isAndroid } from '@zelto/platform/name'
import { setEnrollmentUser } from '../store/creators/enrollment'
import { initialUserState } from '../store/slices/user'
import { answerWith, refusal } from '../testing/answers'
import { testStore } from '../testing/testStore'
import { submitTicket } from './submitTicket'

jest.mock('@zelto/platform/configuration', () => ({
  nativeConfiguration: { ZENDESK_URL: 'https://support.example' },
}))
jest.mock('@zelto/platform/fileTransfer', () => ({
  disposeTransferSession: async () => {},
  readFile: async (uri: string) => `content of ${uri}`,
}))
// `isAndroid` returns undefined, which counts as not Android, until a test sets it.
jest.mock('@zelto/platform/name', () => ({
  ...jest.requireActual<object>('@zelto/platform/name'),
  isAndroid: jest.fn(),
}))
// A phone that doesn't tell everything.
jest.mock('react-native-device-info', () => ({
  ...jest.requireActual<object>('react-native-device-info/jest/react-native-device-info-mock'),
  // This one rejects, while `getModel` throws at once. Either way the ticket must still go out,
  // with 'unknown' for the fact.
  getCarrier: async () => {
    throw new Error('No SIM card')
  },
  getModel: () => {
    throw new Error('No model')
  },
}))

/**
 * The tests share this array, so one that causes a report on its way has to empty it. The last
 * test expects exactly one.
 */
const reports: unknown[] = []
setReportSink((...report) => reports.push(report))

const ticket = {
  subject: 'My insulin',
  description: 'I take 10 units\n\n',
  attachments: [{ uri: 'file:///cache/a.jpg' }, { uri: 'file:///cache/b.jpg' }],
}
const ana = { userId: 7, fullName: 'Ana Ruiz', email: 'ana@example.com' }
const submit = () => testStore({ user: { ...initialUserState, ...ana } }).dispatch(submitTicket(ticket))

const UPLOADS = 'POST /api/v2/uploads'
const REQUESTS = 'POST /api/v2/requests'
const upload = ({ body }: RequestInit) => ({ upload: { token: `token of ${String(body)}` } })
const tokens = ticket.attachments.map(({ uri }) => `token of content of ${uri}`)

/** Answers the calls of a ticket, and returns the one with its text. */
const send = async (uploads: unknown) => {
  const requests = answerWith({ [UPLOADS]: uploads, [REQUESTS]: {} })
  expect(await submit()).toBe(true)
  // With 'omit', `fetch` sends no cookies along to the support service.
  for (const [, init] of requests.mock.calls) expect(init!.credentials).toBe('omit')
  // The uploads are awaited before the request is made, so the last call is the ticket itself.
  const { request } = JSON.parse(String(requests.mock.lastCall![1]!.body))
  const { requester, subject, comment } = request
  expect([requester, subject]).toEqual([{ name: ana.fullName, email: ana.email }, ticket.subject])
  return comment
}

test('a ticket goes without the pictures that are refused, and says so, but not if the line is bad', async () => {
  // Only the first upload is refused, so 2 - 1 = 1 picture is missing and the token of the second
  // remains.
  const refuseFirst = jest.fn(upload).mockImplementationOnce(refusal(422, {}) as never)
  const { body, uploads } = await send(refuseFirst)
  expect(uploads).toEqual([tokens[1]])
  expect(body).toMatch(/^I take 10 units\s+\(Without 1 of 2 screenshots, which were refused\)\n\n-{18}\n/)

  // Unlike the 422, a 503 doesn't just cost a picture: it ends the whole submission, and no ticket
  // goes out.
  answerWith({ [UPLOADS]: refusal(503, {}), [REQUESTS]: {} })
  expect(await submit()).toBe(false)
  reports.length = 0
})

test('applicants, who have no profile as patients, are named, too', async () => {
  const store = testStore()
  // The store has no full name of a patient, so the name is joined from these two parts.
  store.dispatch(setEnrollmentUser({ firstName: 'Taylor', lastName: 'Hill', primaryEmail: 'th@example.com' }))
  const requests = answerWith({ [REQUESTS]: {} })
  await store.dispatch(submitTicket({ ...ticket, attachments: [] }))
  const { request } = JSON.parse(String(requests.mock.lastCall![1]!.body))
  expect(request.requester).toEqual({ name: 'Taylor Hill', email: 'th@example.com' })
})

test.each([
  ['iOS', false, 24],
  ['Android', true, 32],
])('on %s a ticket ends with what is known of the device', async (_, isOnAndroid, facts) => {
  jest.mocked(isAndroid).mockReturnValue(isOnAndroid)
  const { body, uploads } = await send(upload)
  expect(uploads).toEqual(tokens)
  // The description ends with two line breaks and the annotation begins with two, which makes
  // three empty lines. As no picture is missing, no note stands between them.
  const lines = body.split('\n')
  expect(lines.slice(0, 7)).toEqual([
    'I take 10 units',
    '',
    '',
    '',
    '------------------',
    'Device Info:',
    'userId: 7',
  ])
  // The user's id is among the first seven lines and not counted here. Android adds 8 facts to the
  // 24 of iOS.
  expect(lines.slice(7)).toHaveLength(facts)
  expect(lines).toEqual(expect.arrayContaining(['Model: unknown', 'Carrier: unknown', 'Is Tablet: false']))
  expect(lines.includes('API Level: -1')).toBe(isOnAndroid)
})

test('the report of a failed ticket says nothing of what a person has written', async () => {
  // The refusal repeats a word of the subject. The report may only tell lengths: 10 for the
  // subject, and 17 for the description, whose two line breaks count.
  answerWith({ [UPLOADS]: upload, [REQUESTS]: refusal(422, { error: 'insulin' }) })
  expect(await submit()).toBe(false)
  expect(reports).toHaveLength(1)
  expect(JSON.stringify(reports)).toMatch(/"subjectLength":10,"descriptionLength":17,"numOfAttachments":2/)
  expect(JSON.stringify(reports)).not.toMatch(/insulin|units/)
})
