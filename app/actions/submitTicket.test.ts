import { setReportSink } from '@zelto/platform/crashReporter'
import { createRequest } from '@zelto/platform/helpCenter/createRequest'
import { isAndroid } from '@zelto/platform/name'
import { initialUserState } from '../store/slices/user'
import { testStore } from '../testing/testStore'
import { submitTicket } from './submitTicket'

jest.mock('@zelto/platform/helpCenter/createRequest', () => ({ createRequest: jest.fn() }))
jest.mock('@zelto/platform/name', () => ({
  ...jest.requireActual<object>('@zelto/platform/name'),
  isAndroid: jest.fn(),
}))
// A phone that doesn't tell everything.
jest.mock('react-native-device-info', () => ({
  ...jest.requireActual<object>('react-native-device-info/jest/react-native-device-info-mock'),
  getCarrier: async () => {
    throw new Error('No SIM card')
  },
  getModel: () => {
    throw new Error('No model')
  },
}))

const reports: unknown[] = []
setReportSink((...report) => reports.push(report))

const ticket = {
  subject: 'My insulin',
  description: 'I take 10 units\n\n',
  attachments: [{ uri: 'file:///cache/a.jpg' }],
}
const submit = () => testStore({ user: { ...initialUserState, userId: 7 } }).dispatch(submitTicket(ticket))

test.each([
  ['iOS', false, 24, 'file:///cache/a.jpg'],
  ['Android', true, 32, '/cache/a.jpg'],
])('on %s a ticket ends with what is known of the device', async (_, isOnAndroid, facts, path) => {
  jest.mocked(isAndroid).mockReturnValue(isOnAndroid)
  expect(await submit()).toBe(true)
  const [subject, body, attachments] = jest.mocked(createRequest).mock.lastCall!
  expect([subject, attachments]).toEqual([ticket.subject, [path]])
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
  expect(lines.slice(7)).toHaveLength(facts)
  expect(lines).toEqual(expect.arrayContaining(['Model: unknown', 'Carrier: unknown', 'Is Tablet: false']))
  expect(lines.includes('API Level: -1')).toBe(isOnAndroid)
})

test('the report of a failed ticket says nothing of what a person has written', async () => {
  jest.mocked(createRequest).mockRejectedValueOnce(new Error('The line is bad'))
  expect(await submit()).toBe(false)
  expect(reports).toHaveLength(1)
  expect(JSON.stringify(reports)).toMatch(/"subjectLength":10,"descriptionLength":17,"numOfAttachments":1/)
  expect(JSON.stringify(reports)).not.toMatch(/insulin|units/)
})
