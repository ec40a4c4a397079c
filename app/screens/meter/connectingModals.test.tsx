/*
 * Plays the part of the blood meter for the pairing, sync and deletion modals. `open` renders a
 * modal and returns helpers that dispatch what a meter would report, press buttons or leave the
 * app. The tests string these together and then look at the text on the screen and at the meter in
 * the store. The clock is fake, so time passes only where a helper moves it on, mostly through
 * `settle`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { setReportSink } from '@zelto/platform/crashReporter'
import { emit } from '@zelto/platform/navigation/events'
import * as shell from '@zelto/platform/navigation/shell'
import { type ReactElement } from 'react'
import { abandonMeter } from '../../actions/meter/zeltoMeterActions'
import { ZELTO_METER_CONNECTING_MODAL_ID } from '../../navigation/screenIds'
import { backgroundApp, foregroundApp } from '../../store/creators/appState'
import {
  setMeterIdle,
  setMeterRecordsStatus,
  startMeterAction,
  zeltoMeterConnected,
  zeltoMeterDeviceDiscovered,
  zeltoMeterError,
} from '../../store/creators/zeltoMeter'
import { ZeltoMeterRecordsStatus, ZeltoMeterStatus } from '../../store/meter'
import { renderScreen } from '../../testing/renderScreen'
import { testStore } from '../../testing/testStore'
import { requestMeterAccess } from './requestMeterAccess'
import ZeltoMeterConnectingModal from './ZeltoMeterConnectingModal'
import ZeltoMeterDeletingModal from './ZeltoMeterDeletingModal'

jest.mock('@zelto/platform/animationDuration', () => ({ animationDuration: () => 0 }))
// Access is granted unless a test replaces the answer for a single call.
jest.mock('./requestMeterAccess', () => ({ requestMeterAccess: jest.fn(async () => true) }))

const { UNREAD, UNDER_LIMIT, OVER_LIMIT, DELETING, DELETED } = ZeltoMeterRecordsStatus
const reports = jest.fn()
// The sink stays set for the whole file, so the same mock is emptied before each test and not
// replaced.
setReportSink(reports)
beforeEach(() => {
  reports.mockClear()
  jest.useFakeTimers()
})
afterEach(async () => {
  // Otherwise the next test would wait for the meter.
  testStore().dispatch(abandonMeter())
  // Has to come before the real timers return, because a fake timer that is still pending would
  // never fire after that.
  await jest.runAllTimersAsync()
  jest.useRealTimers()
})

/** Long enough for a next press to count. */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000))

const open = async (modal: ReactElement) => {
  const { store } = renderScreen(modal)
  await settle()
  const dispatch = async (...actions: { type: string }[]) => {
    // Actions passed together reach the store within one `act`, with no settling in between.
    act(() => actions.forEach(action => void store.dispatch(action)))
    await settle()
  }
  return {
    dispatch,
    // The spaces belong to the test: the pairing test looks for "(21) 40718301", with the first
    // two digits in brackets, so the spaces must not count as digits.
    connect: () => dispatch(zeltoMeterConnected(' 2140718301 ', 'meter')),
    setRecords: (status: ZeltoMeterRecordsStatus) => dispatch(setMeterRecordsStatus(status)),
    press: async (name: string) => {
      fireEvent.press(screen.getByRole('button', { name }))
      await settle()
    },
    /** The meter doesn't answer then, which keeps nobody from pairing it. */
    confirm: async () => {
      fireEvent.press(screen.getByRole('button', { name: 'Confirm' }))
      await act(() => jest.advanceTimersByTimeAsync(40_000))
      await settle()
    },
    /** Leaving the app ends the use of the meter, which takes a second. */
    leaveApp: async (seconds: number) => {
      act(() => {
        store.dispatch(backgroundApp())
        store.dispatch(abandonMeter())
      })
      // With 0 seconds, the app returns while the use of the meter is still ending. With 5, that
      // is long over.
      for (let i = 0; i < seconds; i++) await settle()
      await dispatch(foregroundApp())
    },
    close: () => act(() => emit('modalDismissed', { componentId: '', key: 'tested' })),
    meter: () => store.getState().zeltoMeter,
  }
}
/**
 * Without `operation`, the modal pairs a meter.
 */
const openPairing = () => open(<ZeltoMeterConnectingModal componentId="/connecting" />)
const openDeletion = () => open(<ZeltoMeterDeletingModal componentId="/deleting" />)
const openSync = () => open(<ZeltoMeterConnectingModal componentId="/connecting" operation="sync" />)

test('a meter is paired once the person has confirmed its serial number', async () => {
  const { connect, setRecords, confirm, meter } = await openPairing()
  expect(meter().status).toBe(ZeltoMeterStatus.PAIRING)
  await connect()
  // The meter has counted its readings before the person has found the number.
  await setRecords(UNDER_LIMIT)
  screen.getByText('(21) 40718301')
  // The records are already `UNDER_LIMIT`, but the row for an unconfirmed number comes before
  // those for saving and success, so nothing is paired yet.
  expect(meter().pairedDeviceIdentifier).toBe('')
  await confirm()
  screen.getByText('Meter successfully paired')
  expect(meter()).toMatchObject({ pairedDeviceIdentifier: 'meter' })
})

test.each([
  ['pairing', openPairing],
  ['a sync', openSync],
])('%s with a full meter leads through both steps to an empty one', async (_name, openModal) => {
  const { connect, setRecords, press, confirm, meter } = await openModal()
  await connect()
  await setRecords(OVER_LIMIT)
  // Only the table for pairing has a step that asks for the serial number. A sync goes straight to
  // the warning.
  if (openModal === openPairing) await confirm()
  expect(meter().lastLimitWarningUtc).not.toBe('')
  await press('See Step 1')
  screen.getByText('Add Ketone Reading')
  await press('Next')
  await press('Reset Meter')
  expect(meter().recordsStatus).toBe(DELETING)
  await setRecords(DELETED)
  screen.getByText('Success!')
  // The end of the action forgets all about the records.
  await setRecords(UNREAD)
  // "deletedRecords" is one of `LAST_STEPS`, so no row runs any more. Otherwise `UNREAD` would
  // lead back to the step "pairing" or "syncing".
  screen.getByText('Success!')
})

test.each([
  ['Pairing issue detected', openPairing, 'Zelto device pairing failed: connectionError'],
  ['No meter detected', openSync, 'Zelto device sync failed: connectionError'],
])('an error of the meter ends in "%s"', async (title, openModal, report) => {
  const { dispatch, connect } = await openModal()
  await dispatch(zeltoMeterError('connectionError'))
  screen.getByText(title)
  await connect()
  await dispatch(startMeterAction(ZeltoMeterStatus.SYNCING))
  screen.getByText(title)
  // The message joins the modal's `failure` text and the meter's error. One entry in the list
  // means that the changes after the error weren't reported again.
  expect(reports.mock.calls.map(([error]) => error.message)).toEqual([report])
})

test.each([
  ['before it is known', new Promise<boolean>(() => {}), /Looking for your meter/],
  ['without permission', Promise.resolve(false), 'Pairing issue detected'],
])('%s nothing is asked of the meter', async (_name, access, title) => {
  jest.mocked(requestMeterAccess).mockReturnValueOnce(access)
  const { meter } = await openPairing()
  await settle()
  screen.getByText(title)
  expect(meter().status).toBe(ZeltoMeterStatus.IDLE)
})

test.each([0, 5])('after %d seconds outside the app a pairing begins anew', async seconds => {
  const { dispatch, leaveApp, meter } = await openPairing()
  await dispatch(zeltoMeterDeviceDiscovered('meter'))
  await leaveApp(seconds)
  // The empty identifier shows that this is a new search, and not the old one going on with the
  // meter found before.
  expect(meter()).toMatchObject({ status: ZeltoMeterStatus.PAIRING, discoveredDeviceIdentifier: '' })
})

test.each(['the person has left the app', 'the meter was lost'])(
  'before a deletion is confirmed, %s: the meter is looked for anew',
  async reason => {
    const { dispatch, connect, setRecords, press, leaveApp, meter } = await openDeletion()
    await dispatch(startMeterAction(ZeltoMeterStatus.DELETING))
    const findMeter = async () => {
      await connect()
      await setRecords(OVER_LIMIT)
    }
    await findMeter()
    // The two ways differ in who starts the search. A lost meter leaves the warning open, and the
    // press finds an error, so `confirmDeletion` searches instead of deleting. After a return to
    // the app, the meter is idle without an error, and the table starts the search without a
    // press.
    if (reason === 'the meter was lost') {
      await dispatch(zeltoMeterError('connectionError'), setMeterIdle())
      await press('Reset Meter')
    } else await leaveApp(5)
    screen.getByText(/Looking for your meter/)
    expect(meter()).toMatchObject({ status: ZeltoMeterStatus.DELETING, recordsStatus: UNREAD })
    await findMeter()
    await press('Reset Meter')
    screen.getByText(/Resetting meter history/)
    await setRecords(DELETED)
    screen.getByText('Success!')
  },
)

test('a deletion asks nobody before it has read the meter, also if a sync has found it too full', async () => {
  const { dispatch, connect, setRecords, meter } = await openDeletion()
  await dispatch(startMeterAction(ZeltoMeterStatus.SYNCING))
  await connect()
  await setRecords(OVER_LIMIT)
  // The status is still `SYNCING`, so the row that disconnects the meter comes before the one that
  // would ask for confirmation.
  screen.getByText(/Looking for your meter/)
  // Gives the disconnection time to end. The idle meter then makes the table start the deletion
  // itself.
  await settle()
  expect(meter()).toMatchObject({ status: ZeltoMeterStatus.DELETING, recordsStatus: UNREAD })
})

// `OVER_LIMIT` isn't among these, because the warning stays open then.
test.each([UNREAD, DELETING])('a deletion whose meter is lost says so', async status => {
  const { dispatch, setRecords } = await openDeletion()
  await dispatch(startMeterAction(ZeltoMeterStatus.DELETING))
  await setRecords(status)
  // Dispatched apart from the idle status, because the error row needs the status `DELETING`. Once
  // it has run, "error" is a last step, and the idle meter can't change it.
  await dispatch(zeltoMeterError('connectionError'))
  await dispatch(setMeterIdle())
  expect(screen.getByText('No meter detected')).toBeTruthy()
})

test('a sync that leaving the app has ended closes', async () => {
  const dismiss = jest.spyOn(shell, 'dismissModal')
  const { connect, leaveApp } = await openSync()
  await connect()
  // The modal has already looked for the meter, so the idle status matches the row that closes it,
  // and not the one that starts a sync.
  await leaveApp(5)
  expect(dismiss).toHaveBeenCalledWith(ZELTO_METER_CONNECTING_MODAL_ID)
})

test.each([
  ['pairing', openPairing, UNDER_LIMIT, true],
  ['a sync', openSync, UNREAD, false],
  ['a sync with a full meter', openSync, OVER_LIMIT, true],
  ['the deletion of all readings', openDeletion, UNREAD, true],
])('closing %s: abandons the meter or leaves it to go on', async (_name, openModal, status, isAbandoned) => {
  const { dispatch, connect, setRecords, close, meter } = await openModal()
  // The same status in all four cases leaves the result to the modal and its records.
  await dispatch(startMeterAction(ZeltoMeterStatus.SYNCING))
  await connect()
  await setRecords(status)
  close()
  await settle()
  expect(meter().status === ZeltoMeterStatus.IDLE).toBe(isAbandoned)
})
