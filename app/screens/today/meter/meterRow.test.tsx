/*
 * Checks the meter's row on Today through what patients read and press: the label of its button,
 * the time since the last sync, and the reminder. `show` renders the row with a prepared state and
 * returns `dispatch` and `wait`, with which a test moves the sync and the clock on. The timers are
 * faked, so the waits between the steps decide what is on the screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import * as shell from '@zelto/platform/navigation/shell'
import { updateBluetoothState } from '../../../store/creators/bluetooth'
import { setMeterIdle, startMeterAction, zeltoMeterConnected } from '../../../store/creators/zeltoMeter'
import { ZeltoMeterStatus } from '../../../store/meter'
import { initialUserState } from '../../../store/slices/user'
import { renderScreen } from '../../../testing/renderScreen'
import { testStore } from '../../../testing/testStore'
import { type SectionProps } from '../useSectionLoad'
import { MeterRow } from './MeterRow'

const HOUR_MS = 3_600_000
const hoursAgo = (hours: number) => new Date(Date.now() - hours * HOUR_MS).toISOString()

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

interface Given {
  hasMeter?: boolean
  isPaired?: boolean
  isCalloutOffered?: boolean
  lastSyncedUtc?: string
}

const show = ({ hasMeter = true, isPaired = true, isCalloutOffered = false, lastSyncedUtc = '' }: Given) => {
  const { appPreferences, zeltoMeter } = testStore().getState()
  const { store } = renderScreen(<MeterRow {...({ allLoaded: true } as SectionProps)} />, {
    state: {
      user: { ...initialUserState, hasZeltoMeterDevice: hasMeter },
      appPreferences: { ...appPreferences, showPairDeviceCallout: isCalloutOffered },
      bluetooth: { state: 'PoweredOn' },
      zeltoMeter: { ...zeltoMeter, pairedDeviceIdentifier: isPaired ? 'meter' : '', lastSyncedUtc },
    },
  })
  return {
    // Awaited, so that effects such as the timer for the next phase have run before the test goes
    // on.
    dispatch: (...actions: { type: string }[]) =>
      act(async () => actions.forEach(action => store.dispatch(action))),
    wait: (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms)),
  }
}

test.each<[string, Given, string | undefined]>([
  ['a paired meter', {}, 'Sync meter'],
  ['no paired meter', { isPaired: false }, 'Pair meter'],
  ['the callout that offers to pair it', { isPaired: false, isCalloutOffered: true }, undefined],
  ['no meter of their own', { hasMeter: false, isPaired: false, isCalloutOffered: true }, 'Pair meter'],
  ['a paired meter that the profile lacks', { hasMeter: false }, 'Pair meter'],
])('somebody with %s', (_name, given, button) => {
  show(given)
  // `queryByRole` gives null if there is no button, hence `undefined` beside the callout, and
  // throws if there are two.
  expect(screen.queryByRole('button')?.props.accessibilityLabel).toBe(button)
})

test('each phase of a quick sync can be read', async () => {
  const { dispatch, wait } = show({})
  await dispatch(startMeterAction(ZeltoMeterStatus.SYNCING))
  await wait(300)
  await dispatch(zeltoMeterConnected('21', 'meter'))
  await wait(300)
  await dispatch(setMeterIdle())
  const seen: string[] = []
  // The sync is over after 600 ms, but its phases queue up. Counted from the start, the label
  // changes at 2000 and 4000 ms, and the loop reads it between the changes, at 600, 2600 and 4600
  // ms.
  for (let i = 0; i < 3; i++) {
    seen.push(screen.getByRole('button').props.accessibilityLabel)
    await wait(2000)
  }
  expect(seen).toEqual(['Looking for meter', 'Syncing in progress', 'Sync meter'])
  // The next sync doesn't wait.
  await dispatch(startMeterAction(ZeltoMeterStatus.SYNCING))
  screen.getByText('Looking for meter')
})

test('the time since the last sync is that of now', async () => {
  const { wait } = show({ lastSyncedUtc: hoursAgo(0) })
  screen.getByText('Last sync: just now')
  await wait(5 * 60_000)
  expect(screen.getByText('Last sync: 5 minutes ago')).toBeTruthy()
})

test('only presses a second apart open the sync again', async () => {
  const showModal = jest.spyOn(shell, 'showModal')
  const { wait } = show({})
  // The presses come at 0, 500 and 1200 ms. The second is ignored without starting the wait anew.
  // Otherwise the third, only 700 ms after it, would be ignored too.
  for (const pause of [500, 700, 0]) {
    fireEvent.press(screen.getByText('Sync meter'))
    await wait(pause)
  }
  expect(showModal).toHaveBeenCalledTimes(2)
})

test('the reminder gives way to what is wrong with Bluetooth', async () => {
  const { dispatch } = show({ lastSyncedUtc: hoursAgo(169) })
  screen.getByText('Time to sync your meter')
  for (const state of ['PoweredOff', 'Unauthorized']) {
    await dispatch(updateBluetoothState(state))
    expect(screen.queryByText('Time to sync your meter')).toBeNull()
    // Each Bluetooth problem is dismissed on its own: if the first "Not now" also hid the second
    // problem, `getByText` would throw here.
    fireEvent.press(screen.getByText('Not now'))
    expect(screen.queryByText('Not now')).toBeNull()
  }
  // The reminder comes back once Bluetooth works, as only the two problems were dismissed so far.
  await dispatch(updateBluetoothState('PoweredOn'))
  fireEvent.press(screen.getByText('Not now'))
  expect(screen.queryByText('Time to sync your meter')).toBeNull()
})
