/*
 * Runs `judgeAnswers` on a progress, a list of answers and the portal's rules, and compares the
 * stage it leads to. The answers built here carry no data but a plan, so against the stored
 * Juniper only the plan can differ. The first two tests store the coverage without a time; the
 * last two count one back from now, which makes an answer older or newer than the coverage.
 */
import { type EligibilityResponse } from '@zelto/wire/insurance'
import { ELIGIBILTY_STATUS_URI } from './constants'
import { atStart, judgeAnswers, type Progress, type Rules } from './judgeAnswers'
import { Stage } from './Stage'

const v = (value: string) => ({ value })
const user = { firstName: 'Taylor', lastName: 'Hill', dateOfBirth: '1966-08-30' }
const coverage = { grouping: { plan: v('Juniper') } }

/**
 * Without a `code` there is no status at all, which counts as a refusal. The entry of another
 * system stands first, so a status picked by position would be the wrong one.
 */
const answer = (id: string, time: number, code?: string, plan = 'Juniper'): EligibilityResponse => ({
  id: v(id),
  meta: { lastUpdated: { valueUs: time } },
  outcome: {
    coding: code ? [{ system: v('other') }, { system: v(ELIGIBILTY_STATUS_URI), code: v(code) }] : [],
  },
  contained: [{ coverage: { grouping: { plan: v(plan) } } }],
})
const YES = answer('yes', 5, 'ELIGIBLE')
const OTHER_PLAN = answer('other plan', 5, 'Eligible', 'Prairie')
/**
 * `v('')` is still an object, so the plan is compared and differs, but as an empty text it offers
 * nothing to take over.
 */
const NO_PLAN = answer('no plan', 5, 'Eligible', '')
const NO = answer('no', 5, 'Ineligible')
const UNCLEAR = answer('unclear', 5)

const judge = (changes: Partial<Progress>, answers: EligibilityResponse[], rules: Rules = {}) =>
  judgeAnswers({ ...atStart, ...changes }, answers, rules, user, coverage)

const corrects = { shouldShowCorrectedInfo: true }
const uploads = { shouldUploadImage: true }
const direct = { isDTP: true, shouldUploadImage: true }

test.each<[from: Stage, answer: EligibilityResponse | undefined, rules: Rules, to: Stage]>([
  [Stage.LOADING, undefined, {}, Stage.INPUT],
  [Stage.POLLING, undefined, {}, Stage.POLLING],
  [Stage.POLLING_TWO, undefined, {}, Stage.POLLING_TWO],
  [Stage.TIMEOUT, undefined, {}, Stage.TIMEOUT],

  [Stage.LOADING, YES, corrects, Stage.ELIGIBLE],
  [Stage.TIMEOUT, YES, corrects, Stage.ELIGIBLE],
  [Stage.POLLING, OTHER_PLAN, corrects, Stage.CORRECT_INFORMATION],
  [Stage.POLLING, OTHER_PLAN, {}, Stage.ELIGIBLE],
  [Stage.POLLING, NO_PLAN, corrects, Stage.ELIGIBLE],

  [Stage.LOADING, NO, uploads, Stage.TROUBLESHOOTING],
  [Stage.POLLING, UNCLEAR, uploads, Stage.TROUBLESHOOTING],
  [Stage.POLLING_TWO, NO, uploads, Stage.UPLOAD],
  [Stage.POLLING_TWO, NO, {}, Stage.INELIGIBLE],
  [Stage.TROUBLESHOOT_INPUT, NO, uploads, Stage.TROUBLESHOOT_INPUT],
  [Stage.POLLING_TWO, NO, direct, Stage.TIMEOUT],
  [Stage.INPUT, NO, direct, Stage.TIMEOUT],
])('%s, then %j with %j: %s', (stage, newest, rules, next) => {
  // The older answer says eligible and stands first. If the order of the list decided instead of
  // the time, the refusals would end in `ELIGIBLE`.
  expect(judge({ stage }, newest ? [answer('older', 1, 'Eligible'), newest] : [], rules).stage).toBe(next)
})

test('an answer counts once, and corrections are offered once', () => {
  const waiting = { stage: Stage.POLLING_TWO }
  const { stage, seenId } = judge(waiting, [NO])
  expect([stage, seenId]).toEqual([Stage.INELIGIBLE, 'no'])
  // Once 'no' is the `seenId`, the same refusal no longer ends the second wait.
  expect(judge({ ...waiting, seenId }, [NO]).stage).toBe(Stage.POLLING_TWO)
  expect(judge({ ...waiting, hasCorrected: true }, [OTHER_PLAN], corrects).stage).toBe(Stage.ELIGIBLE)
})

test('an answer to an earlier coverage counts for nothing, and the check begins with the wait for the next', () => {
  const judgeStored = (stage: Stage, answers: EligibilityResponse[], minutesAgo = 1) => {
    // In microseconds, like the answers' times. An answer dated 5 is from the start of 1970, and
    // so older than this coverage.
    const valueUs = (Date.now() - minutesAgo * 60_000) * 1000
    const stored = { ...coverage, meta: { lastUpdated: { valueUs } } }
    return judgeAnswers({ ...atStart, stage }, answers, corrects, user, stored).stage
  }
  expect(judgeStored(Stage.LOADING, [OTHER_PLAN])).toBe(Stage.POLLING)
  // By now nobody will answer, and what was entered may have to be corrected.
  expect(judgeStored(Stage.LOADING, [OTHER_PLAN], 11)).toBe(Stage.INPUT)
  for (const stage of [Stage.POLLING, Stage.POLLING_TWO, Stage.INPUT, Stage.TIMEOUT])
    expect(judgeStored(stage, [OTHER_PLAN])).toBe(stage)
  const next = answer('next', Date.now() * 1000, 'Eligible')
  expect(judgeStored(Stage.POLLING, [next, OTHER_PLAN])).toBe(Stage.ELIGIBLE)
  // An answer without a time isn't taken for outdated, or this would give `POLLING` like the first
  // case.
  expect(judgeStored(Stage.LOADING, [{ ...YES, meta: null }])).toBe(Stage.ELIGIBLE)
})

// Only the first row skips both wait and form: eligible, the same id apart from capitals, and no
// answer expected any more. After one minute the wait still goes first.
test.each<[code: string, memberId: string, minutesAgo: number, to: Stage]>([
  ['Eligible', 'a1', 11, Stage.ELIGIBLE],
  ['Eligible', 'a1', 1, Stage.POLLING],
  ['Eligible', 'A2', 11, Stage.INPUT],
  ['Eligible', '', 11, Stage.INPUT],
  ['Ineligible', 'A1', 11, Stage.INPUT],
])('an earlier "%s" for %s, and A1 stored %i minutes ago: %s', (code, memberId, minutesAgo, stage) => {
  const valueUs = (Date.now() - minutesAgo * 60_000) * 1000
  const stored = { ...coverage, subscriberId: v('A1'), meta: { lastUpdated: { valueUs } } }
  // Prairie differs from the stored Juniper, so as a new answer this would lead to
  // `CORRECT_INFORMATION`.
  const contained = [{ coverage: { subscriberId: v(memberId), grouping: { plan: v('Prairie') } } }]
  const older = { ...answer('older', 5, code), contained }
  // Nothing is offered that would undo what was stored since.
  expect(judgeAnswers(atStart, [older], corrects, user, stored)).toEqual({ ...atStart, stage })
})
