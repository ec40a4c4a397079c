/*
 * Runs the provider visit page against a fake web view, canned answers of the portal and a fake
 * clock. Each test opens the page with `open`, plays a booking or a return to the app, moves the
 * clock with `wait`, and then checks what is on the screen, in the store or among the requests.
 * The answers are functions that read local variables, so a test changes what the portal says by
 * assigning to them between two waits.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { setReportSink } from '@zelto/platform/crashReporter'
import type { WebViewProps } from '@zelto/platform/webView'
import { ZeltoLaunchDarklyClient } from '../../../flags/flagClient'
import { backgroundApp, foregroundApp } from '../../../store/creators/appState'
import { setEnrollmentUser } from '../../../store/creators/enrollment'
import { renderScreen } from '../../../testing/renderScreen'
import { EnrollmentProvider } from '../EnrollmentContext'
import ProviderVisit from './ProviderVisit'

/**
 * Holds the props of the latest render of the web view, so that tests can call its callbacks
 * themselves. The name has to begin with "mock": Jest moves `jest.mock` above the imports and lets
 * its factory use only outer variables with that prefix.
 */
let mockView: WebViewProps
jest.mock('@zelto/platform/webView', () => ({
  WebView: (props: WebViewProps) => {
    mockView = props
    return null
  },
}))

const CALLS = '/api/v1/scheduled_intake_calls'
/**
 * The last part, 7, is also the id in the path of the invitees request that `open` answers.
 */
const EVENT = 'https://service.example/scheduled_events/7'
const listOf = (...uris: string[]) => ({
  pagination: { count: uris.length },
  collection: uris.map(uri => ({ uri })),
})
const FORM = { pages: [{ heading: 'hpVisitScheduled', sections: [] }] }

/**
 * The async variant also lets promises settle between timers. `wait(0)` therefore finishes pending
 * requests without moving the clock.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

beforeEach(() => {
  jest.useFakeTimers()
  jest
    .spyOn(ZeltoLaunchDarklyClient, 'getBooleanFlag')
    .mockImplementation(async flag => flag === 'calendly-for-cic')
})
// `void` drops the object that `useRealTimers` returns, because a Jest hook may return only a
// promise or nothing.
afterEach(() => void jest.useRealTimers())

/** Opens the page for bookings. `readCalls` gives what the portal knows of the visit, or nothing while it can't be reached. */
const open = async (
  readCalls: () => object | undefined = () => listOf(),
  readForm: () => object = () => FORM,
) => {
  const { store, requests } = renderScreen(
    <EnrollmentProvider>
      <ProviderVisit componentId="visit" />
    </EnrollmentProvider>,
    {
      answers: {
        [`GET ${CALLS}`]: readCalls,
        [`GET ${CALLS}/7/invitees`]: listOf(`${EVENT}/invitees/12`),
        'GET /api/v1/forms/intake-call-confirmation': readForm,
        'POST /graphql': { data: { actions: { oneTimeActions: [] } } },
      },
    },
  )
  act(() => {
    store.dispatch(setEnrollmentUser({ zeltoId: 'ann', firstName: 'Ann', primaryEmail: 'ann@example.com' }))
  })
  await wait(0)
  return {
    store,
    // Plays the web view's move to an address with an invitee in it, which stands for a finished
    // booking.
    book: () => act(() => mockView.onAddress!('https://service.example/visit/invitees/12')),
    countSent: () => requests.mock.calls.filter(([url]) => String(url).endsWith('/graphql')).length,
  }
}

// The limit is 500 ms. Leaving at 499 ms must cancel the request for good, so the clock runs on
// for another second before the count is checked.
test('the card is checked off a moment after the booking, unless the person has left by then', async () => {
  const first = await open()
  first.book()
  await wait(499)
  screen.unmount()
  await wait(1000)
  expect(first.countSent()).toBe(0)

  const second = await open()
  second.book()
  await wait(500)
  expect(second.countSent()).toBe(1)
})

// Retries come a second apart and end after ten seconds. In the first half the portal can't be
// reached for 2.5 s, has an empty list until 5 s, and lists the visit by 6.5 s, which is still in
// time. In the second half it never lists the visit: the page is loading at 9.5 s, and at 10.5 s
// it shows a general confirmation without the form.
test('a booking that the portal has not heard of is asked for again, but not for ever', async () => {
  let calls: object | undefined = listOf()
  const { book } = await open(() => calls)
  calls = undefined
  book()
  await wait(2500)
  screen.getByTestId('loading-container')
  calls = listOf()
  await wait(2500)
  screen.getByTestId('loading-container')
  calls = listOf(EVENT)
  await wait(1500)
  screen.getByTestId('call-confirmation-form')
  screen.unmount()

  calls = listOf()
  const { book: bookAgain } = await open(() => calls)
  bookAgain()
  await wait(9500)
  screen.getByTestId('loading-container')
  await wait(1000)
  screen.getByText('Your Provider Video Visit is Scheduled')
  expect(screen.getByText('Back')).toBeTruthy()
})

test('the new time of a visit that was moved shows at the return to the app', async () => {
  let time = '9 AM'
  let calls = listOf(EVENT)
  const { store } = await open(
    () => calls,
    () => {
      const question = { key: 'at', type: 'dateTimeConfirmation', label: null, date: 'Today', time }
      return { pages: [{ sections: [{ questions: [question] }] }] }
    },
  )
  const comeBack = async () => {
    // Each change has its own `act`, so the page renders in the background state before it comes
    // to the foreground. The reload must not bring back the loading view, hence the check before
    // the wait.
    for (const change of [backgroundApp, foregroundApp]) act(() => void store.dispatch(change()))
    expect(screen.queryByTestId('loading-container')).toBeNull()
    await wait(100)
  }
  screen.getByText('9 AM')
  time = '4 PM'
  await comeBack()
  screen.getByText('4 PM')
  // The visit has begun, so the list no longer has it.
  calls = listOf()
  // The empty list gives no form, and `useBookedVisit` replaces its details only when there is
  // one, so the last known time stays.
  await comeBack()
  screen.getByText('4 PM')
})

test('reports of a page that has failed do not say who wanted to book', async () => {
  const reports = jest.fn()
  setReportSink(reports)
  await open()
  // Shows that the address does contain the email address, with "@" encoded as "%40". Without
  // this, the check of the reports below would prove little.
  expect(mockView.source.uri).toContain('ann%40example.com')
  mockView.onLoadEnd!(false)
  expect(reports).toHaveBeenCalledTimes(1)
  // The id, the first name and the email address all contain "ann", so one pattern that ignores
  // case covers the three.
  expect(JSON.stringify(reports.mock.calls)).not.toMatch(/ann/i)
})

// The answer for the invitee has only a `uri` and no calendar link. The press must then end in
// exactly one error alert.
test('a person whose visit has no link for the calendar hears that it was not added', async () => {
  const label = 'intakeCallConfirmationAddToGoogleCalendarButtonLabel'
  const { store } = await open(
    () => listOf(EVENT),
    () => ({ pages: [{ ...FORM.pages[0], nextButtonLabel: label }] }),
  )
  fireEvent.press(screen.getByText('Add to Google Calendar'))
  await wait(0)
  expect(store.getState().alerts.errors).toHaveLength(1)
})
