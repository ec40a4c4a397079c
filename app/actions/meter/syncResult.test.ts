/*
 * Runs the sync-result actions on a test store and takes a call of the mocked
 * `navigateToZeltoMeterSyncSuccessModal` as the sign that a result has opened. `logIn` makes a new
 * store for each login, but the unread results are kept by person outside the store. So they pass
 * from one test to the next, and tests that share a person rely on the earlier one having left
 * nothing unread.
 */
import * as shownScreens from '@zelto/platform/navigation/shownScreens'
import { navigateToZeltoMeterSyncSuccessModal } from '../../navigation/modals'
import { encryptedFlags, setEncryptedItem } from '../../storage/encryptedItems'
import { initialUserState } from '../../store/slices/user'
import { answerWith } from '../../testing/answers'
import { testStore } from '../../testing/testStore'
import { endSession } from '../session/logout'
import { showSyncResult, showUnreadSyncResult, markSyncResultAsRead } from './syncResult'

jest.mock('../../navigation/modals')
jest.mock('@zelto/platform/encryptedStorage', () =>
  jest.requireActual('@zelto/platform/encryptedStorage/index.web'),
)

const [ANA, BEN, CARLA, DORA] = [1, 2, 3, 4]
const openModals = jest.spyOn(shownScreens, 'openModalIds').mockReturnValue([])

/** Logs somebody in. `sync` brings a value, and guidance if it is low; `shown` gives the values of the result that opened. */
const logIn = (userId: number) => {
  answerWith({})
  const store = testStore({ user: { ...initialUserState, userId } })
  const opened = jest.mocked(navigateToZeltoMeterSyncSuccessModal).mockClear()
  // The value doubles as the record's id, so different values give different records. For example,
  // 62 brings a record and guidance, while 104 brings only a record.
  const sync = (value: number, isAwaited = false) => {
    const guidance = value < 70 ? [{ key: 'dmoc_low_glucose', value, occurred_on: '' }] : []
    const records = [{ id: value, reading_type: 'glucose', value, occurred_on: 0 } as const]
    store.dispatch(showSyncResult({ records, guidance }, { opensAtOnce: isAwaited }))
  }
  // Returns false if nothing has opened since the last call. Clearing the mock makes each call
  // report only on what came after the one before.
  const shown = () => {
    const { records, safetyFeedback } = store.getState().zeltoMeter
    const wasOpened = opened.mock.calls.length > 0
    opened.mockClear()
    return wasOpened && [records, safetyFeedback].map(each => each.map(({ value }) => value))
  }
  const openToday = () => store.dispatch(showUnreadSyncResult())
  return { ...store, sync, shown, openToday }
}

test('guidance stays until the person has gone through it, and what follows joins it', async () => {
  const { sync, shown, openToday, dispatch } = logIn(ANA)
  sync(62)
  expect(shown()).toEqual([[62], [62]])
  sync(104)
  expect(shown()).toEqual([[104, 62], [62]])

  // With the modal open, 45 is only added to the unread result. The store still holds 104 and 62,
  // so marking as read removes just these, and 45 is left for `openToday`.
  openModals.mockReturnValue(['/zelto_meter_sync_success_modal'])
  sync(45)
  expect(shown()).toBe(false)
  dispatch(markSyncResultAsRead())
  openModals.mockReturnValue([])
  await openToday()
  expect(shown()).toEqual([[45], [45]])
  dispatch(markSyncResultAsRead())
  sync(98)
  expect(shown()).toEqual([[98], []])
})

test('guidance on the newest value comes first, but not ketones that were measured right after low glucose', () => {
  // Phones can't read the form in which the history has its times, but Node can.
  const parse = jest.spyOn(Date, 'parse').mockReturnValue(NaN)
  const { dispatch, shown } = logIn(DORA)
  const bring = (...values: [value: number, time: string][]) => {
    // The newest item is 3.2, but it was measured two minutes after the 48, so 48 leads. The 320
    // arrives last and is also the oldest, so it goes to the end.
    const guidance = values.map(([value, time]) => ({
      key: value < 10 ? 'high_ketones' : '',
      value,
      occurred_on: `2026-05-${time}:00 GMT-0700`,
    }))
    dispatch(showSyncResult({ records: [], guidance }, { opensAtOnce: true }))
    return shown()
  }
  bring([310, '01 22:00'])
  // The meter gives the newest first.
  expect(bring([3.2, '02 08:01'], [48, '02 07:59'], [290, '02 03:00'])).toEqual([[], [48, 3.2, 290, 310]])
  // This record had waited for an internet connection.
  expect(bring([320, '01 20:00'])).toEqual([[], [48, 3.2, 290, 310, 320]])
  parse.mockRestore()
})

test('whoever waits for a result sees it at once', async () => {
  const { sync, shown, openToday } = logIn(ANA)
  openModals.mockReturnValue(['/zelto_meter_connecting_modal'])
  sync(98)
  expect(shown()).toBe(false)
  // Opening at once takes along the 98 that was still waiting. Without guidance, both count as
  // read immediately, so `openToday` finds nothing afterwards.
  sync(104, true)
  expect(shown()).toEqual([[104, 98], []])
  openModals.mockReturnValue([])
  await openToday()
  expect(shown()).toBe(false)
})

test('guidance that was open when the app ended opens again', async () => {
  const guidance = [{ key: 'dmoc_low_glucose', value: 62, occurred_on: '' }]
  // No other test uses Carla, so what opens for her can only come from this stored item.
  await setEncryptedItem(encryptedFlags.unreadSyncResult, { records: [], guidance }, CARLA)
  const { openToday, shown } = logIn(CARLA)
  await openToday()
  expect(shown()).toEqual([[], [62]])
})

test('guidance outlasts a session that ends by itself, for nobody but its person', async () => {
  const first = logIn(ANA)
  first.sync(62)
  await first.dispatch(endSession())
  const ofBen = logIn(BEN)
  await ofBen.openToday()
  expect(ofBen.shown()).toBe(false)

  // This store is new, so the 62 must have been kept outside the first one.
  const again = logIn(ANA)
  await again.openToday()
  expect(again.shown()).toEqual([[62], [62]])
})
