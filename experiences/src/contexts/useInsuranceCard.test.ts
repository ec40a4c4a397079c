/*
 * Checks which back-end calls the function from `useInsuranceCard` makes. A helper renders the
 * hook inside the two contexts it reads, and the tests pass jest mocks as those calls. The hook
 * catches failed assignments itself, so the tests judge by the recorded calls rather than by a
 * rejection.
 */
import { act, renderHook } from '@testing-library/react-native'
import { type ContextType, createElement, type PropsWithChildren, useContext } from 'react'
import { FeatureFlagDefaults } from './FeatureFlagContext'
import { RequestContext, requestDefaults } from './RequestContext'
import { RoviviHistoryContext } from './RoviviHistoryContext'
import { useInsuranceCard } from './useInsuranceCard'

const renderForApplicant = (
  context: Partial<ContextType<typeof RoviviHistoryContext>>,
  epGet = requestDefaults.epGet,
) => {
  const Applicant = ({ children }: PropsWithChildren) => {
    // `context` is spread last and on each render, so a test can override the user, and a later
    // change to the same object counts after a rerender.
    const value = { ...useContext(RoviviHistoryContext), user: { zeltoId: 'ana' }, ...context }
    const flow = createElement(RoviviHistoryContext.Provider, { value }, children)
    return createElement(RequestContext.Provider, { value: { ...requestDefaults, epGet } }, flow)
  }
  return renderHook(() => useInsuranceCard('LOCALHOST'), { wrapper: Applicant })
}

test('the card for the insurance goes once what follows it is assigned, which is tried again', async () => {
  // Only the first call rejects. That clears the hook's ref, so the second press assigns again and
  // completes the card. The third press finds the ref set and sends nothing, hence 0, 1, 1.
  const assignActions = jest.fn(async () => {}).mockRejectedValueOnce(new Error('Offline'))
  const retrieveAndCompleteActions = jest.fn(async () => {})
  const { result } = renderForApplicant({ assignActions, retrieveAndCompleteActions })
  const completions = []
  for (const _press of [1, 2, 3]) {
    await act(result.current)
    completions.push(retrieveAndCompleteActions.mock.calls.length)
  }
  expect(completions).toEqual([0, 1, 1])
})

test.each([
  [undefined, undefined, []],
  ['dtpv1', 'dtpv1', []],
  ['employer', 'dtpv1', ['start-your-labwork']],
  ['dtpv1', 'employer', ['start-your-labwork']],
])(
  'with the employer %s in the health history, and %s now, the insurance brings %j',
  async (employerId, deploymentKey, labs) => {
    const assignActions = jest.fn(async () => {})
    const { result } = renderForApplicant({
      assignActions,
      roviviHistory: { isComplete: true, employerId },
      opsTasks: { deployment: { deploymentKey } },
      clientFeatureFlags: {
        ...FeatureFlagDefaults.clientFeatureFlags,
        streamlinedEnrollmentFlag: 'accelerated',
      },
    })
    await act(result.current)
    expect(assignActions.mock.calls).toEqual([['ana', [...labs, 'meet-with-a-zelto-provider']]])
  },
)

test('a health history that the form has just learnt of counts, although the portal can’t be asked any more', async () => {
  const assignActions = jest.fn(async () => {})
  const context: Parameters<typeof renderForApplicant>[0] = {
    assignActions,
    opsTasks: { deployment: { deploymentKey: 'employer' } },
  }
  // Does nothing until the hook calls `epGet`, which puts the rejection of the pending request
  // here.
  let fail = () => {}
  const { result, rerender } = renderForApplicant(
    context,
    () => new Promise((_resolve, reject) => (fail = () => reject(new Error('Offline')))),
  )
  const end = result.current()
  // Set while the request is pending. The hook reads the history only after the request has ended,
  // so this value must count, not the one from the first render.
  context.roviviHistory = { isComplete: true }
  rerender({})
  fail()
  await act(() => end)
  expect(assignActions.mock.calls).toEqual([['ana', ['start-your-labwork']]])
})
