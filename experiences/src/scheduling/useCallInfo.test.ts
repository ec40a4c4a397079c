/*
 * Runs the hook against a fake `epGet` and checks the state in which a load ends. A test first
 * sets the replies with `answer`, then mounts the hook with `show` and looks at the outcome with
 * `read`. `refresh` starts another load in the same mounted hook, so what earlier loads found is
 * still there.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useCallInfo } from './useCallInfo'

const EVENT = { uri: 'https://service.example/scheduled_events/7' }
/**
 * The id ends at the `?`, so this gives 12, and `EVENT` gives 7. Both come back in the request
 * paths below.
 */
const INVITEE = { uri: `${EVENT.uri}/invitees/12?x=1` }
const listOf = (...collection: object[]) => ({ pagination: { count: collection.length }, collection })

/**
 * The hook's effect depends on `epGet`, so it has to be the same function on each render, or each
 * render would start a new load.
 */
const epGet = jest.fn(async (_path: string): Promise<unknown> => undefined)
const answer = (answers: Record<string, unknown>) =>
  epGet.mockImplementation(async path => {
    const found = Object.entries(answers).find(([start]) => path.startsWith(start))
    if (!found || found[1] instanceof Error) throw found?.[1] ?? new Error(`Nobody expects ${path}`)
    return found[1]
  })

const show = async (email?: string) => {
  const shown = renderHook(
    ({ lastRefreshed }: { lastRefreshed: number }) =>
      useCallInfo({ eventType: 'cic', epGet, user: { primaryEmail: email }, locale: 'es', lastRefreshed }),
    { initialProps: { lastRefreshed: 1 } },
  )
  // Lets the chain of requests, whose replies settle at once, run to its end before the state is
  // read.
  await act(async () => {})
  const read = () => {
    const { isLoadingUpcomingCall, isLoadingCallInviteeInfo, isLoadingCallSchema, ...info } =
      shown.result.current
    return { ...info, isLoading: isLoadingUpcomingCall || isLoadingCallInviteeInfo || isLoadingCallSchema }
  }
  return {
    read,
    refresh: async (lastRefreshed: number) => {
      shown.rerender({ lastRefreshed })
      await act(async () => {})
    },
  }
}

const CALLS = '/scheduled_intake_calls?event_type=cic'
const INVITEES = '/scheduled_intake_calls/7/invitees?is_in_spanish=true'
const FORM = '/forms/intake-call-confirmation?invitee_id=12&event_id=7&'

test('a call is found with its form, and stays known when a refresh fails', async () => {
  answer({
    [CALLS]: listOf(EVENT),
    [INVITEES]: { ...listOf(INVITEE), googleCalendarSchedulingLink: 'https://calendar.example/' },
    [FORM]: { pages: [{}] },
  })
  const { read, refresh } = await show('a@example.com')
  const known = {
    hasUpcomingCall: true,
    callConfirmationSchema: { pages: [{}] },
    googleCalendarSchedulingEventLink: 'https://calendar.example/',
    isLoading: false,
  }
  expect(read()).toMatchObject({ ...known, hasFailed: false })
  answer({ [CALLS]: new Error('Offline') })
  await refresh(2)
  expect(read()).toMatchObject({ ...known, hasFailed: true })
  // With a count of 0 there is no event id, so no further request is sent and this one reply is
  // enough.
  answer({ [CALLS]: listOf() })
  await refresh(3)
  expect(read()).toMatchObject({
    hasUpcomingCall: false,
    callConfirmationSchema: undefined,
    hasFailed: false,
    isLoading: false,
  })
})

// The result of the first request is stored before the second is sent, so `hasUpcomingCall` stays
// true when a later one fails.
test.each([
  ['no call', { [CALLS]: listOf() }, { hasUpcomingCall: false, hasFailed: false }],
  [
    'a call to which nobody is invited',
    { [CALLS]: listOf(EVENT), [INVITEES]: listOf() },
    { hasFailed: false },
  ],
  [
    'a call of which no more is known',
    { [CALLS]: listOf(EVENT) },
    { hasUpcomingCall: true, hasFailed: true },
  ],
  [
    'a form that can’t be shown',
    { [CALLS]: listOf(EVENT), [INVITEES]: listOf(INVITEE), [FORM]: {} },
    { hasUpcomingCall: true, hasFailed: true },
  ],
  ['a failure', {}, { hasUpcomingCall: false, hasFailed: true }],
])('the loading ends with %s', async (_name, answers, expected) => {
  answer(answers)
  expect((await show('a@example.com')).read()).toMatchObject({ isLoading: false, ...expected })
})

test('nothing is asked for somebody without an email address', async () => {
  // Calls from earlier tests would otherwise still be counted.
  epGet.mockClear()
  expect((await show()).read().isLoading).toBe(true)
  expect(epGet).not.toHaveBeenCalled()
})
