/*
 * Checks the insurance step from its pure page transitions, through the request bodies and loaders
 * with stubbed requests, up to the mounted hook inside two stubbed contexts. The transition table
 * feeds its events one by one into `follow`, and each resulting flow is the start for the next
 * event. The variable `form` carries the submitted page from `submit` to a later `saved` or
 * `failed`, so a row has to submit before it saves or fails. Tests of the hook go through
 * `renderStep`, which answers reads from a table of paths and records writes in their order.
 */
import { act, renderHook } from '@testing-library/react-native'
import { type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { type ContextType, createElement, type PropsWithChildren, useContext } from 'react'
import { RequestContext, requestDefaults } from '../contexts/RequestContext'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { createOrUpdateCoverageReq, saveCoverage } from './coverageRequests'
import {
  afterBack,
  afterFailure,
  afterPause,
  afterPhotos,
  afterResponse,
  afterSave,
  afterSubmit,
  afterTimeout,
  type Flow,
  initialFlow,
} from './eligibilityFlow'
import { type Page } from './eligibilityPages'
import { isResponseTo, loadResponse } from './loadResponse'
import { updateUserReq } from './updateUserReq'
import { useEligibility } from './useEligibility'

const eligible = { outcome: 'Eligible', discrepancies: [] }
/**
 * The insurer pays but reports a difference, so `pageForResponse` picks `corrections` before it
 * looks at the outcome. Once the corrections were shown, the same response leads to `eligible`.
 */
const differing = { outcome: 'Eligible', discrepancies: ['date_of_birth'] }
const refusal = { outcome: 'Ineligible' }

/** The page that was submitted last. */
let form: Page = 'firstForm'

const EVENTS = {
  // Notes the page before the transition replaces it. "Back" may change `flow.page` while a save
  // runs, but the save still belongs to the page noted here: after "Back" from `secondForm` to
  // `refused`, `saved` still reports `secondForm`.
  submit: (flow: Flow) => afterSubmit(flow, (form = flow.page)),
  saved: (flow: Flow) => afterSave(flow, { form, coverage: {}, isInsurerAsked: true }),
  'saved, nobody is asked': (flow: Flow) => afterSave(flow, { form, coverage: {}, isInsurerAsked: false }),
  // `form` has to be read when the event happens, hence the arrow function. The transitions below
  // need nothing but the flow, so they are passed as they are.
  failed: (flow: Flow) => afterFailure(flow, form),
  'no response': afterTimeout,
  back: afterBack,
  paused: afterPause,
}
type Event = keyof typeof EVENTS | NormalizedEligibilityResponse

const follow = (flow: Flow, event: Event) =>
  typeof event === 'string' ? EVENTS[event](flow) : afterResponse(flow, event)

// Each row lists events and the page expected after each of them, so both lists have the same
// length. In "refused twice", the first refusal sets `hasSecondTry`, so the second one ends in
// `manualReview`. In "corrected, and covered with that", the stored response is already eligible,
// so saving `corrections` leads to `eligible` without polling.
test.each<[string, Event[], string[]]>([
  ['covered', ['submit', 'saved', eligible], ['waiting', 'waiting', 'eligible']],
  ['covered, in small letters', [{ outcome: 'eligible' }], ['eligible']],
  ['nobody is asked', ['submit', 'saved, nobody is asked'], ['waiting', 'manualReview']],
  [
    'no response, which then comes late',
    ['submit', 'saved', 'no response', eligible],
    ['waiting', 'waiting', 'stillChecking', 'eligible'],
  ],
  [
    'refused twice',
    ['submit', 'saved', refusal, 'submit', 'submit', 'saved', refusal],
    ['waiting', 'waiting', 'refused', 'secondForm', 'secondForm', 'waiting', 'manualReview'],
  ],
  [
    'corrected, and covered with that',
    ['submit', 'saved', differing, 'submit', 'saved'],
    ['waiting', 'waiting', 'corrections', 'corrections', 'eligible'],
  ],
  [
    'corrected, and refused for all that',
    ['submit', 'saved', { ...refusal, discrepancies: ['gender'] }, 'submit', 'saved', refusal],
    ['waiting', 'waiting', 'corrections', 'corrections', 'waiting', 'manualReview'],
  ],
  [
    'back from the corrections, which come again',
    ['submit', 'saved', differing, 'back', 'submit', 'saved', differing],
    ['waiting', 'waiting', 'corrections', 'firstForm', 'waiting', 'waiting', 'corrections'],
  ],
  [
    'a failed save, and back from the second try',
    ['submit', 'failed', 'submit', 'back', 'back'],
    ['waiting', 'notSaved', 'secondForm', 'notSaved', 'firstForm'],
  ],
  [
    'corrections that can’t be sent, and back to the first form',
    ['submit', 'saved', differing, 'submit', 'failed', 'back', 'back'],
    ['waiting', 'waiting', 'corrections', 'corrections', 'notSaved', 'corrections', 'firstForm'],
  ],
  [
    'a second try that can’t be sent, and back to the first form',
    ['submit', 'saved', refusal, 'submit', 'submit', 'failed', 'back', 'back'],
    ['waiting', 'waiting', 'refused', 'secondForm', 'secondForm', 'notSaved', 'secondForm', 'firstForm'],
  ],
  [
    'a second save that fails behind the first',
    ['submit', 'back', 'failed', 'failed', 'back'],
    ['waiting', 'firstForm', 'notSaved', 'notSaved', 'firstForm'],
  ],
  [
    'back from the second form while it is being saved',
    ['submit', 'saved', refusal, 'submit', 'submit', 'back', 'saved'],
    ['waiting', 'waiting', 'refused', 'secondForm', 'secondForm', 'refused', 'waiting'],
  ],
  [
    'back to the first form while the corrections are being saved, and submitted there again',
    ['submit', 'saved', differing, 'submit', 'back', 'saved', 'submit', 'saved'],
    ['waiting', 'waiting', 'corrections', 'corrections', 'firstForm', 'firstForm', 'waiting', 'waiting'],
  ],
  [
    'back from a refusal',
    ['submit', 'saved', refusal, 'back', 'paused'],
    ['waiting', 'waiting', 'refused', 'waiting', 'manualReview'],
  ],
])('%s', (_, events, pages) => {
  let flow = initialFlow
  // The callback overwrites `flow` on each call, which works because `map` visits the events in
  // order. A wrong page in the middle fails the test even if the last one is right.
  expect(events.map(event => (flow = follow(flow, event)).page)).toEqual(pages)
})

test('the card photos end the flow', () => {
  expect(afterPhotos({ ...initialFlow, page: 'photos' }).page).toBe('stillChecking')
})

test('nothing is sent for what the form leaves empty', () => {
  // The empty `userFirstName` falls through to "Kim". `lastName` has nothing to fall back on, so
  // its key is left out.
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

// A missing id on either side counts as a match, because only two known and different ids prove
// that the response is about something else.
test.each([
  ['A1', 'A1', true],
  ['a1 ', 'A1', true],
  ['A1', 'B2', false],
  [undefined, 'A1', true],
  ['A1', undefined, true],
])('a response about %s, with %s stored, counts: %s', (asked, memberId, counts) => {
  expect(isResponseTo({ memberId }, { ...eligible, originalInformation: { memberId: asked } })).toBe(counts)
})

test('as long as the insurer says nothing, or only something about an earlier member id, there is no response', async () => {
  const about = (memberId: string) => ({ ...eligible, originalInformation: { memberId } })
  const load = (answer: unknown) => loadResponse(async () => answer, { memberId: 'B1' })
  // The first three have neither an outcome nor a discrepancy. The last one has an outcome, but
  // its id A1 differs from the stored B1.
  for (const none of [undefined, {}, { outcome: '', discrepancies: [] }, about('A1')])
    expect(await load(none)).toBeUndefined()
  for (const given of [eligible, differing, about('B1')]) expect(await load(given)).toBe(given)
})

// The corrections are dropped only if both the first name and the birth date point to another
// person. Accents, blanks and an additional name don't make another person, but a different second
// name does (Luisa, ELENA), and so does a longer word that merely begins alike (Ana, ANABEL).
test.each([
  ['José', { firstName: 'PAT', dateOfBirth: '04/12/1961' }, []],
  ['José', { firstName: 'JOSE', dateOfBirth: '04/12/1961' }, ['date_of_birth']],
  ['José', { firstName: 'PAT', dateOfBirth: null }, ['date_of_birth']],
  ['Mary', { firstName: 'MARY ANN', dateOfBirth: '04/12/1961' }, ['date_of_birth']],
  ['Mary Ann', { firstName: 'MARYANN', dateOfBirth: '04/12/1961' }, ['date_of_birth']],
  ['Mary-Ann', { firstName: 'MARY', dateOfBirth: '04/12/1961' }, ['date_of_birth']],
  ['María Luisa', { firstName: 'MARIA ELENA', dateOfBirth: '04/12/1961' }, []],
  ['Ana', { firstName: 'ANABEL', dateOfBirth: '04/12/1961' }, []],
])(
  'for %s, the insurer’s data of %j lead to the corrections %j',
  async (firstName, insured, discrepancies) => {
    const response = {
      ...differing,
      originalInformation: { firstName, dateOfBirth: '08/30/1966' },
      suggestedInformation: insured,
    }
    // The coverage has no member id, so `isResponseTo` lets the response through and the
    // comparison of the persons alone decides.
    expect(await loadResponse(async () => response, {})).toMatchObject({ discrepancies })
  },
)

test('an insurance that was saved with an empty answer counts as saved, but not if there is none', async () => {
  const coverages: object[] = []
  // Stores the body but resolves with undefined, so `saveCoverage` has to find the coverage by
  // loading it again.
  const epPost = jest.fn(async (_path: string, body: unknown) => void coverages.push({ ...(body as object) }))
  const requests = { ...requestDefaults, epGet: async () => coverages, epPost }
  expect(await saveCoverage(requests, { memberId: 'A1' }, undefined)).toMatchObject({ memberId: 'A1' })
  await expect(saveCoverage(requestDefaults, { memberId: 'A1' }, undefined)).rejects.toThrow('not saved')
})

test('an emptied group takes the stored one away; if that is refused, all else is saved', async () => {
  const stored = { coverageId: 'c', memberId: 'A1', groupId: 'G1' }
  const epPatch = jest.fn(async (_path: string, _sent: unknown) => ({ coverage_id: 'c', group_id: 'G1' }))
  // Only the first call is refused. The three saves below therefore make four calls: the emptied
  // group and its repetition without the group, then one call for the undefined group, then the
  // emptied group again, now accepted.
  epPatch.mockRejectedValueOnce({ status: 400 })
  for (const groupId of ['', undefined, ''])
    await saveCoverage({ ...requestDefaults, epPatch }, { memberId: 'B1', groupId }, stored)
  const rest = { coverageId: 'c', memberId: 'B1', insuranceCarrier: '' }
  const emptied = { ...rest, groupId: '' }
  expect(epPatch.mock.calls.map(([, sent]) => sent)).toEqual([emptied, rest, rest, emptied])
})

const renderStep = (
  context: Partial<ContextType<typeof RoviviHistoryContext>>,
  answers: Record<string, unknown>,
) => {
  const sent: [string, string][] = []
  // A path that a test doesn't list gives undefined, just as after the end of the session.
  const epGet = async (path: string) => answers[path]
  const save = (method: string) => async (path: string) => {
    sent.push([method, path])
    // With an id in the reply, `saveCoverage` returns without loading the coverage again.
    return { coverage_id: 'c' }
  }
  const requests = { epGet, epPost: save('POST'), epPatch: save('PATCH') }
  const Applicant = ({ children }: PropsWithChildren) => {
    // `context` comes last, so a test can replace the defaults and also the user.
    const value = { ...useContext(RoviviHistoryContext), user: { zeltoId: 'ana' }, ...context }
    const step = createElement(RoviviHistoryContext.Provider, { value }, children)
    return createElement(RequestContext.Provider, { value: requests }, step)
  }
  const { result } = renderHook(() => useEligibility({ onContinue: async () => {} }), { wrapper: Applicant })
  return {
    sent,
    submit: (answers: object) => {
      const submission = {
        mergeServerAnswers: () => ({ ...answers }),
        isChanged: () => false,
        setSavedAnswers: () => {},
      }
      // `result.current` is read at the time of the call, so the submit function is that of the
      // latest render. `act` applies the state updates before the test goes on.
      return act(() => result.current.submit(answers, false, submission))
    },
  }
}
/**
 * `isInsurerAsked` compares this key with `DTP_DEPLOYMENT_KEY`. If they are equal, a save leads to
 * `manualReview` and no polling begins.
 */
const DIRECT = { opsTasks: { deployment: { deploymentKey: 'dtpv1' } } }

test('an insurance that another device has stored is changed, and no second one is created', async () => {
  const { sent, submit } = renderStep(DIRECT, { '/normalized-coverages': [{ coverageId: 'c' }] })
  await submit({ memberId: 'A1' })
  // `saveCoverage` patches only if it is given a stored id, so this also shows that the hook has
  // loaded the coverage before it saves.
  expect(sent).toEqual([['PATCH', '/normalized-coverages']])
})

// The second column is what the portal says about the tasks, the third what is sent besides the
// consent. `is_complete: false` is expected only if the tasks are known and the history isn't
// among them.
test.each([
  ['is on its way if there is none yet', { tasks: {} }, { is_complete: false }],
  ['stays complete', { tasks: { roviviHistory: { isComplete: true } } }, {}],
  ['stays as it is if nobody knows it', {}, {}],
])('with the consent to benefits the health history %s', async (_, statuses, status) => {
  const updateRoviviHistory = jest.fn(async () => ({}))
  const { submit } = renderStep({ ...DIRECT, updateRoviviHistory }, { '/all-enrollment-statuses': statuses })
  await submit({ acceptAssignmentOfBenefitConsent: true })
  // The outer list holds the calls and the inner one their arguments, so exactly one update is
  // expected.
  expect(updateRoviviHistory.mock.calls).toEqual([[{ aob_accepted: true, ...status }]])
})
