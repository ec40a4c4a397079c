/*
 * Checks which address a lesson opens, whether the token goes with it, and which clicks a press
 * records. The web view and `logClickEvent` are replaced by mocks that keep what they were given.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { type WebViewProps } from '@zelto/platform/webView'
import { renderScreen } from '../../testing/renderScreen'
import { settle } from '../../testing/settle'
import { ResourceWebView } from './ResourceWebView'
import SkillsScreen from './SkillsScreen'

/**
 * Jest moves `jest.mock` above the imports, and its factory may only use outer variables whose
 * names begin with `mock`.
 */
let mockView: WebViewProps
jest.mock('@zelto/platform/webView', () => ({
  WebView: (props: WebViewProps) => {
    mockView = props
    return null
  },
}))

const mockClicks: unknown[][] = []
// Everything but `logClickEvent` stays real, so the properties are still built by the actual code.
jest.mock('../../analytics/events', () => ({
  ...jest.requireActual('../../analytics/events'),
  logClickEvent: (element: string, { destination_path }: { destination_path: string }) =>
    mockClicks.push([element, destination_path]),
}))

const SITE = 'http://localhost:3000'

test.each([
  ['/skills/sleep', `${SITE}/skills/sleep`, true],
  [`${SITE}/skills/sleep?x=1`, `${SITE}/skills/sleep?x=1`, true],
  ['@other.example/', `${SITE}/@other.example/`, true],
  ['https://other.example/', 'https://other.example/', false],
  [`${SITE}@other.example/`, `${SITE}@other.example/`, false],
])('the lesson %s is %s, and gets the token: %s', (uri, address, getsToken) => {
  renderScreen(<ResourceWebView source={{ uri }} />)
  expect(mockView.source.uri).toBe(address)
  expect(mockView.source.headers?.Authorization).toBe(getsToken ? 'token' : undefined)
})

test('a press on a lesson is recorded for the experience and for the screen', async () => {
  renderScreen(<SkillsScreen componentId="/skills" />, {
    answers: {
      'GET /api/v1/actions/templates': [{ id: 'sleep', title: 'Sleep well', url: '/skills/sleep' }],
    },
  })
  await settle()
  fireEvent.press(screen.getByText('Sleep well'))
  // One press gives two entries: the first from the shared experience, the second from
  // `openLesson`.
  expect(mockClicks).toEqual([
    ['Skills Home Tile', '/skills/sleep'],
    ['Skills Item Button', '/skills/sleep'],
  ])
})
