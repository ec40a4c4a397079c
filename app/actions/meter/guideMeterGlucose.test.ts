/*
 * Checks which glucose guidance is open after meter records are stored and sent without internet.
 * Each test logs in a new person with one baseline record, syncs further records through
 * storeNewRecords and sendMeterRecords, and reads the props of the open modal. Time stands at a
 * fixed noon, so ages in hours come out exact. Open modals outlive a test, and so have to be
 * dismissed after it.
 */
import { propsOfModal, registerComponents } from '@zelto/platform/navigation'
import { View } from 'react-native'
import {
  glucoseGuidance,
  type GlucoseGuidanceProps,
  navigateToBiomarkerResponseModal,
} from '../../navigation/biomarkerModals'
import { dismissGlucoseGuidanceModal } from '../../navigation/modals'
import { GLUCOSE_GUIDANCE_MODAL_ID, GLUCOSE_GUIDANCE_MODAL_NAME } from '../../navigation/screenIds'
import { initialUserState } from '../../store/slices/user'
import { answerWith } from '../../testing/answers'
import { testStore } from '../../testing/testStore'
import { submitGlucose } from '../readings/submitReadings'
import { storeNewRecords } from './newRecords'
import { sendMeterRecords } from './sendMeterRecords'

jest.mock('@zelto/platform/encryptedStorage', () =>
  jest.requireActual('@zelto/platform/encryptedStorage/index.web'),
)

const HOUR_MS = 60 * 60_000
const now = Date.parse('2026-05-01T12:00:00Z')
/**
 * Negative hours give a time that is still to come, as from a meter whose clock is ahead.
 */
const hoursAgo = (hours: number) => now - hours * HOUR_MS

/** The meter shows "HI" for glucose that is too high for it. */
const glucose = (value: number | 'HI', hours: number) => ({
  sampleCode: 0,
  timestamp: hoursAgo(hours),
  prandialCode: 0,
  value: { value: value === 'HI' ? 0 : value, initialUnitCode: 0, isInfinity: value === 'HI' },
})

beforeAll(() => registerComponents({ [GLUCOSE_GUIDANCE_MODAL_NAME]: View }))
beforeEach(() => void jest.useFakeTimers({ now }))
// Low guidance left open would keep the high guidance of the next test from opening.
afterEach(async () => {
  if (shown()) await dismissGlucoseGuidanceModal()
  jest.useRealTimers()
})

let userId = 0

/** Logs a new person in, without internet. The newest value of their last sync was measured `lastRead` hours ago. */
const logIn = async ({ lastRead = 72 } = {}) => {
  answerWith({})
  const store = testStore({ user: { ...initialUserState, userId: ++userId } })
  await storeNewRecords(String(userId), [glucose(104, lastRead)], 'baseline')
  const sync = async (...records: ReturnType<typeof glucose>[]) => {
    const { batch } = await storeNewRecords(String(userId), records, 'new')
    await store.dispatch(sendMeterRecords(String(userId), { justRead: batch }))
  }
  return { ...store, sync }
}

/** The danger of the open guidance, and the value above it with the hours since it was measured. */
const shown = () => {
  const { danger, values = [] }: GlucoseGuidanceProps = propsOfModal(GLUCOSE_GUIDANCE_MODAL_ID) ?? {}
  return danger && [danger, ...values.map(each => [each.value, (now - each.occurred_on) / HOUR_MS])]
}

// A time before the last read, or in the future, becomes the present one, hence the 0 hours. When
// 48 and 520 both lie ahead, both move to now, and only their order, newest first, tells that 48
// came later. With -9000, the last read lies 375 days ahead; if it counted, 48 would move to now
// and open guidance.
test.each([
  ['this morning', 72, [glucose(48, 7)], ['low', [48, 7]]],
  ['the day before yesterday', 72, [glucose(48, 47)], undefined],
  ['with a clock that was set back since the last sync', 2, [glucose(48, 5)], ['low', [48, 0]]],
  ['after a time with a clock that was years ahead', -9000, [glucose(48, 47)], undefined],
  ['with a clock that is ahead, and 520 before', 72, [glucose(48, -2), glucose(520, -3)], ['low', [48, 0]]],
  ['before glucose rose to 520', 72, [glucose(520, 1), glucose(48, 2)], ['high', [520, 1]]],
  ['before glucose was too high for the meter', 72, [glucose('HI', 1), glucose(48, 2)], ['high', [600, 1]]],
])('without internet, after 48 from the meter %s', async (_name, lastRead, records, guidance) => {
  const { sync } = await logIn({ lastRead })
  await sync(...records)
  expect(shown()).toEqual(guidance)
})

test('guidance for a high value stays away from low glucose, and that for rechecks shows only the latest', async () => {
  const { dispatch, sync } = await logIn()
  await dispatch(submitGlucose('48', 'FASTING', new Date(hoursAgo(1))))
  await sync(glucose(520, 2))
  expect(shown()).toBeUndefined()

  // The value measured last is neither the first nor the last to open, so 55 can only win by its
  // time.
  for (const [value, hours] of [
    [48, 1],
    [55, 0.5],
    [51, 0.75],
  ] as const)
    navigateToBiomarkerResponseModal(glucoseGuidance('low', [{ value, occurred_on: hoursAgo(hours) }]))
  expect(shown()).toEqual(['low', [55, 0.5]])
  // This 520 is newer than the 48 that was typed in, so here it is the open low guidance that
  // holds it back.
  await sync(glucose(520, 0.25))
  expect(shown()).toEqual(['low', [55, 0.5]])
})
