/*
 * Tests the functions that lead from one state of the check to the next, without a screen or a
 * server. Small builders make states and insurer responses, and the tables pair a state, a
 * response and the website's rules with the stage that must follow. Later tests chain the
 * functions in the order of a real check: submit, save, then a response, a timeout or a failure.
 * The functions return new states and leave their input alone, so the constants can be shared
 * between tests.
 */
import { type EligibilityResponse } from '@zelto/wire/insurance'
import { STATUS_URL } from '../insurance/codeSystems'
import { afterResponses } from './afterResponses'
import {
  afterFailure,
  afterSave,
  afterSubmit,
  afterTimeout,
  initialState,
  type CheckState,
  type Rules,
  type Stage,
} from './checkState'

const v = (value: string) => ({ value })
/**
 * It has no update time, so a response with a time as small as 5 isn't taken for older than the
 * coverage. Tests about outdated responses use `storedMinutesAgo` instead.
 */
const coverage = { grouping: { plan: v('Juniper') } }
const start: CheckState = {
  ...initialState,
  user: { firstName: 'Taylor', lastName: 'Hill', dateOfBirth: '1966-08-30' },
  coverage,
}
const at = (stage: Stage, lastForm: CheckState['lastForm'] = 'firstForm'): CheckState => ({
  ...start,
  stage,
  lastForm,
})

/**
 * `time` is in microseconds. The verdict comes second, after a coding of another system, so it has
 * to be found by its system and not by its position. Without `code` there is no coding at all.
 * `plan` is the insurer's version, to be compared with "Juniper".
 */
const response = (id: string, time: number, code?: string, plan = 'Juniper'): EligibilityResponse => ({
  id: v(id),
  meta: { lastUpdated: { valueUs: time } },
  outcome: {
    coding: code ? [{ system: v('other') }, { system: v(STATUS_URL), code: v(code) }] : [],
  },
  contained: [{ coverage: { grouping: { plan: v(plan) } } }],
})
/**
 * Written in capitals, unlike the others, and still expected to count as eligible.
 */
const YES = response('yes', 5, 'ELIGIBLE')
const OTHER_PLAN = response('other plan', 5, 'Eligible', 'Prairie')
/**
 * An empty plan differs from "Juniper" but suggests nothing, so it must not lead to `corrections`.
 */
const NO_PLAN = response('no plan', 5, 'Eligible', '')
const NO = response('no', 5, 'Ineligible')
const UNCLEAR = response('unclear', 5)

const corrects = { shouldShowCorrectedInfo: true }
const uploads = { shouldUploadImage: true }
/**
 * Includes the upload rule to show that the missing sponsor is considered first: a refusal gives
 * `stillChecking`, not `photos`.
 */
const direct = { hasNoSponsor: true, shouldUploadImage: true }

const FIRST = at('waiting')
const SECOND = at('waiting', 'secondForm')

test.each<[before: CheckState, newest: EligibilityResponse | undefined, rules: Rules, to: Stage]>([
  [start, undefined, {}, 'firstForm'],
  [FIRST, undefined, {}, 'waiting'],
  [SECOND, undefined, {}, 'waiting'],
  [at('stillChecking'), undefined, {}, 'stillChecking'],

  [start, YES, corrects, 'eligible'],
  [at('stillChecking'), YES, corrects, 'eligible'],
  [FIRST, OTHER_PLAN, corrects, 'corrections'],
  [FIRST, OTHER_PLAN, {}, 'eligible'],
  [FIRST, NO_PLAN, corrects, 'eligible'],
  // The corrections are offered once.
  [at('eligible'), OTHER_PLAN, corrects, 'eligible'],

  [start, NO, uploads, 'refused'],
  [FIRST, UNCLEAR, uploads, 'refused'],
  [SECOND, NO, uploads, 'photos'],
  [SECOND, NO, {}, 'manualReview'],
  [at('secondForm', 'secondForm'), NO, uploads, 'secondForm'],
  [SECOND, NO, direct, 'stillChecking'],
  [at('firstForm'), NO, direct, 'stillChecking'],
])('%j, then %j with %j: %s', (before, newest, rules, stage) => {
  // The older response is eligible and comes first in the list. If it were picked in place of the
  // newest, the rows with a refusal would end in `eligible`.
  const responses = newest ? [response('older', 1, 'Eligible'), newest] : []
  expect(afterResponses(before, responses, rules).stage).toBe(stage)
})

test('a response counts once', () => {
  const refused = afterResponses(SECOND, [NO], {})
  expect(refused.stage).toBe('manualReview')
  // `refused.response` already has the id "no", so the state comes back unchanged and the stage
  // stays `waiting`, although the same refusal led to `manualReview` before.
  expect(afterResponses({ ...refused, stage: 'waiting' }, [NO], {}).stage).toBe('waiting')
})

/**
 * Milliseconds times 1000 give the microseconds of `valueUs`: 11 minutes are 660,000 ms, or
 * 660,000,000 µs.
 */
const storedMinutesAgo = (minutes: number, memberId?: string) => ({
  ...coverage,
  ...(memberId && { subscriberId: v(memberId) }),
  meta: { lastUpdated: { valueUs: (Date.now() - minutes * 60_000) * 1000 } },
})

test('a response to an earlier coverage counts for nothing, and the check begins with the wait for the next', () => {
  const judge = (stage: Stage, responses: EligibilityResponse[], minutesAgo = 1) =>
    afterResponses({ ...at(stage), coverage: storedMinutesAgo(minutesAgo) }, responses, corrects)
  const begun = judge('loading', [OTHER_PLAN])
  expect(begun).toMatchObject({ stage: 'waiting', polledCoverage: begun.coverage })
  // By now nobody will respond, and what was entered may have to be corrected.
  expect(judge('loading', [OTHER_PLAN], 11).stage).toBe('firstForm')
  // Outside `loading` an older response changes nothing, so each stage stays as it was.
  for (const stage of ['waiting', 'firstForm', 'stillChecking'] as const)
    expect(judge(stage, [OTHER_PLAN]).stage).toBe(stage)
  // Stamped now, and so newer than the coverage of a minute ago. Its plan is "Juniper" as well,
  // which is why the result is `eligible` and not `corrections`.
  const next = response('next', Date.now() * 1000, 'Eligible')
  expect(judge('waiting', [next, OTHER_PLAN]).stage).toBe('eligible')
  // A response without a time isn't treated as older than the coverage, so its verdict counts.
  expect(judge('loading', [{ ...YES, meta: null }]).stage).toBe('eligible')
})

// Ids are compared regardless of case and hyphens: "a1" and "A-1" both match "A1", while "A2" and
// an empty id don't. After 1 minute even a matching id leads to `waiting`, because the pending
// response is considered before the old verdict.
test.each<[code: string, memberId: string, minutesAgo: number, to: Stage]>([
  ['Eligible', 'a1', 11, 'eligible'],
  ['Eligible', 'A-1', 11, 'eligible'],
  ['Eligible', 'a1', 1, 'waiting'],
  ['Eligible', 'A2', 11, 'firstForm'],
  ['Eligible', '', 11, 'firstForm'],
  ['Ineligible', 'A1', 11, 'firstForm'],
])('an earlier "%s" for %s, and A1 stored %i minutes ago: %s', (code, memberId, minutesAgo, stage) => {
  const contained = [{ coverage: { subscriberId: v(memberId), grouping: { plan: v('Prairie') } } }]
  const older = { ...response('older', 5, code), contained }
  // The plan "Prairie" differs from the stored one, but the path for outdated responses doesn't
  // call `getDiscrepancies`, so the empty record of `initialState` stays.
  const next = afterResponses({ ...start, coverage: storedMinutesAgo(minutesAgo, 'A1') }, [older], corrects)
  // Nothing is offered that would undo what was stored since.
  expect(next).toMatchObject({ stage, discrepancies: {} })
})

test('the insurer is asked from the save until there is a response, and the next submission ends that', () => {
  const entry = { plan: 'Juniper', subscriberId: 'A1', groupId: '' }
  const saved = afterSave(afterSubmit(at('firstForm'), entry, {}))
  // `afterSubmit` moved the stage to `waiting`, which is no longer `lastForm`, so `afterSave`
  // drops the entry.
  expect(saved).toMatchObject({ stage: 'waiting', polledCoverage: coverage, entry: undefined })
  expect(afterTimeout(saved)).toMatchObject({ stage: 'stillChecking', polledCoverage: coverage })
  expect(afterResponses(saved, [NO], {})).toMatchObject({ stage: 'refused', polledCoverage: undefined })
  expect(afterSubmit(saved, entry, {}).polledCoverage).toBeUndefined()
  // The response came during the save. What the first form asks for is no beginning for the second one.
  const refused = afterResponses(afterSubmit(at('firstForm'), entry, {}), [NO], {})
  expect(afterSave(refused)).toMatchObject({ stage: 'refused', entry: undefined })
  // The form of people who come by themselves stays, also when the time is up.
  expect(afterTimeout(afterSave(afterSubmit(at('firstForm'), entry, direct)))).toMatchObject({
    stage: 'firstForm',
    entry,
  })
})

test.each(['firstForm', 'secondForm'] as const)('what can’t be saved is in the form "%s" again', form => {
  const entry = { plan: 'Juniper', subscriberId: 'A1', groupId: '' }
  const submitted = afterSubmit(at(form), entry, {})
  expect(submitted).toMatchObject({ stage: 'waiting', isSaving: true })
  // `afterSubmit` takes `lastForm` from the stage it leaves, and `afterFailure` goes back there.
  // The entry is kept, so nothing has to be typed again.
  expect(afterFailure(submitted)).toMatchObject({ stage: form, entry, isSaving: false })
})
