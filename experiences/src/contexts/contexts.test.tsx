/*
 * Checks the rules for the last enrollment steps and the behaviour of four context providers. The
 * rules are called directly with a table of cases. The providers are rendered with a hook below
 * them, while functions given as props or through the Zelto context play the back end, so each
 * test decides which requests succeed, fail or stay pending. Within a test the order of steps
 * counts, since mocks and pending promises carry over from one assertion to the next.
 */
import { act, renderHook } from '@testing-library/react-native'
import { type SharedValues } from '@zelto/components/context/clients'
import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { setReportSink } from '@zelto/platform/crashReporter'
import { type ReactNode } from 'react'
import { NON_LABCORP_DEPLOYMENTS } from '../contentIds'
import { ActionsProvider, useActionsContext } from './ActionsContext'
import { getContentId } from './enrollmentActions'
import { FeatureFlagProvider, useFeatureFlagContext } from './FeatureFlagContext'
import { FormSchemaProvider, useFormSchemaContext } from './FormSchemaContext'
import { getFinalEnrollmentActions } from './nextEnrollmentActions'
import { RequestProvider, UnauthenticatedRequestError, useRequestContext } from './RequestContext'

const LABS = 'start-your-labwork'
const VISIT = 'meet-with-a-zelto-provider'
const [ELSEWHERE] = NON_LABCORP_DEPLOYMENTS

// Without coverage, a complete history and the deployment "employer", the flag "control" still
// gives the lab work, while "accelerated" gives nothing. With coverage, "ic-required" adds the
// visit once the intake call is "closed"; while the call is "open", only the lab work is due.
test.each([
  // covered, history complete, deployment, flag, intake call, due
  [true, false, undefined, 'accelerated', 'closed', []],
  [false, true, 'employer', 'control', 'closed', [LABS]],
  [false, true, 'employer', 'accelerated', 'closed', []],
  [true, true, 'employer', 'control', 'closed', [LABS]],
  [true, true, 'employer', 'accelerated', 'open', [LABS, VISIT]],
  [true, true, 'employer', 'ic-optional', 'open', [LABS, VISIT]],
  [true, true, 'employer', 'ic-required', 'closed', [LABS, VISIT]],
  [true, true, 'employer', 'ic-required', 'open', [LABS]],
  [true, true, ELSEWHERE, 'accelerated', 'open', [VISIT]],
  // Who comes without a deployment needs no coverage.
  [false, true, undefined, 'accelerated', 'open', [LABS, VISIT]],
] as const)(
  'covered: %s, history complete: %s, deployment %s, flag %s, intake call %s: %j',
  (isCovered, isComplete, deploymentKey, flag, enrollmentOpsTaskStatus, due) => {
    const opsTasks = { deployment: { deploymentKey }, ic: { enrollmentOpsTaskStatus } }
    // Entries in `done` are laid over the deployment and the call, so a case can close `labs` or
    // `hp` without touching the rest. Left out, neither step counts as done.
    const dueWith = (labsRequirement?: string, done = {}) =>
      getFinalEnrollmentActions(isCovered, isComplete, { ...opsTasks, ...done }, labsRequirement, flag)
    expect(dueWith()).toEqual(due)
    // The requirement changes the name of the lab step, not whether it is due: [LABS, VISIT]
    // becomes the optional lab slug followed by VISIT.
    expect(dueWith('NOT_REQUIRED')).toEqual(due.map(slug => (slug === LABS ? `optionally-${LABS}` : slug)))
    const closed = { enrollmentOpsTaskStatus: 'closed' }
    // "UNDETERMINED" counts as required, like any text but "NOT_REQUIRED". Closed lab work drops
    // out, and the visit stays due because it doesn't depend on the labs.
    expect(dueWith('UNDETERMINED', { labs: closed })).toEqual(due.filter(slug => slug !== LABS))
    expect(dueWith('UNDETERMINED', { labs: closed, hp: closed })).toEqual([])
  },
)

/** Reads a hook below a host whose requests are answered by `answer`. */
const withRequests = <Value,>(useValue: () => Value, answer: (path: string) => Promise<unknown>) => {
  const on401Exception = jest.fn()
  const wrapper = ({ children }: { children: ReactNode }) => (
    <RequestProvider epGet={answer} epPost={answer} epPatch={answer} on401Exception={on401Exception}>
      <FormSchemaProvider>{children}</FormSchemaProvider>
    </RequestProvider>
  )
  return { ...renderHook(useValue, { wrapper }), on401Exception }
}

test('a request tells the host that the session has ended, and passes on all else', async () => {
  // A status of 401 alone doesn't end the session. The error's class decides, so this plain error
  // has to reach the caller as the same object.
  const failure = Object.assign(new Error('Refused'), { status: 401 })
  const { result, on401Exception } = withRequests(useRequestContext, async path => {
    if (path === '/ended') throw new UnauthenticatedRequestError('Log in again')
    if (path === '/refused') throw failure
    return path
  })
  for (const send of Object.values(result.current)) {
    expect(await send('/forms')).toBe('/forms')
    await expect(send('/refused')).rejects.toBe(failure)
    expect(on401Exception).not.toHaveBeenCalled()
    // After the end of the session the request resolves to undefined instead of rejecting, so
    // callers have to expect a missing answer.
    expect(await send('/ended')).toBeUndefined()
    expect(on401Exception).toHaveBeenCalledTimes(1)
    // All senders share one mock. Without clearing it, the next round would already find a call at
    // its first check.
    on401Exception.mockClear()
  }
})

test('of two forms the one that arrives is kept, and the load fails once both have ended', async () => {
  let arrive = (_form: object) => {}
  const { result } = withRequests(useFormSchemaContext, path =>
    path === '/forms/about-you'
      ? new Promise(resolve => (arrive = resolve))
      : Promise.reject(new Error('Offline')),
  )
  const ended = jest.fn()
  // The catch turns the rejection into a call of `ended`, so awaiting `load` below doesn't throw.
  const load = result.current.retrieveFormSchema().catch(ended)
  // Gives the rejected form time to settle while the other is still pending. A load that gave up
  // at the first failure would have called `ended` by now.
  await act(async () => {})
  expect(ended).not.toHaveBeenCalled()
  await act(async () => {
    arrive({ heading: 'aboutYouHeader', pages: [{}] })
    await load
  })
  expect(ended).toHaveBeenCalledWith(new Error('Offline'))
  expect(result.current.formSchemas).toEqual({ aboutYou: { heading: 'aboutYouHeader', pages: [{}] } })
})

test.each([null, [], {}, { pages: [] }])('%j is no form', async answer => {
  const { result } = withRequests(useFormSchemaContext, async () => answer)
  await expect(result.current.retrieveEligibilityFormSchema()).rejects.toThrow('without its pages')
})

test.each([
  ['control', undefined],
  ['accelerated', 'accelerated'],
])('without the flag service the enrollment is %s if its host names %s', async (expected, variant) => {
  // Hands back whatever fallback the provider passes, as a service without a value for the flag
  // would.
  const fallBack = async (_flag: string, fallback: unknown) => fallback
  const launchDarkly = { getStringFlag: fallBack, getBooleanFlag: fallBack } as SharedValues['launchDarkly']
  const { result } = renderHook(useFeatureFlagContext, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ZeltoContextComponents.Provider value={{ launchDarkly }}>
        <FeatureFlagProvider variant={variant}>{children}</FeatureFlagProvider>
      </ZeltoContextComponents.Provider>
    ),
  })
  const variantNow = () => result.current.clientFeatureFlags.streamlinedEnrollmentFlag
  expect(variantNow()).toBe(expected)
  await act(result.current.retrieveFeatureFlags)
  expect(variantNow()).toBe(expected)
})

test('what nobody waits for reports each failure once', async () => {
  const reports = jest.fn()
  setReportSink(reports)
  const held = [{ patientActionId: 'a' }, { patientActionId: 'b' }]
  // The query below finds nothing for this id and two open actions for anything else, including a
  // search by slug, which carries no content id.
  const missing = getContentId('PRODUCTION', LABS)
  const gqlClient = {
    query: async ({ variables }: { variables: { actionContentId?: string } }) => ({
      data: { actions: { oneTimeActions: variables.actionContentId === missing ? [] : held } },
    }),
    mutate: async () => {
      throw new Error('Offline')
    },
  } as unknown as SharedValues['gqlClient']
  const { result } = renderHook(useActionsContext, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ZeltoContextComponents.Provider value={{ gqlClient }}>
        <ActionsProvider env="PRODUCTION">{children}</ActionsProvider>
      </ZeltoContextComponents.Provider>
    ),
  })
  await result.current.retrieveAndCompleteActions('me', { actionSlug: LABS })
  // The call above resolves before its completions have failed. This wait lets both failures
  // arrive, one report for each held action.
  await act(async () => {})
  expect(reports).toHaveBeenCalledTimes(2)
  // The failed assignment is followed by a search for the open action. For the labs it finds none,
  // so the first error comes through; "unknown" has no id and is skipped.
  await expect(result.current.assignActions('me', [LABS, 'unknown'])).rejects.toThrow('Offline')
  // Who has an action already needs it no more.
  await result.current.assignActions('me', [VISIT])
  const has = [LABS, VISIT, 'unknown'].map(slug => result.current.hasAction('me', slug))
  expect(await Promise.all(has)).toEqual([false, true, false])
  // Even an empty list is sent, so the failing mutation rejects here too.
  await expect(result.current.assignSeries('me', [])).rejects.toThrow('Offline')
  // Still two: calls that reject leave the failure to their caller and report nothing themselves.
  expect(reports).toHaveBeenCalledTimes(2)
})
