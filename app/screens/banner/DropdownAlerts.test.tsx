import { act, fireEvent, screen, within } from '@testing-library/react-native'
import { alertError, alertSuccess } from '../../store/creators/alerts'
import { renderScreen } from '../../testing/renderScreen'
import { DropdownAlerts } from './DropdownAlerts'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const texts = () => screen.queryAllByRole('alert').map(alert => within(alert).getByText(/./).props.children)
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))

test('alerts leave the store and are shown one after the other, errors at once', () => {
  const { store } = renderScreen(<DropdownAlerts />)
  act(() => {
    for (const text of ['No Internet Connection', 'First', 'An Invariant Violation: x'])
      store.dispatch(alertError(text))
    store.dispatch(alertSuccess('Saved'))
  })
  expect(store.getState().alerts).toEqual({ successes: [], errors: [] })
  pass(50)
  expect(texts()).toEqual(['Saved'])
  pass(250)
  expect(texts()).toEqual(['First'])
  fireEvent(screen.getByRole('alert'), 'layout', { nativeEvent: { layout: { height: 60 } } })
  fireEvent.press(screen.getByText('First'))
  pass(1000)
  expect(texts()).toEqual(['Saved'])
  fireEvent(screen.getByRole('alert'), 'layout', { nativeEvent: { layout: { height: 60 } } })
  pass(5000)
  pass(1000)
  expect(texts()).toEqual([])
})
