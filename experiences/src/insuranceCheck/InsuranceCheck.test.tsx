/*
 * Runs both versions of the insurance check as a person would use them, by pressing buttons and
 * filling in fields on rendered screens. `show` draws the check with a client that reads from the
 * table `records` and sends each save to the mock `save`, and it logs in `told` what the host's
 * callbacks hear. Tests change `records` between two presses to play the staff or the insurer,
 * because each read looks the path up anew. Time stands still except in `pass`, which `press` and
 * `show` use as well.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type RestClient } from '@zelto/components/context/clients'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import * as keyboardFocus from '@zelto/platform/keyboardFocus'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ComponentProps, StrictMode } from 'react'
import { STATUS_URL } from '../insurance/codeSystems'
import { EligibilityCheckExperience } from './EligibilityCheckExperience'
import { EligibilityCheckExperienceV2 } from './EligibilityCheckExperienceV2'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())
/**
 * `act` lets React apply the updates that timers and promises cause before the next line looks at
 * the screen. Even `pass(0)` is useful: it lets pending reads from the client arrive.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

const v = <Value,>(value: Value) => ({ value })
/**
 * Stored at time 1, while each `answer` has time 2, so the answers are newer and count as being
 * about this coverage. A test that stores a coverage with time 3 turns that round.
 */
const COVERAGE = {
  id: v('c1'),
  meta: { lastUpdated: { valueUs: 1 } },
  subscriberId: v('A1'),
  grouping: { plan: v('Juniper') },
  payor: [{ uri: v('Organization/o1') }],
}
/**
 * The default plan is the one in `COVERAGE`, so the insurer agrees with what is stored. Another
 * plan makes the answer differ from it, which gives the check something to correct.
 */
const answer = (code: string, plan = 'Juniper') => ({
  id: v(code),
  meta: { lastUpdated: { valueUs: 2 } },
  outcome: { coding: [{ system: v(STATUS_URL), code: v(code) }] },
  contained: [{ coverage: { grouping: { plan: v(plan) } } }],
})

/** Shows the check with what the portal has, and lists all that it is told and sent. */
const show = async (
  Check: typeof EligibilityCheckExperience | typeof EligibilityCheckExperienceV2,
  {
    answers = [],
    ...props
  }: { answers?: object[] } & Partial<ComponentProps<typeof EligibilityCheckExperienceV2>>,
  wrapper?: typeof StrictMode,
) => {
  const told: string[] = []
  const tell = (text: string) => void told.push(text)
  // Without answers there is no coverage either, and the check begins with the empty form. A path
  // set to undefined stands for data that can't be read.
  const records: Record<string, unknown> = {
    '/users/self': { firstName: 'Taylor', lastName: 'Hill', dateOfBirth: '1966-08-30', gender: 'f' },
    '/coverages': answers.length ? [COVERAGE] : [],
    '/eligibility_responses': answers,
    '/deployments': [],
    '/deployment_payors': [],
  }
  // Serves both `post` and `patch`. Only the person is written back, and the body replaces the
  // whole record. A test that needs a saved coverage to be found later has to put it into
  // `records` itself. An implementation set for one call skips the writing back, too.
  const save = jest.fn<Promise<unknown>, [string, unknown?]>(async (path, body) => {
    if (path === '/users/self') records[path] = body
    return COVERAGE
  })
  // Each call makes a new object over the same `records` and `save`, so `changeClient` changes
  // nothing but the client's identity.
  const makeClient = (): RestClient => ({ get: async path => records[path], post: save, patch: save })
  const check = (client: RestClient) => (
    <ZeltoContext theme={designTokens.base} client={client} zeltoId="z1">
      <Check
        {...props}
        trackPageViewed={path => tell(path)}
        trackButtonClicked={(path, label) => tell(`${path} ${label}`)}
        // A new function each time, as hosts write them.
        onContinue={() => tell('continue')}
        onSkip={() => tell('skip')}
      />
    </ZeltoContext>
  )
  const client = makeClient()
  const { rerender } = render(check(client), { wrapper })
  await pass(0)
  return {
    told,
    records,
    save,
    // The client stays the same, but the callbacks are new functions.
    drawAgain: () => rerender(check(client)),
    changeClient: async () => {
      rerender(check(makeClient()))
      await pass(0)
    },
    // `getByRole` throws unless exactly one button has this name, so each press also checks that
    // the button is on show.
    press: async (name: string) => {
      fireEvent.press(screen.getByRole('button', { name }))
      await pass(1)
    },
  }
}
const V1 = EligibilityCheckExperience
const V2 = EligibilityCheckExperienceV2
const NO = [answer('Ineligible')]
const YES = [answer('Eligible')]

// An ineligible person without a sponsor comes to "/timeout", whereas the tests below that leave
// out `isDTP` show "/troubleshooting" for the same answer.
test.each([
  ['1', V1, YES, { epLocation: 'hhApplication' }, ['/eligible', 'continue']],
  ['2', V2, YES, { epLocation: 'hhApplication' }, ['/eligible']],
  ['1', V1, NO, { epLocation: 'hhApplication', isDTP: true }, ['/timeout', 'continue']],
  ['2', V2, NO, { epLocation: 'hhApplication', isDTP: true }, ['/timeout', 'continue']],
  ['2', V2, NO, { epLocation: 'biApplication', isDTP: true }, ['/timeout']],
] as const)('version %s goes on by itself once at most (%#)', async (_, Check, answers, props, expected) => {
  // Within it React runs each effect twice.
  const { told, drawAgain } = await show(Check, { answers: [...answers], ...props }, StrictMode)
  // An effect that depends on the identity of `onContinue` would run again here and go on a second
  // time.
  drawAgain()
  drawAgain()
  // Repeated page views are dropped, since the double effects and the new tracking functions may
  // report a page again. Each "continue" is kept: "/eligible", "/eligible", "continue", "continue"
  // becomes "/eligible", "continue", "continue" and fails.
  expect(told.filter((text, index) => told.indexOf(text) === index || text === 'continue')).toEqual(expected)
})

test.each([
  [V1, 'hhApplication', '/troubleshooting Skip', 'skip'],
  [V2, 'hhApplication', '/troubleshooting Skip', 'skip'],
  [V2, 'finalSteps', '/troubleshooting Skip', 'continue'],
] as const)('who is called by "Skip" (%#)', async (Check, epLocation, event, call) => {
  const { told, press } = await show(Check, { answers: NO, epLocation })
  await press('Skip')
  await press('Skip')
  // A second press that was reported but called nobody would leave the event at the end of the
  // list.
  expect(told.slice(-2)).toEqual([event, call])
})

test.each([
  [V1, 'skip', ['/coverage']],
  [V2, 'continue', ['/coverage', '/applicant_tasks/rovivi_history']],
] as const)(
  'who comes directly goes on once all is stored, unless they have skipped that (%#)',
  async (Check, call, paths) => {
    const { told, records, save, press } = await show(Check, {
      isDTP: true,
      epLocation: 'hhApplication',
      aobAccepted: true,
      planName: 'Juniper',
    })
    const submit = async () => {
      // Holds for one request only, the first of the submit. It takes 5 seconds, and the coverage
      // is in `records` only after that, so "Skip" can be pressed while the save is under way.
      // Later requests of the same submit are answered at once.
      save.mockImplementationOnce(async () => {
        await new Promise(resolve => setTimeout(resolve, 5000))
        records['/coverages'] = [COVERAGE]
        return COVERAGE
      })
      await press('Next')
      expect(told.at(-1)).toBe('/input Submit')
    }
    fireEvent.changeText(screen.getByTestId('planInputField'), 'Juniper')
    fireEvent.changeText(screen.getByTestId('subscriberId'), 'A1')
    await submit()
    await press('Skip')
    // The save ends during this time. If its end still led on, another call would follow "skip" in
    // the list.
    await pass(5000)
    expect(told.slice(-2)).toEqual(['/input Skip', 'skip'])
    // Forgets the calls of the skipped submit, so that `paths` is compared with those of the
    // second one alone.
    save.mockClear()
    // The portal has left the page as it is.
    await pass(1000)
    await submit()
    await pass(5000)
    expect(told.slice(-2)).toEqual(['/input Submit', call])
    expect(save.mock.calls.map(([path]) => path)).toEqual(paths)
  },
)

test('screen readers begin to read each screen after the first, in a view that they don’t know yet', async () => {
  // The empty implementation only records the calls, so no real focus is needed.
  const moveFocus = jest.spyOn(keyboardFocus, 'moveFocus').mockImplementation()
  const { records, press } = await show(V2, { answers: NO })
  // The first screen leaves the focus where the website has it.
  expect(moveFocus).not.toHaveBeenCalled()
  await press('Edit Info')
  await pass(1000)
  await press('Next')
  // The insurer answers while the check is waiting, and one of the next reads finds it.
  records['/eligibility_responses'] = YES
  // React shows the result only when the first of these has ended.
  for (const ms of [10_000, 1000]) await pass(ms)
  screen.getByText("Good news! You're covered.")
  // The form, the wait and the result.
  expect(new Set(moveFocus.mock.calls.flat()).size).toBe(3)
  moveFocus.mockRestore()
})

test('the check goes on only when the insurer’s data are stored', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation()
  // The stored plan is "Juniper", so the insurer's "Prairie" is a correction, which has to be
  // saved before the check may go on.
  const { told, save, press } = await show(V2, {
    answers: [answer('Eligible', 'Prairie')],
    shouldShowCorrectedInfo: true,
    epLocation: 'finalSteps',
  })
  save.mockRejectedValueOnce(new Error('PATCH /coverage: 500'))
  await press('Continue')
  screen.getByText('Sorry, an unexpected error occurred. Please try again later.')
  expect(told).not.toContain('continue')
  expect(log).toHaveBeenCalledWith(expect.any(Error), 'error patching coverage resource')

  await pass(1000)
  // Stored, although the answer has no record.
  save.mockResolvedValueOnce({})
  await press('Continue')
  expect(told).toContain('continue')
  screen.getByText("Good news! You're covered.")
  // The answer names no member id, so the one that is stored has to be kept beside the new plan.
  expect(save.mock.lastCall?.[1]).toMatchObject({ grouping: { plan: v('Prairie') }, subscriberId: v('A1') })
})

test.each([
  ['corrected the insurance', { subscriberId: v('A7') }, []],
  ['only asked the insurer again', {}, [['/coverage', { grouping: { plan: v('Prairie') }, order: v(1) }]]],
])('if staff have %s since, the insurer’s data don’t undo that', async (_, changes, saves) => {
  const { told, records, save, press } = await show(V2, {
    answers: [answer('Eligible', 'Prairie')],
    shouldShowCorrectedInfo: true,
    epLocation: 'finalSteps',
  })
  const newer = { meta: { lastUpdated: { valueUs: 3 } }, order: v(1) }
  // The page still holds the coverage of time 1. `order` is only in this newer record, so finding
  // it in the save proves that the coverage was read again just before.
  records['/coverages'] = [{ ...COVERAGE, ...newer, ...changes }]
  await press('Continue')
  expect(told).toContain('continue')
  // `toMatchObject` ignores extra properties but not extra elements: an empty list means that
  // nothing at all was saved. The person goes on in both cases.
  expect(save.mock.calls).toMatchObject(saves)
})

test('an insurer that isn’t listed can be added', async () => {
  const { save, press } = await show(V2, { insurerOptions: ['Juniper'] })
  fireEvent.press(screen.getByTestId('planInputField'))
  await pass(1000)
  // The blank at the end is typed on purpose. The plan has to be sent without it.
  fireEvent.changeText(screen.getByPlaceholderText(/^e\.g\. [A-Z]/), 'Prairie ')
  fireEvent.press(screen.getByText(/^Add Prairie/))
  await pass(1000)
  fireEvent.changeText(screen.getByTestId('subscriberId'), 'A1')
  await press('Next')
  // Here the body is a `FormData`, unlike the plain objects that other tests find in their saves.
  const [, form] = save.mock.lastCall!
  expect((form as FormData).get('plan_name')).toBe('Prairie')
})

test('a name is stored as it was typed last, although the insurance could not be stored with the one before', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  const { save, press } = await show(V2, { answers: NO })
  const storeName = async (name: string) => {
    // The pattern finds the field with either spelling, "Taylor" or "Tayler".
    fireEvent.changeText(screen.getByDisplayValue(/^Tay/), name)
    await press('Next')
    await pass(1000)
  }
  await press('Edit Info')
  // The first request, with the person, is stored as usual. The second one, with the insurance,
  // fails after 100 ms.
  save
    .mockImplementationOnce(save.getMockImplementation()!)
    .mockImplementationOnce(() => new Promise((_, reject) => setTimeout(reject, 100)))
  await storeName('Tayler')
  // This is the name with which the page began. If it were compared with that instead of the
  // stored "Tayler", it would seem unchanged and never be sent.
  await storeName('Taylor')
  const names = save.mock.calls.filter(([path]) => path === '/users/self').map(([, changes]) => changes)
  expect(names).toMatchObject([{ firstName: 'Tayler' }, { firstName: 'Taylor' }])
})

// Without its hyphen and in capitals, "a-1" is the stored "A1", so the group is kept. The plan
// differs in both rows, so it is the member id that decides.
test.each([
  ['a-1', 'G-7'],
  // Another insurance, to which the group doesn't belong.
  ['B1', ''],
])(
  'with staff’s insurance A1 stored, an empty form that was filled in with %s saves the group "%s"',
  async (memberId, group) => {
    const { records, save, press } = await show(V2, {})
    // Staff add this only after the form has opened empty, so the person has never seen the group.
    records['/coverages'] = [{ ...COVERAGE, grouping: { plan: v('Juniper'), group: v('G-7') } }]
    fireEvent.changeText(screen.getByTestId('planInputField'), 'Prairie')
    fireEvent.changeText(screen.getByTestId('subscriberId'), memberId)
    await press('Next')
    expect(save.mock.calls).toMatchObject([
      ['/coverage', { subscriberId: v(memberId), grouping: { plan: v('Prairie'), group: v(group) } }],
    ])
  },
)

test('what staff have added to the first form can be removed in the second, also if that has to be sent twice', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  const { records, save, press } = await show(V2, {})
  const stored = { ...COVERAGE, grouping: { plan: v('Juniper'), group: v('G-7') } }
  records['/coverages'] = [stored]
  // The answer to the save contains the group, which is how the second form comes to show it.
  save.mockResolvedValueOnce(stored)
  fireEvent.changeText(screen.getByTestId('planInputField'), 'Juniper')
  fireEvent.changeText(screen.getByTestId('subscriberId'), 'A1')
  await press('Next')
  records['/eligibility_responses'] = NO
  await pass(10_000)
  await press('Edit Info')
  fireEvent.changeText(screen.getByDisplayValue('G-7'), '')
  // The first request of this submit fails, so the removal has not been stored yet. The next try
  // must still treat the group as removed by the person, and not fill it in again from the stored
  // coverage.
  save.mockRejectedValueOnce(new Error('PATCH /users/self: 500'))
  await press('Next')
  await pass(1000)
  await press('Next')
  expect(save.mock.lastCall).toMatchObject(['/coverage', { grouping: { group: v('') } }])
})

test('what was just corrected isn’t offered as the insurer’s correction', async () => {
  const { records, press } = await show(V2, { answers: NO, shouldShowCorrectedInfo: true })
  await press('Edit Info')
  fireEvent.changeText(screen.getByDisplayValue('Taylor'), 'Tayler')
  // The answer contains the patient and no coverage, so the name is all that could be offered as a
  // correction. Compared with "Taylor", as first loaded, it would be one. Compared with what was
  // just saved, it isn't.
  const patient = { name: [{ use: v('OFFICIAL'), given: [v('Tayler')], family: v('Hill') }] }
  records['/eligibility_responses'] = [{ ...answer('Eligible'), contained: [{ patient }] }]
  await press('Next')
  await pass(10_000)
  expect(screen.getByText("Good news! You're covered.")).toBeTruthy()
})

test('what can’t be read before a save isn’t overwritten, and the page says so', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  const { records, save, press } = await show(V2, { answers: NO, structuredPayersEnabled: true })
  await press('Edit Info')
  fireEvent.changeText(screen.getByDisplayValue('Taylor'), 'Tayler')
  // Staff correct the birth date, which the form doesn't show.
  records['/users/self'] = { ...(records['/users/self'] as object), dateOfBirth: '1966-08-31' }
  const submit = async () => {
    save.mockClear()
    await press('Next')
    await pass(1000)
    return save.mock.calls.map(([path]) => path)
  }
  // `queryByText` returns null where `getByText` would throw, so this can also show that there is
  // no error.
  const error = () => screen.queryByText('Sorry, an unexpected error occurred. Please try again later.')
  for (const [path, unreadable, sent] of [
    ['/users/self', undefined, []],
    ['/coverages', undefined, ['/users/self']],
    // The coverage that the page holds isn't among them.
    ['/coverages', [], ['/users/self']],
  ] as const) {
    // Put back after each case, so that the next one fails only for its own reason.
    const stored = records[path]
    // At once, before the page shows the wait.
    records[path] = unreadable
    expect(await submit()).toEqual(sent)
    expect(error()).toBeTruthy()
    records[path] = stored
  }
  // The name comes from the form and the birth date from staff, so the save was built on the
  // person as read just before it.
  expect(records['/users/self']).toMatchObject({ firstName: 'Tayler', dateOfBirth: '1966-08-31' })

  // Whether the last save has arrived is unknown: then the person goes out unread.
  save.mockImplementationOnce(() => new Promise((_, reject) => setTimeout(reject, 100)))
  await submit()
  records['/users/self'] = undefined
  // In the first case above, the same unreadable person stopped the whole submit. After a save
  // with an unknown end, both requests go out.
  expect(await submit()).toEqual(['/users/self', '/coverage'])
  expect(error()).toBeNull()
  // The organization that staff have chosen for this plan stays, too.
  expect(save.mock.lastCall?.[1]).toMatchObject({ payor: COVERAGE.payor })
})

test('who comes directly reads of a failure, and goes on with the next try', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  const { told, records, save, press } = await show(V2, {
    isDTP: true,
    aobAccepted: true,
    planName: 'Juniper',
  })
  const submit = async () => {
    await press('Next')
    await pass(1000)
  }
  const failure = 'Sorry, an unexpected error occurred. Please try again later.'
  // The person comes with no insurance, and at the submit the coverages can't be read. Saving
  // blindly could overwrite what staff have entered, so nothing is sent.
  records['/coverages'] = undefined
  fireEvent.changeText(screen.getByTestId('subscriberId'), 'A1')
  await submit()
  screen.getByText(failure)
  expect(save).not.toHaveBeenCalled()

  // Meanwhile staff have added the group.
  const stored = { ...COVERAGE, grouping: { plan: v('Juniper'), group: v('G-7') } }
  records['/coverages'] = [stored]
  // Only the consent is refused.
  save.mockResolvedValueOnce(stored).mockRejectedValueOnce(new Error('500'))
  await submit()
  screen.getByText(failure)
  expect(told).not.toContain('continue')
  // From here on, the first call is the first request of the last try.
  save.mockClear()
  await submit()
  expect(told).toContain('continue')
  // The form has never shown the group, so it has to come from the stored coverage, also when the
  // insurance is sent a second time.
  expect(save.mock.calls[0]).toMatchObject(['/coverage', { grouping: stored.grouping }])
})

test('the check begins with the person whom the website names, also if the portal doesn’t', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  // The person can't be read, and all other reads give an empty list. The form can therefore only
  // rest on `hardcodedUser`.
  const get = async (path: string) => (path === '/users/self' ? undefined : [])
  await show(V2, { hardcodedUser: { firstName: 'Taylor' }, client: { get, post: get, patch: get } })
  expect(screen.getByTestId('subscriberId')).toBeTruthy()
})

test('with another client the responses count that come now, not those with which the check began', async () => {
  // The portal has a positive answer, but the website hands over an empty list as already loaded.
  // The two differ so that the test can tell which of them counts.
  const { records, press, changeClient } = await show(V2, { answers: YES, hardcodedEligResponses: [] })
  records['/eligibility_responses'] = []
  await changeClient()
  // Nothing says any more that the person is covered, so the form is on show.
  await press('Next')
  records['/eligibility_responses'] = NO
  await pass(10_000)
  await changeClient()
  // "Edit Info" belongs to the page for a negative answer. If the new client took the check back
  // to the empty list of the beginning, this button would be gone.
  expect(screen.getByRole('button', { name: 'Edit Info' })).toBeTruthy()
})
