/*
 * Renders an applicant's Today under fake timers, lets the first load finish, then calls the
 * pull-down handler directly and checks that both the statuses and the GraphQL data are requested
 * again.
 */
import { act, screen } from '@testing-library/react-native'
import { RefreshControl } from 'react-native'
import { initialUserState } from '../../../store/slices/user'
import { renderScreen } from '../../../testing/renderScreen'
import { EnrollmentProvider } from '../EnrollmentContext'
import { EnrollmentToday } from './EnrollmentToday'

test('pulling the page down loads all anew', async () => {
  jest.useFakeTimers()
  const { requests } = renderScreen(
    <EnrollmentProvider>
      <EnrollmentToday />
    </EnrollmentProvider>,
    { state: { user: { ...initialUserState, zeltoId: 'z' } } },
  )
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
  // The biomarkers section shows only a skeleton until all sections are loaded, so the first load
  // has to end here.
  await wait(11_100)
  expect(screen.getByText('Biomarker Tracking')).toBeTruthy()
  // Drops the requests of the first load, so that the paths below can only come from the pull.
  requests.mockClear()
  act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh())
  await wait(1000)
  const paths = requests.mock.calls.map(([url]) => new URL(String(url)).pathname)
  expect(paths).toEqual(expect.arrayContaining(['/api/v1/all-enrollment-statuses', '/graphql']))
  expect(screen.UNSAFE_getByType(RefreshControl).props.refreshing).toBe(false)
  jest.useRealTimers()
})
