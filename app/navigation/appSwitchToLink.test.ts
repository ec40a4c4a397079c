import { isAndroid } from '@zelto/platform/name'
import { openWebBrowser } from '@zelto/platform/webBrowser'
import { Alert, Linking } from 'react-native'
import { appSwitchToLink } from './appSwitchToLink'

jest.mock('@zelto/platform/name', () => ({
  ...jest.requireActual('@zelto/platform/name'),
  isAndroid: jest.fn(),
}))
jest.mock('@zelto/platform/webBrowser', () => ({ openWebBrowser: jest.fn() }))

const browse = jest.mocked(openWebBrowser)
const openOutside = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)

test.each([
  ['Android', 'https://my.zelto.example/tos', browse],
  ['Android', 'https://my.staging.zelto.example/tos', browse],
  ['Android', 'https://visits.example.com/room', openOutside],
  ['an iPhone', 'https://my.zelto.example/tos', openOutside],
])('on %s %s leaves the app', async (phone, address, opens) => {
  jest.mocked(isAndroid).mockReturnValue(phone === 'Android')
  browse.mockClear()
  openOutside.mockClear()
  await appSwitchToLink(address)
  expect([...browse.mock.calls, ...openOutside.mock.calls]).toEqual([[address]])
  expect(opens).toHaveBeenCalled()
})

test('if no browser opens the page of the website, a dialog says so', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {})
  jest.mocked(isAndroid).mockReturnValue(true)
  browse.mockRejectedValueOnce(new Error('There is no browser'))
  await appSwitchToLink('https://my.zelto.example/tos')
  expect(alert.mock.lastCall![0]).toBe('Could not open webpage')
})
