import { act, renderHook } from '@testing-library/react-native'
import { type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { type AllEnrollmentStatuses } from '@zelto/wire/enrollment'
import { type ContextType, createElement, type PropsWithChildren, useContext } from 'react'
import { RequestContext, requestDefaults, RequestProvider } from '../contexts/RequestContext'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { advance, type Flow, judge, start, stepFor } from './eligibilityFlow'
import { createOrUpdateCoverageReq, updateUserReq } from './eligibilityRequests'
import { isAnswerTo } from './isAnswerTo'
import { useCoverage } from './useCoverage'
import { useEligibility } from './useEligibility'
import { waitForAnswer } from './waitForAnswer'

const eligible = { outcome: 'Eligible', discrepancies: [] }
const differing = { outcome: 'Eligible', discrepancies: ['date_of_birth'] }
const refusal = { outcome: 'Ineligible' }

type Event = Parameters<typeof advance>[1] | NormalizedEligibilityResponse

const follow = (flow: Flow, event: Event) =>
  advance(flow, typeof event === 'string' ? event : judge(flow, event))

test.each<[string, Event[], string[]]>([
  ['covered', ['submit', 'check', eligible], ['waiting', 'waiting', 'eligible']],
  ['a submit while the insurance is asked', ['submit', 'submit'], ['waiting', 'waiting']],
  ['no check', ['submit', 'noCheck'], ['waiting', 'unsettled']],
  [
    'no answer, which then comes late',
    ['submit', 'noAnswer', eligible],
    ['waiting', 'unanswered', 'eligible'],
  ],
  [
    'refused twice',
    ['submit', refusal, 'submit', 'submit', 'check', refusal],
    ['waiting', 'refused', 'secondTry', 'secondTry', 'waiting', 'unsettled'],
  ],
  [
    'corrected, and refused for all that',
    ['submit', differing, 'submit', 'check', { ...refusal, discrepancies: ['gender'] }],
    ['waiting', 'corrections', 'corrections', 'waiting', 'unsettled'],
  ],
  [
    'back from the corrections, which come again',
    ['submit', differing, 'back', 'submit', differing],
    ['waiting', 'corrections', 'coverage', 'waiting', 'corrections'],
  ],
  [
    'a failed save, and back from the second try',
    ['submit', 'failed', 'submit', 'back', 'back'],
    ['waiting', 'refused', 'secondTry', 'refused', 'coverage'],
  ],
  [
    'corrections that can’t be sent, and back to the first form',
    ['submit', differing, 'submit', 'failed', 'back', 'back'],
    ['waiting', 'corrections', 'corrections', 'refused', 'corrections', 'coverage'],
  ],
  [
    'a second try that can’t be sent, and back to the first form',
    ['submit', refusal, 'submit', 'submit', 'failed', 'back', 'back'],
    ['waiting', 'refused', 'secondTry', 'secondTry', 'refused', 'secondTry', 'coverage'],
  ],
  [
    'a second save that fails behind the first',
    ['submit', 'back', 'failed', 'failed', 'back'],
    ['waiting', 'coverage', 'refused', 'refused', 'coverage'],
  ],
  [
    'back from a refusal',
    ['submit', refusal, 'back', 'waited'],
    ['waiting', 'refused', 'waiting', 'unsettled'],
  ],
])('%s', (_, events, pages) => {
  let flow = start
  expect(events.map(event => (flow = follow(flow, event)).page)).toEqual(pages)
})

test('the card photos are sent, and end the flow', () => {
  const photos: Flow = { ...start, page: 'photos' }
  expect(stepFor(photos, 'submit').sends).toEqual(['photos'])
  expect(advance(photos, 'photosSent').page).toBe('unanswered')
  expect(stepFor({ ...start, page: 'unanswered' }, 'submit').leaves).toBe(true)
})

describe('the insurance is asked', () => {
  beforeEach(() => void jest.useFakeTimers())
  afterEach(() => void jest.useRealTimers())

  const wait = async (answers: (second: number) => Promise<NormalizedEligibilityResponse | undefined>) => {
    const began = Date.now()
    const seconds = () => (Date.now() - began) / 1000
    const log: string[] = []
    const end = waitForAnswer({
      ask: () => {
        log.push(`asked at ${seconds()}`)
        return answers(seconds())
      },
      onAnswer: ({ outcome }) => log.push(`${outcome} at ${seconds()}`),
      onTimeOut: () => log.push(`given up at ${seconds()}`),
    })
    await jest.advanceTimersByTimeAsync(40_000)
    return { log, end }
  }

  test('six times in half a minute', async () => {
    const { log } = await wait(async second => {
      if (second > 10) return {}
      throw new Error('Not yet')
    })
    expect(log).toEqual([...[1, 6, 11, 16, 21, 26].map(second => `asked at ${second}`), 'given up at 30'])
  })

  test('not again before it has answered, and its answer counts unless the flow has gone on', async () => {
    let answer = (_given: typeof eligible) => {}
    const slowly = () => new Promise<typeof eligible>(resolve => (answer = resolve))
    const late = await wait(slowly)
    answer(eligible)
    await jest.advanceTimersByTimeAsync(10_000)
    expect(late.log).toEqual(['asked at 1', 'given up at 30', 'Eligible at 40'])
    const ended = await wait(slowly)
    ended.end()
    answer(eligible)
    await jest.advanceTimersByTimeAsync(10_000)
    expect(ended.log).toEqual(['asked at 1', 'given up at 30'])
  })
})

test('nothing is sent for what the form leaves empty', () => {
  const answers = { memberId: '', groupId: null, userFirstName: '', firstName: 'Kim', lastName: null }
  expect(createOrUpdateCoverageReq({ ...answers, organizationId: 'o' }, 'c')).toEqual({
    memberId: '',
    insuranceCarrier: '',
    coverageId: 'c',
    organizationIds: ['o'],
  })
  expect(updateUserReq({ ...answers, dateOfBirth: '08/30/1966' })).toEqual({
    firstName: 'Kim',
    dateOfBirth: '1966-08-30',
  })
})

test.each([
  ['A1', 'A1', true],
  ['a1 ', 'A1', true],
  ['A1', 'B2', false],
  [undefined, 'A1', true],
  ['A1', undefined, true],
])('an answer about %s, with %s stored, counts: %s', (asked, memberId, counts) => {
  expect(isAnswerTo({ memberId }, { ...eligible, originalInformation: { memberId: asked } })).toBe(counts)
})

test('an insurance that was saved with an empty answer is changed next, and not created again', async () => {
  const epPost = jest.fn(async () => ({}))
  const epPatch = jest.fn(async () => ({}))
  const answer = { ...eligible, originalInformation: { memberId: 'A1' } }
  const epGet = async (path: string) =>
    path === '/normalized-coverages' ? [{ coverageId: 'c', memberId: 'B1' }] : answer
  const calls = { epGet, epPost, epPatch, on401Exception: () => {} }
  const wrapper = ({ children }: PropsWithChildren) => createElement(RequestProvider, calls, children)
  const { result } = renderHook(useCoverage, { wrapper })
  for (const memberId of ['A1', 'B1']) await act(() => result.current.save({ memberId }))
  expect(epPost).toHaveBeenCalledTimes(1)
  expect(epPatch).toHaveBeenCalledWith('/normalized-coverages', expect.objectContaining({ coverageId: 'c' }))
  // What the insurer says is still about the member id before.
  expect(await result.current.loadAnswer()).toBeUndefined()
})

test('an emptied group takes the stored one away; if that is refused, all else is saved', async () => {
  const stored = { coverageId: 'c', memberId: 'A1', groupId: 'G1' }
  const epPatch = jest.fn(async (_path: string, _sent: unknown) => ({ coverage_id: 'c', group_id: 'G1' }))
  epPatch.mockRejectedValueOnce({ status: 400 })
  const calls = { ...requestDefaults, epGet: async () => [stored], epPatch, on401Exception: () => {} }
  const wrapper = ({ children }: PropsWithChildren) => createElement(RequestProvider, calls, children)
  const { result } = renderHook(useCoverage, { wrapper })
  await act(result.current.load)
  for (const groupId of ['', undefined, '']) await act(() => result.current.save({ memberId: 'B1', groupId }))
  const rest = { coverageId: 'c', memberId: 'B1', insuranceCarrier: '' }
  const emptied = { ...rest, groupId: '' }
  expect(epPatch.mock.calls.map(([, sent]) => sent)).toEqual([emptied, rest, rest, emptied])
})

const renderForApplicant = <Value>(
  useValue: () => Value,
  context: Partial<ContextType<typeof RoviviHistoryContext>>,
  statuses?: AllEnrollmentStatuses,
) => {
  const requests = { ...requestDefaults, epGet: async () => statuses }
  const Applicant = ({ children }: PropsWithChildren) => {
    const value = { ...useContext(RoviviHistoryContext), user: { zeltoId: 'ana' }, ...context }
    const flow = createElement(RoviviHistoryContext.Provider, { value }, children)
    return createElement(RequestContext.Provider, { value: requests }, flow)
  }
  return renderHook(useValue, { wrapper: Applicant }).result
}

test.each([
  ['is on its way if there is none yet', { tasks: {} }, { is_complete: false }],
  ['stays complete', { tasks: { roviviHistory: { isComplete: true } } }, {}],
  ['stays as it is if nobody knows it', {}, {}],
])('with the consent to benefits the health history %s', async (_, statuses, status) => {
  const updateRoviviHistory = jest.fn(async () => ({}))
  const opsTasks = { deployment: { deploymentKey: 'dtpv1' } }
  const send = async () => undefined
  const calls = { load: send, save: send, sendPhotos: send, loadAnswer: send }
  const useFlow = () => useEligibility({ onContinue: send }, calls)
  const result = renderForApplicant(useFlow, { updateRoviviHistory, opsTasks }, statuses)
  const answers = { acceptAssignmentOfBenefitConsent: true }
  const submission = { catchUp: () => answers, isChanged: () => false, takeStored: () => {} }
  await act(() => result.current.submit(answers, false, submission))
  expect(updateRoviviHistory.mock.calls).toEqual([[{ aob_accepted: true, ...status }]])
})
