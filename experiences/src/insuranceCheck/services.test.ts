import { type RestClient } from '@zelto/components/context/clients'
import { type EligibilityResponse } from '@zelto/wire/insurance'
import { findCurrentCoverage } from '../insurance/findCurrentCoverage'
import { getDiscrepancies } from './getDiscrepancies'
import { fetchEligibilityResponses, inOrder } from './loaders'
import { pollEligibilityResponse } from './pollEligibilityResponse'
import { getCarrierDropdownOptions, getOrganizationIdByName, isSameText } from './readers'
import { Stage } from './Stage'

const v = <Value>(value: Value) => ({ value })
const client = (get: RestClient['get']) => ({ get }) as RestClient

const user = { firstName: 'Taylor', lastName: 'Hill', dateOfBirth: '1966-08-30' }
const held = { subscriberId: v('A1'), grouping: { plan: v('Juniper'), group: {} } }
const official = (given: string, family: string) => ({
  name: [
    { use: v('USUAL'), given: [v('Tay')] },
    { use: v('OFFICIAL'), given: [v(given)], family: v(family) },
  ],
})

test.each<[string, EligibilityResponse['contained'], object]>([
  ['nothing on file', undefined, {}],
  [
    'only other capitals',
    [{ patient: official('TAYLOR', 'HILL') }, { coverage: { grouping: { plan: v('JUNIPER') } } }],
    {},
  ],
  ['another last name', [{ patient: official('Taylor', 'Hall') }], { lastName: 'Hall' }],
  [
    'another birth date',
    [{ patient: { birthDate: { valueUs: Date.parse('1966-08-03') * 1000 } } }],
    { dateOfBirth: '1966-08-03' },
  ],
  [
    'another coverage, the last one counts',
    [
      { coverage: { grouping: { group: v('G-1') }, subscriberId: v('A2') } },
      { coverage: { grouping: { group: v('G-2'), plan: v('') } } },
    ],
    { groupId: 'G-2', subscriberId: 'A2', plan: '' },
  ],
  ['a member id without its plan or group', [{ coverage: { subscriberId: v('A2') } }], {}],
])('what differs at the insurer: %s', (_, contained, discrepancies) => {
  expect(getDiscrepancies({ contained }, user, held)).toEqual(discrepancies)
})

test('the coverage with the lowest order counts, and of those the newest', () => {
  const coverage = (id: string, order: number | undefined, time: number) => ({
    id: v(id),
    meta: { lastUpdated: { valueUs: time } },
    ...(order !== undefined && { order: v(order) }),
  })
  const all = [coverage('none', undefined, 9), coverage('old', 0, 1), coverage('new', 0, 2)]
  expect(findCurrentCoverage([...all, coverage('next', 1, 3)])?.id).toEqual(v('new'))
  expect(findCurrentCoverage([])).toBeUndefined()
})

test('the insurers of a deployment are offered by name; the older check takes a number for its text', () => {
  const payors = [
    { deploymentId: 12, name: 'Juniper', payorOrganizationId: 'o1' },
    { deploymentId: '7', name: 'Prairie', payorOrganizationId: 'o2' },
    { deploymentId: '12', name: null },
  ]
  expect(getCarrierDropdownOptions(payors, { id: '12' })).toEqual([])
  expect(getCarrierDropdownOptions(payors, { id: '12' }, isSameText)).toEqual(['Juniper'])
  expect(getCarrierDropdownOptions(payors, undefined)).toEqual([])
  expect(getOrganizationIdByName(payors, 'Prairie')).toBe('o2')
  expect(getOrganizationIdByName(payors, 'prairie')).toBeUndefined()
})

test('an older list of answers that comes late is dropped, and a failure is only logged', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation()
  const answers: ((list: unknown) => void)[] = []
  const load = inOrder(fetchEligibilityResponses)
  const receive = jest.fn()
  const ask = () =>
    load(
      client(() => new Promise(resolve => answers.push(resolve))),
      receive,
    )
  const all = [ask(), ask()]
  answers[1]!(['new'])
  answers[0]!(['old'])
  await Promise.all(all)
  expect(receive.mock.calls).toEqual([[['new']]])

  const failure = new Error('GET /eligibility_responses: 500')
  await load(
    client(() => Promise.reject(failure)),
    receive,
  )
  expect(log).toHaveBeenCalledWith(failure, 'error getting eligibilityResponses')
  // What the client makes of an empty answer.
  await load(
    client(async () => ({})),
    receive,
  )
  expect(receive).toHaveBeenCalledTimes(1)
})

describe('the wait for an answer', () => {
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  const start = (stage: Stage, signal?: AbortSignal) => {
    const held = { current: stage }
    const load = jest.fn(async () => {})
    const setStage = jest.fn()
    const over = pollEligibilityResponse(
      client(jest.fn()),
      load,
      jest.fn(),
      held,
      setStage,
      30_000,
      6000,
      signal,
    )
    return { held, load, setStage, over }
  }

  test('asks six times in half a minute, and then gives up', async () => {
    const { load, setStage } = start(Stage.POLLING)
    await jest.advanceTimersByTimeAsync(29_999)
    expect([load.mock.calls.length, setStage.mock.calls]).toEqual([5, []])
    await jest.advanceTimersByTimeAsync(60_000)
    expect([load.mock.calls.length, setStage.mock.calls]).toEqual([6, [[Stage.TIMEOUT]]])
  })

  test('is over once there is an answer, or when the next submission ends it', async () => {
    const answered = start(Stage.POLLING)
    answered.held.current = Stage.ELIGIBLE
    const controller = new AbortController()
    const ended = start(Stage.POLLING_TWO, controller.signal)
    controller.abort()
    await jest.advanceTimersByTimeAsync(60_000)
    await Promise.all([answered.over, ended.over])
    for (const { load, setStage } of [answered, ended])
      expect([load.mock.calls.length, setStage.mock.calls]).toEqual([1, []])
  })

  test('takes the form away from nobody who corrects it', async () => {
    const { held, load, setStage } = start(Stage.POLLING)
    held.current = Stage.TROUBLESHOOT_INPUT
    await jest.advanceTimersByTimeAsync(60_000)
    expect([load.mock.calls.length, setStage.mock.calls]).toEqual([6, []])
  })
})
