import { act, screen } from '@testing-library/react-native'
import { shell } from '@zelto/platform/navigation/shell'
import { makeScreenContext, ScreenContext } from '@zelto/platform/navigation/useShell'
import { RefreshControl } from 'react-native'
import {
  ENROLLMENT_TODAY_SCREEN_NAME,
  LOADING_ENROLLMENT_DATA_SCREEN_ID,
} from '../../../navigation/screenIds'
import { loadEnrollmentStatusesSuccess } from '../../../store/creators/enrollment'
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
  await wait(11_100)
  expect(screen.getByText('Biomarker Tracking')).toBeTruthy()
  requests.mockClear()
  act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh())
  await wait(1000)
  const paths = requests.mock.calls.map(([url]) => new URL(String(url)).pathname)
  expect(paths).toEqual(expect.arrayContaining(['/api/v1/all-enrollment-statuses', '/graphql']))
  expect(screen.UNSAFE_getByType(RefreshControl).props.refreshing).toBe(false)
  jest.useRealTimers()
})

test('who is put on the waitlist meanwhile is led to the page that says so, once Today is in view', () => {
  const context = makeScreenContext('', ENROLLMENT_TODAY_SCREEN_NAME)
  const { store } = renderScreen(
    <ScreenContext.Provider value={context}>
      <EnrollmentProvider>
        <EnrollmentToday />
      </EnrollmentProvider>
    </ScreenContext.Provider>,
  )
  const load = (isWaitlisted: boolean) =>
    act(
      () =>
        void store.dispatch(
          loadEnrollmentStatusesSuccess({
            user: { phoneVerified: true },
            tasks: { earlyQualification: { isComplete: true } },
            opsTasks: { deployment: { isWaitlisted } },
          }),
        ),
    )
  load(false)
  act(() => context.visibleName.set(undefined))
  load(true)
  expect(shell.get().root).toBeNull()
  act(() => context.visibleName.set(ENROLLMENT_TODAY_SCREEN_NAME))
  expect(shell.get().root?.id).toBe(LOADING_ENROLLMENT_DATA_SCREEN_ID)
  screen.unmount()
})
