import { fireEvent, render, screen } from '@testing-library/react-native'
import { type ReportDetails, setReportSink } from '@zelto/platform/crashReporter'
import FadeInImage from './FadeInImage'

const reports: [unknown, ReportDetails][] = []
beforeAll(() => setReportSink((...report) => reports.push(report)))

const uri = 'https://my.example.com/a.png?signature=secret#part'

test('a spinner stands there only while the picture loads', () => {
  render(<FadeInImage testID="image" source={{ uri }} />)
  const isTurning = (event: string) => {
    fireEvent(screen.getByTestId('image'), event)
    return screen.queryByTestId('activity-indicator') !== null
  }
  expect(['loadStart', 'load', 'loadStart'].map(isTurning)).toEqual([true, false, true])
})

test.each([
  [{ uri }, `Failed to load ${uri} (404)`, 'https://my.example.com/a.png', false],
  [
    { uri, headers: { Authorization: 'secret' } },
    // The platform may encode the address differently.
    'Response{code=404, url=https://my.example.com/a.png?signature=%73ecret}',
    'https://my.example.com/a.png',
    true,
  ],
  [
    { uri: 'data:image/png;base64,secret' },
    'Failed: data:image/png;base64,secret',
    'data:image/png;base64',
    false,
  ],
])('a failed load of %j is reported without secrets', (source, error, address, hasAuthToken) => {
  reports.length = 0
  render(<FadeInImage testID="image" source={source} />)
  fireEvent(screen.getByTestId('image'), 'error', { nativeEvent: { error } })
  expect(reports).toEqual([
    [
      new Error('Error loading image'),
      { extra: { uri: address, hasAuthToken, error: expect.stringContaining(address) } },
    ],
  ])
  expect(JSON.stringify(reports)).not.toContain('ecret')
})
