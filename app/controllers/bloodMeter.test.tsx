/*
 * Runs the three controllers with a test store, a simulated meter and a phone whose storage is a
 * map. A test takes readings through `meter`, dispatches what a person would do, and moves the
 * fake clock with `pass`. Requests end in the function given to `answerSyncs`; `accept` notes
 * their values in `received`, which most expectations compare. `openApp` mounts the controllers
 * and leaves their unmounting in `closeApp`. What is in `phone.entries` and in the `memory` of the
 * meter survives that, so a new store finds just what a restarted app would find.
 */
import { render } from '@testing-library/react-native'
import * as bloodMeter from '@zelto/platform/bloodMeter'
import { type SimulatedMeter } from '@zelto/platform/bloodMeter/simulated/createSimulatedMeter'
import { setReportSink } from '@zelto/platform/crashReporter'
import { emit } from '@zelto/platform/navigation/events'
import * as shownScreens from '@zelto/platform/navigation/shownScreens'
import { network } from '@zelto/platform/network'
import { type storage as plainStorage } from '@zelto/platform/storage'
import { wait } from '@zelto/utils/wait'
import { type MeterReadingPayload } from '@zelto/wire/meter'
import { Provider } from 'react-redux'
import { deleteRecords } from '../actions/meter/deleteRecords'
import { finishPairing } from '../actions/meter/finishPairing'
import { zeltoMeterRecordsLimitWarning } from '../actions/meter/meterDates'
import { zeltoMeterSyncSuccess as sendMadeUpRecords } from '../actions/meter/sendMadeUpRecords'
import { zeltoMeterForgetDevice } from '../actions/meter/storedMeter'
import { abandonMeter, pairMeter, startDeleteMeterData, syncMeter } from '../actions/meter/zeltoMeterActions'
import { markSyncResultAsRead, showGuidance } from '../actions/readings/showGuidance'
import * as modals from '../navigation/modals'
import { whenNoWindowIsOpen } from '../navigation/openWindows'
import { ZELTO_METER_CONNECTING_MODAL_ID } from '../navigation/screenIds'
import { makeTestRecords } from '../screens/meter/testRecords'
import { changeUnread } from '../storage/unreadGuidance'
import { type Store } from '../store/createStore'
import { authSuccess, loginSuccess, logoutRequest } from '../store/creators/auth'
import { changeConfig } from '../store/creators/config'
import { initialUserState } from '../store/slices/user'
import { UrlEnvironment } from '../store/urlEnvironments'
import { answerWith, refusal } from '../testing/answers'
import { testStore } from '../testing/testStore'
import { BluetoothStateController } from './BluetoothStateController'
import { ZeltoMeterAutoSync } from './ZeltoMeterAutoSync'
import { ZeltoMeterInitializer } from './ZeltoMeterInitializer'

/**
 * Shared by the storage mock, which uses up the steps, and the test of 500 readings, which sets
 * how many there are and counts its requests as steps too.
 */
interface Phone {
  /** Outlives the app. */
  entries: Map<string, string>
  /** The app ends after so many more writes and requests. */
  stepsLeft: number
  /** Gives whether the app still runs. */
  step: () => boolean
  /**
   * Runs at the step that uses up the budget and again at each later one, so it must bear being
   * called repeatedly.
   */
  onEnd: () => void
}
// Jest moves this call above the imports, so the factory can't use variables of this module. It
// therefore creates the phone itself, and the tests fetch it with `requireMock`.
jest.mock('@zelto/platform/storage', () => {
  const phone: Phone = {
    entries: new Map(),
    stepsLeft: Infinity,
    // The step that reaches zero already fails. With 3 steps left, two writes succeed and the
    // third is lost; with 1, nothing is written any more. `Infinity` minus one stays `Infinity`,
    // so by default the app doesn't end. Reads cost nothing.
    step: () => {
      phone.stepsLeft = Math.max(0, phone.stepsLeft - 1)
      if (!phone.stepsLeft) phone.onEnd()
      return phone.stepsLeft > 0
    },
    onEnd: () => {},
  }
  const storage: typeof plainStorage = {
    getItem: async key => phone.entries.get(key) ?? null,
    setItem: async (key, text) => void (phone.step() && phone.entries.set(key, text)),
    removeItem: async key => void (phone.step() && phone.entries.delete(key)),
  }
  return { phone, storage }
})
// One object serves as both storages. So they share the entries and the steps, and a spy on
// `getItem` sees the reads of both.
jest.mock('@zelto/platform/encryptedStorage', () => ({
  encryptedStorage: jest.requireMock('@zelto/platform/storage').storage,
}))
jest.mock('../navigation/modals')
// As in the browser.
jest.mock('@zelto/platform/name', () => ({
  ...jest.requireActual('@zelto/platform/name'),
  isIOS: () => false,
}))
// The simulated meter keeps its state as text in `memory`, apart from the storage of the phone.
// Since the map is exposed, a test can put a meter aside by copying the entries, and bring it back
// by writing them again.
jest.mock('@zelto/platform/bloodMeter', () => {
  const { createSimulatedMeter } = jest.requireActual(
    '@zelto/platform/bloodMeter/simulated/createSimulatedMeter',
  )
  const memory = new Map<string, string>()
  const simulated = createSimulatedMeter({
    getItem: (key: string) => memory.get(key) ?? null,
    setItem: (key: string, value: string) => memory.set(key, value),
  })
  return {
    ...jest.requireActual('@zelto/platform/bloodMeter/shared'),
    ...simulated,
    memory,
    isSimulated: true,
  }
})
// The same simulation answers for Bluetooth, so `meter.setBluetooth` changes what both modules
// report.
jest.mock('@zelto/platform/bluetooth', () => jest.requireMock('@zelto/platform/bloodMeter'))

const { phone }: { phone: Phone } = jest.requireMock('@zelto/platform/storage')
const { controls: meter, memory } = bloodMeter as unknown as {
  controls: SimulatedMeter
  memory: Map<string, string>
}
const { DeviceManager } = bloodMeter
const [ANA, BEN] = [1, 2]
const ONE_READING = { count: '1', isRandom: false, sampleCode: '0', value: '150', date: '05/01/2026' }

/** Longer than any sync takes. */
const SYNC_MS = 15_000
/** React renders in the real time. */
const { setTimeout: waitForReact } = globalThis
/**
 * The first wait lets React run effects that start timers, before the clock moves past them. The
 * last one lets it render what those timers have changed, before the test looks at it.
 */
const pass = async (ms = SYNC_MS) => {
  await new Promise(resolve => waitForReact(resolve))
  await jest.advanceTimersByTimeAsync(ms)
  await new Promise(resolve => waitForReact(resolve))
}

/**
 * Both are replaced while a test runs: `setInternet` when a controller listens to the network,
 * `closeApp` by each `openApp`.
 */
let setInternet = (_isReachable: boolean) => {}
let closeApp = () => {}

/** The values of all readings that the back end has got. */
let received: number[] = []
/**
 * Answers in the order of the request, without any `safety_guidance`. A request holds the newest
 * reading first, which is why 98 and then 104 end up as 104, 98 in `received`.
 */
const accept = (init: RequestInit) => {
  const { readings }: { readings: MeterReadingPayload[] } = JSON.parse(String(init.body))
  received.push(...readings.map(({ value }) => value))
  return { glucose_records: readings.map(({ value }, id) => ({ id, key: '', value, occurred_on: '' })) }
}
/**
 * The answer may be a body, an error that stands for a broken line, or a function that gets the
 * request. A later call replaces the answer of an earlier one, and the returned mock tells how
 * many requests there were.
 */
const answerSyncs = (answer: unknown) => answerWith({ 'POST /api/v3/biomarkers': answer })

// With this flag on, React would warn of each update outside `act`, and here they come from timers
// and promises that `pass` runs.
beforeAll(() => void Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }))
beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-05-01T08:00:00') })
  // Says that the internet is there as soon as somebody listens, because `useRetries` takes it as
  // unreachable until it hears otherwise.
  jest.spyOn(network, 'onChange').mockImplementation(listener => {
    setInternet = isReachable => listener({ type: 'wifi', isReachable })
    setInternet(true)
    return () => {}
  })
  // The modules are loaded once for the whole test file, so what they and the mocks hold would
  // reach the next test unless it is reset here.
  phone.entries.clear()
  for (const person of [ANA, BEN])
    changeUnread(person, () => ({ values: [], responses: [], sync: { records: [], guidance: [] } }))
  meter.replaceMeter()
  received = []
  answerSyncs(accept)
})
// Windows are closed while the app is still mounted. Then the unmounted app gets time to finish on
// the fake clock, before the real one returns.
afterEach(async () => {
  await readGuidance()
  closeApp()
  await pass()
  jest.useRealTimers()
})

/** Closes what has opened about readings, and so what follows it. Here the modals are never really open. */
const readGuidance = async () => {
  // Closing one window may let the next one open, so this is done for up to five in a row.
  // `pass(0)` lets promises settle in between without moving the clock.
  for (let modal = 0; modal < 5; modal++) {
    markSyncResultAsRead()
    emit('modalDismissed', { componentId: '', key: undefined as never })
    await pass(0)
  }
}

/**
 * The pause lets React render the loss. Without it both changes could fall into one render, the
 * effect in `useRetries` would see no difference, and neither the first try nor the reset of the
 * pause would happen.
 */
const returnInternet = async () => {
  setInternet(false)
  await pass(10)
  setInternet(true)
}

/**
 * The account must say that the person has a meter, or `useSyncOnReturn` would not become ready.
 */
const newStore = (userId = ANA) =>
  testStore({ user: { ...initialUserState, userId, hasZeltoMeterDevice: true } })

/** If a meter is paired, it is synced at once. */
const openApp = async (store = newStore(), ms = SYNC_MS) => {
  // Passing the former store means that the app comes back with its state in memory. A new store
  // has to load everything from the phone.
  closeApp = render(
    <Provider store={store}>
      <BluetoothStateController />
      <ZeltoMeterInitializer />
      <ZeltoMeterAutoSync />
    </Provider>,
  ).unmount
  await pass(ms)
  return store
}

const stateOf = (store: Store) => store.getState().zeltoMeter

/**
 * The action isn't awaited, here and below, because it waits for timers that only `pass` moves.
 * Awaiting it first would hang.
 */
const beginPairing = async (store: Store) => {
  void store.dispatch(pairMeter())
  await pass(4000)
}

/**
 * Needs a preceding `beginPairing`, which finds the two values that identify the meter.
 */
const confirm = async (store: Store) => {
  const { discoveredDeviceIdentifier, connectedSerialNumber } = stateOf(store)
  void store.dispatch(finishPairing(discoveredDeviceIdentifier, connectedSerialNumber))
  await pass(4000)
}

/** The first sync follows by itself. */
const pair = async (store: Store) => {
  await beginPairing(store)
  await confirm(store)
  // Stands for closing the screen of the pairing. While that still uses the meter, the automatic
  // sync doesn't run.
  store.dispatch(abandonMeter())
  await pass()
}

const openPaired = async () => {
  const store = await openApp()
  await pair(store)
  return store
}

/**
 * Readings are taken in the order of the arguments, so the last one is the newest. `true` makes it
 * a sync on request. Without values, it just syncs.
 */
const sync = async (store: Store, ...values: number[]) => {
  values.forEach(value => meter.takeReading(value))
  void store.dispatch(syncMeter(true))
  await pass()
}

test('what the meter held at its pairing stays there, and each later reading arrives once', async () => {
  const store = await openPaired()
  expect(stateOf(store).lastSyncedUtc).toBeTruthy()
  expect(received).toEqual([])
  await sync(store, 98, 104)
  expect(received).toEqual([104, 98])
  expect(stateOf(store).records).toMatchObject([{ value: 104 }, { value: 98 }])
  // The meter offers 98 and 104 as new once more, so it's up to the phone to recognise what it has
  // sent.
  meter.markAllAsNew()
  await sync(store)
  expect(received).toEqual([104, 98])
  expect(modals.navigateToZeltoMeterSyncSuccessModal).toHaveBeenCalledTimes(2)
})

test.each([
  ['closes its modal and types a reading', ['/glucose'], 310, 0],
  ['does so, but glucose is low now', ['/glucose'], 62, 1],
  ['looks on', ['/zelto_meter_connecting_modal'], 310, 1],
])(
  'a result with guidance, if the person has begun the sync and %s',
  async (_name, openModals, value, opened) => {
    const store = await openPaired()
    // The list may hold `null` for a reading without guidance, which the app has to skip.
    answerSyncs({ safety_guidance: [null, { key: '', value, occurred_on: '' }] })
    const resultModal = jest.mocked(modals.navigateToZeltoMeterSyncSuccessModal).mockClear()
    // Set after the pairing, whose own windows are no concern here. These ids stand for what is
    // open when the result arrives: on another page 310 opens nothing, whereas 62 does.
    const ids = jest.spyOn(shownScreens, 'openModalIds').mockReturnValue(openModals)
    await sync(store, value)
    expect(resultModal).toHaveBeenCalledTimes(opened)
    ids.mockRestore()
  },
)

test('a phone that tells everything twice says once what has arrived', async () => {
  // Taken before the spy exists. Calling `DeviceManager.on` inside the mock would call the mock
  // again without end.
  const { on } = DeviceManager
  const twice = jest.spyOn(DeviceManager, 'on').mockImplementation((event, listener) =>
    on(event, payload => {
      listener(payload)
      listener(payload)
    }),
  )
  const store = await openPaired()
  // The listeners of the mounted app keep their doubled form. Restoring affects only those that
  // are added later.
  twice.mockRestore()
  const resultModal = jest.mocked(modals.navigateToZeltoMeterSyncSuccessModal).mockClear()
  await sync(store, 98)
  expect(received).toEqual([98])
  expect(stateOf(store).records).toMatchObject([{ value: 98 }])
  expect(resultModal).toHaveBeenCalledTimes(1)
})

test('a meter that is not paired sends nothing', async () => {
  const store = await openPaired()
  store.dispatch(zeltoMeterForgetDevice())
  await pass(1)
  await sync(store, 98)
  expect(stateOf(store)).toMatchObject({ error: 'unrecognizedDevice', status: 'Idle', records: [] })
  // By now 98 belongs to what the meter holds at its pairing, so only 104 may arrive.
  await pair(store)
  await sync(store, 104)
  expect(received).toEqual([104])
})

test('whoever has a meter can pair no second one, and loses no reading of the first by trying', async () => {
  const store = await openPaired()
  const first = [...memory]
  meter.replaceMeter()
  await beginPairing(store)
  // Without a serial number there is nothing that the person could confirm, so the first meter
  // remains the paired one.
  expect(stateOf(store)).toMatchObject({ error: 'unrecognizedDevice', connectedSerialNumber: '' })
  first.forEach(([key, text]) => memory.set(key, text))
  await sync(store, 98)
  expect(received).toEqual([98])
})

/** The meter has given its new records, which don't reach the phone. */
const loseNewRecords = () =>
  memory.forEach((text, key) => memory.set(key, JSON.stringify({ ...JSON.parse(text), newCount: 0 })))

/** What a person and their meter may do, in any order. Numbers are measured. */
const STEPS: Record<string, (store: Store) => unknown> = {
  // The screen that says so stays open, so no sync begins.
  pair: async store => {
    await beginPairing(store)
    await confirm(store)
    expect(stateOf(store)).toMatchObject({ pairedSerialNumber: stateOf(store).connectedSerialNumber })
  },
  'pair, but the read fails': async store => {
    await beginPairing(store)
    // Set after the meter was found, so it hits the read that follows the confirmation. The
    // pairing holds even so.
    meter.failNextCommand()
    await confirm(store)
    expect(stateOf(store)).toMatchObject({ pairedSerialNumber: stateOf(store).connectedSerialNumber })
  },
  'confirm, but leave before the end': async store => {
    await beginPairing(store)
    const { discoveredDeviceIdentifier, connectedSerialNumber } = stateOf(store)
    void store.dispatch(finishPairing(discoveredDeviceIdentifier, connectedSerialNumber))
    // These 900 ms end in the middle of the confirmation, for which `confirm` allows 4 seconds.
    // The last line checks that nothing was paired by then.
    await pass(900)
    store.dispatch(abandonMeter())
    loseNewRecords()
    await pass(1500)
    expect(stateOf(store).pairedSerialNumber).toBe('')
  },
  'deny that it is theirs': async store => {
    await beginPairing(store)
    store.dispatch(abandonMeter())
    await pass(1500)
  },
  forget: async store => {
    // Ends a pairing whose screen an earlier step has left open, so that no sync of the forgotten
    // meter follows.
    store.dispatch(abandonMeter())
    store.dispatch(zeltoMeterForgetDevice())
    await pass(1500)
  },
  'take the other meter': () => {
    // The copy must be taken before `otherMeter` is overwritten. The first exchange has nothing to
    // bring back and creates a new meter; the second one returns to the first meter.
    const other = [...otherMeter]
    otherMeter = [...memory]
    if (other.length) other.forEach(([key, text]) => memory.set(key, text))
    else meter.replaceMeter()
  },
  sync: async store => {
    // An empty date proves that nothing was synced since the pairing. Two syncs in a story
    // therefore need a new pairing between them.
    expect(stateOf(store).lastSyncedUtc).toBe('')
    store.dispatch(abandonMeter())
    await pass()
    expect(stateOf(store).lastSyncedUtc).not.toBe('')
  },
}
let otherMeter: [string, string][] = []

// Numbers in a story are readings, other words are keys of `STEPS`. In the sixth story 51, 53 and
// 55 are measured while the meter is paired, and arrive with the newest first. 52 and 54 fall
// between forgetting and pairing, and stay in the meter.
test.each([
  ['51 / pair / 52 / sync', [52]],
  ['deny that it is theirs / 51 / pair / 52 / sync', [52]],
  ['confirm, but leave before the end / 51 / pair / 52 / sync', [52]],
  ['pair, but the read fails / 51 / sync / 52 / forget / pair / sync', [52]],
  // Somebody else may have had it in between.
  ['pair / 51 / forget / 52 / pair / 53 / sync', [53, 51]],
  ['pair / 51 / forget / 52 / pair, but the read fails / 53 / forget / 54 / pair / 55 / sync', [55, 53, 51]],
  ['pair / 51 / forget / take the other meter / 52 / pair / 53 / sync', [53]],
  [
    'pair / 51 / forget / take the other meter / pair, but the read fails / 52 / forget / take the other meter / pair / 53 / sync',
    [53],
  ],
])('%s', async (story, arriving) => {
  otherMeter = []
  const store = await openApp()
  for (const step of story.split(' / ')) {
    // A step has to match its key exactly, since other text is turned into a number.
    if (STEPS[step]) await STEPS[step](store)
    else meter.takeReading(Number(step))
  }
  expect(received).toEqual(arriving)
})

test('what is measured right after the pairing arrives, although the clock of the meter knows only whole seconds', async () => {
  // The app is opened for 15 seconds, then 4 and 2 pass for the pairing. So the reading is taken
  // at 08:00:21.900, but its stamp says 08:00:21. Compared with the exact time of a pairing within
  // that same second, it would seem to be older.
  jest.setSystemTime(new Date('2026-05-01T08:00:00.900'))
  const store = await openApp()
  await beginPairing(store)
  const { discoveredDeviceIdentifier, connectedSerialNumber } = stateOf(store)
  void store.dispatch(finishPairing(discoveredDeviceIdentifier, connectedSerialNumber))
  await pass(2000)
  expect(stateOf(store).pairedSerialNumber).not.toBe('')
  meter.takeReading(52)
  store.dispatch(abandonMeter())
  await pass()
  expect(received).toEqual([52])
})

test('the system is asked about Bluetooth only once a meter is paired', async () => {
  const store = await openApp()
  expect(store.getState().bluetooth.state).toBe('Unknown')
  await pair(store)
  expect(store.getState().bluetooth.state).toBe('PoweredOn')
})

// The first row expects no value, because the late answer `{}` counts as success without passing
// through `accept`, which alone fills `received`. In the second row the reading is kept, and
// arrives with a later try.
test.each([
  ['arrive', {}, []],
  ['fail to arrive', new TypeError(), [98]],
])('a new meter keeps its old readings if those of the former one %s', async (_name, response, later) => {
  const store = await openPaired()
  let answer = (_response: unknown) => {}
  // Keeps the request open until the test resolves it, so that the former meter can be forgotten
  // and a new one paired while the reading is on its way.
  const late = new Promise(resolve => {
    answer = resolve
  })
  answerSyncs(() => late)
  meter.takeReading(98)
  void store.dispatch(syncMeter())
  // After this time, the reading is being sent.
  await pass(7000)
  store.dispatch(abandonMeter())
  store.dispatch(zeltoMeterForgetDevice())
  meter.replaceMeter()
  await beginPairing(store)
  const { connectedSerialNumber } = stateOf(store)
  await confirm(store)
  answer(response)
  await pass(10)
  // The end of the old request must leave the pairing alone that runs by now: neither its status
  // nor an error may come from the former meter.
  expect(stateOf(store)).toMatchObject({ status: 'Pairing', error: '' })
  answerSyncs(accept)
  store.dispatch(abandonMeter())
  await pass()
  expect(stateOf(store)).toMatchObject({ pairedSerialNumber: connectedSerialNumber, status: 'Idle' })
  expect(received).toEqual(later)
})

test.each([
  ['is refused', refusal(422, { message: 'Too old' }), ['Too old'], 0, []],
  ['is put off', refusal(503, {}), [], 1, [98]],
  ['gets no answer', new TypeError(), ['No Internet Connection '], 1, [98]],
])('a sync that %s', async (_name, answer, errors, offlineModals, later) => {
  const offlineModal = jest.mocked(modals.navigateToZeltoMeterSyncOfflineModal).mockClear()
  const store = await openPaired()
  const errorsAtClosing: string[] = []
  // Notes the error at the moment when the modal closes. The state after the sync couldn't show
  // which of the two came first.
  jest.mocked(modals.dismissZeltoMeterConnectingModal).mockImplementation(async () => {
    errorsAtClosing.push(stateOf(store).error)
    return ''
  })
  const requests = answerSyncs(answer)
  await sync(store, 98)
  expect(stateOf(store).error).toBe('Sync Failure')

  // The internet is there, but the server is in trouble: a try at the return and one each minute, which nobody notices.
  requests.mockClear()
  await returnInternet()
  await pass(61_000)
  // A kept reading is tried at the return and again after a minute, which makes two. A refused one
  // isn't kept, so there is nothing to try.
  expect(requests).toHaveBeenCalledTimes(2 * later.length)
  expect(store.getState().alerts.errors).toEqual(errors)
  expect(offlineModal).toHaveBeenCalledTimes(offlineModals)
  // Otherwise the page of the sync would say that no meter was found.
  expect(errorsAtClosing).toEqual([''])

  // Also after the meter was forgotten.
  store.dispatch(zeltoMeterForgetDevice())
  answerSyncs(accept)
  await returnInternet()
  await pass()
  expect(received).toEqual(later)
})

test('guidance opens once for a dangerous value of today that was not taken, also without a line', async () => {
  const store = await openPaired()
  const guidance = jest.mocked(modals.navigateToGlucoseGuidanceModal)
  // Readings are taken before the time passes, so the minutes are their age at the sync: 23 hours
  // still count, 25 don't. In the last two rows the back end answers without guidance; then 48
  // opens that of the app, but 62 doesn't.
  for (const [answer, values, minutesAgo, guided] of [
    [new TypeError(), [104, 48], 23 * 60, [48]],
    [refusal(503, {}), [69], 0, [69]],
    [refusal(422, {}), [48], 0, [48]],
    // It may be sugar on the fingers.
    [new TypeError(), [48, 70], 0, [48]],
    [new TypeError(), [520], 0, [520]],
    [new TypeError(), [48], 25 * 60, []],
    // The programme has nothing to say about it.
    [accept, [48], 0, [48]],
    [accept, [62], 0, []],
  ] as const) {
    // The rows share one store. Readings that failed in an earlier row still wait and are tried
    // again during the later ones, so a second opening would show up there.
    guidance.mockClear()
    answerSyncs(answer)
    values.forEach(value => meter.takeReading(value))
    await pass(minutesAgo * 60_000)
    await sync(store)
    // A later try never opens it, whether it fails or not.
    await pass(61_000)
    await readGuidance()
    const shown = guidance.mock.calls.flatMap(([props]) => props?.values?.map(({ value }) => value))
    // The values and minutes are on both sides just to name the row when it fails.
    expect([values, minutesAgo, shown]).toEqual([values, minutesAgo, guided])
  }
})

test.each([
  ['all arrives, and only its result opens', accept, [62, 104], 0],
  [
    'one is always refused: the others arrive, and the person hears that it waits',
    (init: RequestInit) => (String(init.body).includes('62') ? refusal(500, {})() : accept(init)),
    [104],
    1,
  ],
])('within a minute after a server was in trouble, %s', async (_name, answer, arriving, offlineModals) => {
  const store = await openPaired()
  const offlineModal = jest.mocked(modals.navigateToZeltoMeterSyncOfflineModal).mockClear()
  const resultModal = jest.mocked(modals.navigateToZeltoMeterSyncSuccessModal).mockClear()
  // Another window stays open during the syncs, so what they have to say must wait. By the end, a
  // failure that was mended meanwhile is no longer worth a window.
  const ids = jest.spyOn(shownScreens, 'openModalIds').mockReturnValue(['/weight'])
  answerSyncs(refusal(500, {}))
  await sync(store, 62)
  await sync(store, 104)
  answerSyncs(answer)
  await pass(60_000)
  expect(received).toEqual(arriving)
  await readGuidance()
  ids.mockRestore()
  whenNoWindowIsOpen(() => {})
  expect([offlineModal, resultModal].map(({ mock }) => mock.calls.length)).toEqual([offlineModals, 1])
})

test('a back end that is too slow to answer gets the same readings ever less often, until it answers', async () => {
  const store = await openPaired()
  answerSyncs(new TypeError())
  await sync(store, 62)
  await returnInternet()
  const start = Date.now()
  const minutes: number[] = []
  answerSyncs(() => {
    minutes.push(Math.round((Date.now() - start) / 60_000))
    return minutes.length === 8 ? refusal(503, {})() : new TypeError()
  })
  await pass(125 * 60_000)
  // Pauses of 1, 2, 4, 8 and 16 minutes lead to minute 31, then two of 30 to 91, which is the
  // longest pause. The eighth request, at minute 91, is answered with 503. Even a refusal counts
  // as an answer, so the pause is one minute again, and doubles from there.
  expect(minutes).toEqual([0, 1, 3, 7, 15, 31, 61, 91, 92, 94, 98, 106, 122])
  // So does the answer to a sync.
  answerSyncs(refusal(503, {}))
  await sync(store, 52)
  answerSyncs(accept)
  // After minute 122 the pause has grown to its maximum. A single minute is enough here only
  // because the refusal of the sync has reset it.
  await pass(60_000)
  expect(received.toSorted()).toEqual([52, 62])
})

test('as long as a reading waits, the person hears of it, even if an earlier one arrives meanwhile', async () => {
  const store = await openPaired()
  answerSyncs(new TypeError())
  await sync(store, 62)
  await returnInternet()
  await pass(55_000)
  // The timer started with the return, so it fires at second 60 and sends 62, whose answer takes
  // until second 66. The sync starts at second 55 and has 104 put off in the meantime.
  answerSyncs(async (init: RequestInit) => {
    if (!String(init.body).includes('62')) return refusal(503, {})()
    await wait(6000)
    return accept(init)
  })
  // Its readings are sent while the try of that minute still waits for its answer.
  meter.takeReading(104)
  void store.dispatch(syncMeter())
  await pass()
  expect(received).toEqual([62])
  // The success of 62 comes last, yet it must not clear the error, as 104 still waits.
  expect(stateOf(store).error).toBe('Sync Failure')
  answerSyncs(accept)
  await pass(60_000)
  expect(received).toEqual([62, 104])
  expect(stateOf(store).error).toBe('')
})

test('readings go to nobody but the person whose meter it is, and nobody else sees them', async () => {
  const logInBen = (store: Store) => {
    store.dispatch(logoutRequest())
    closeApp()
    store.dispatch(loginSuccess({ userId: BEN }))
    store.dispatch(authSuccess('of Ben'))
  }
  const store = await openPaired()
  closeApp()
  await pass()
  meter.takeReading(98)
  // The records are read by then, and wait until the sync could be seen.
  await openApp(store, 5500)
  logInBen(store)
  await openApp(store)
  await sync(store, 104)
  expect(stateOf(store).pairedDeviceIdentifier).toBe('')
  expect(received).toEqual([])
  closeApp()

  const ofAna = await openApp()
  // 98 was on the phone when the person changed, and 104 was still in the meter. Both belong to
  // ANA, because the meter is paired for her.
  expect(received).toEqual([98, 104])
  answerSyncs((init: RequestInit) => {
    // He is there before the answer.
    logInBen(ofAna)
    return accept(init)
  })
  await sync(ofAna, 112)
  expect(received).toEqual([98, 104, 112])
  // The store belongs to BEN when the answer comes, so the result must not be put into it. It is
  // kept for ANA, who finds it below.
  expect(stateOf(ofAna).records).toEqual([])
  closeApp()
  // Closes the result before it. She hasn't seen this one yet.
  await readGuidance()
  const again = await openApp()
  await showGuidance()
  expect(stateOf(again).records[0]).toMatchObject({ value: 112 })
})

test('two people with a meter each keep both, until one pairs that of the other', async () => {
  const ofAna = await openPaired()
  meter.takeReading(98)
  const anas = [...memory]
  closeApp()
  meter.replaceMeter()
  const ofBen = await openApp(newStore(BEN))
  expect(stateOf(ofBen).pairedDeviceIdentifier).toBe('')
  await pair(ofBen)
  await sync(ofBen, 104)
  expect(received).toEqual([104])
  closeApp()

  anas.forEach(([key, text]) => memory.set(key, text))
  const again = await openApp()
  expect(stateOf(again).pairedSerialNumber).toBe(stateOf(ofAna).pairedSerialNumber)
  expect(received).toEqual([104, 98])
  closeApp()

  // Measured while the meter is still hers, but not read before he pairs it. So it counts as old
  // for him, and reaches neither of them.
  meter.takeReading(112)
  const last = await openApp(newStore(BEN))
  last.dispatch(zeltoMeterForgetDevice())
  await pair(last)
  meter.takeReading(120)
  closeApp()
  const withoutMeter = await openApp()
  expect(stateOf(withoutMeter).pairedDeviceIdentifier).toBe('')
  // What Ben has measured with it is none of hers.
  await pair(withoutMeter)
  expect(received).toEqual([104, 98])
})

test('who begins to pair the meter of somebody else, and leaves, takes none of their readings away', async () => {
  await openPaired()
  closeApp()
  await pass()
  meter.takeReading(98)
  const ofBen = await openApp(newStore(BEN))
  // This step also empties the list of new records in the meter, so 98 can be found only among all
  // its records.
  await STEPS['confirm, but leave before the end']!(ofBen)
  closeApp()
  await pass()
  await openApp()
  expect(received).toEqual([98])
})

test('a meter that an earlier version has paired becomes that of who opens the app first', async () => {
  const stored = {
    'paired-device-identifier': 'meter',
    'zelto-meter-serial-number': '2140718301',
    'zelto-meter-last-sync-date': '2026-04-30T08:00:00Z',
    'zelto-meter-last-callout-reminder': '{"count":1,"dateUtc":"2026-04-01T08:00:00Z"}',
  }
  Object.entries(stored).forEach(([key, text]) => phone.entries.set(key, text))
  const meterOf = async (person: number) => {
    // With 0 ms the stored meter gets loaded, but no sync can finish and replace the stored date.
    const { pairedDeviceIdentifier, pairedSerialNumber, lastSyncedUtc } = stateOf(
      await openApp(newStore(person), 0),
    )
    closeApp()
    await pass()
    return [person, pairedDeviceIdentifier, pairedSerialNumber, lastSyncedUtc]
  }
  expect(await meterOf(ANA)).toEqual([ANA, 'meter', '2140718301', '2026-04-30T08:00:00Z'])
  expect(await meterOf(BEN)).toEqual([BEN, '', '', ''])
  // The old entries name no person. If they stayed, the next one to open the app could take over
  // the same meter.
  expect([...phone.entries.keys()].filter(key => key in stored)).toEqual([])
})

test('each use of the meter ends only itself', async () => {
  const store = await openPaired()
  // A pairing whose screen closes while it still waits.
  const search = jest.spyOn(DeviceManager, 'startConnecting')
  void store.dispatch(syncMeter())
  await pass(10)
  void store.dispatch(pairMeter())
  store.dispatch(abandonMeter())
  await pass(500)
  // The second end of the first use doesn't end the next one.
  store.dispatch(abandonMeter())
  void store.dispatch(syncMeter())
  await pass(600)
  expect(stateOf(store).status).toBe('Syncing')
  await pass(600)
  expect(stateOf(store).status).toBe('Syncing')
  // Two searches for three uses: the pairing was given up before it had begun one.
  expect(search).toHaveBeenCalledTimes(2)

  // The connection is lost while the records are counted.
  await pass()
  void store.dispatch(syncMeter())
  await pass(2500)
  meter.setBluetooth(false)
  await pass(2500)
  expect(stateOf(store)).toMatchObject({ error: 'readRecordsCountError', status: 'Idle' })
  meter.setBluetooth(true)
  void store.dispatch(syncMeter())
  await pass(1200)

  // Nobody answers when the clock is set.
  jest.spyOn(DeviceManager, 'setTime').mockImplementationOnce(() => {})
  await pass(12_000)
  // More than 13 seconds after its start the sync still waits for the clock. It has to give up by
  // itself within the next six, or the meter would stay occupied.
  expect(stateOf(store).status).toBe('Syncing')
  await pass(6000)
  expect(stateOf(store).status).toBe('Idle')
})

const NO_METER = new Error('Zelto Meter Emitted Error: connectionError')
test.each([
  ['by itself, which is no failure', false, [], []],
  ['by itself, and for which somebody waits by now', false, [ZELTO_METER_CONNECTING_MODAL_ID], [NO_METER]],
  ['on request, which is reported', true, [], [NO_METER]],
])('a meter that never answers ends a sync that has begun %s', async (_how, isManual, open, expected) => {
  const store = await openPaired()
  const reports: unknown[] = []
  setReportSink(report => void reports.push(report))
  // Removes the reports of the tests before.
  reports.length = 0
  jest.spyOn(DeviceManager, 'startConnecting').mockImplementationOnce(() => {})
  void store.dispatch(syncMeter(isManual))
  // Set after the sync has begun, because what counts is whether somebody waits at the time of the
  // failure.
  const ids = jest.spyOn(shownScreens, 'openModalIds').mockReturnValue(open)
  await pass(32_000)
  ids.mockRestore()
  expect(stateOf(store)).toMatchObject({ error: 'connectionError', status: 'Idle' })
  expect(reports).toEqual(expected)
})

test.each([
  ['by itself', false],
  ['on request, on a page that was closed since', true],
])('a full meter stops a sync that has begun %s, once a day', async (_how, isManual) => {
  const store = await openPaired()
  jest.mocked(modals.navigateToZeltoMeterConnectingModal).mockClear()
  meter.setRecordCount(950)
  void store.dispatch(syncMeter(isManual))
  await pass()
  expect(stateOf(store)).toMatchObject({ status: 'Syncing', recordsStatus: 'Over Limit' })
  expect(modals.navigateToZeltoMeterConnectingModal).toHaveBeenCalledWith({ operation: 'sync' })
  // Notes that the person has been warned, so that the next sync on this day reads the meter
  // despite its 950 records.
  store.dispatch(zeltoMeterRecordsLimitWarning())
  store.dispatch(abandonMeter())
  await sync(store, 98)
  expect(received).toEqual([98])
})

// The limit itself is already too many.
test.each([
  [299, 'Under Limit'],
  [300, 'Over Limit'],
])('at its pairing a meter with %i records is %s', async (count, expected) => {
  const store = await openApp()
  meter.setRecordCount(count)
  await beginPairing(store)
  expect(stateOf(store).recordsStatus).toBe(expected)
})

test('a full meter that is emptied before its first sync loses no later reading', async () => {
  const store = await openApp()
  meter.setRecordCount(950)
  await pair(store)
  store.dispatch(deleteRecords())
  await pass()
  await sync(store, 98)
  expect(received).toEqual([98])
})

/** Looks for the meter to reset it. Gives whether the person is asked, and says yes if they are. */
const reset = async (store: Store) => {
  void store.dispatch(startDeleteMeterData())
  await pass(6000)
  // The question before a reset uses the same status as a full meter, so here it says nothing
  // about the number of records.
  const isAsked = stateOf(store).recordsStatus === 'Over Limit'
  if (isAsked) void store.dispatch(deleteRecords())
  await pass(2000)
  store.dispatch(abandonMeter())
  await pass()
  return isAsked
}

test('what was measured since the last sync arrives, although the meter is reset', async () => {
  const store = await openPaired()
  meter.takeReading(98)
  expect(await reset(store)).toBe(true)
  await sync(store, 104)
  expect(received).toEqual([98, 104])
})

test.each([
  ['opens with the result', accept, [0, 1]],
  ['is that of the app, if the back end is out of reach', new TypeError(), [1, 0]],
  ['is that of the app, if the back end is in trouble', refusal(503, {}), [1, 0]],
])('guidance on glucose that is low now, which a reset finds, %s', async (_name, answer, opened) => {
  const store = await openPaired()
  const windows = [modals.navigateToGlucoseGuidanceModal, modals.navigateToZeltoMeterSyncSuccessModal]
  windows.forEach(open => jest.mocked<() => unknown>(open).mockClear())
  // The modal of the reset is open.
  const ids = jest.spyOn(shownScreens, 'openModalIds').mockReturnValue(['/zelto_meter_deleting_modal'])
  // `accept` gives no guidance, so in the first row it is just a marker and a body with guidance
  // takes its place. The numbers in `opened` follow the order of `windows`.
  answerSyncs(answer === accept ? { safety_guidance: [{ key: '', value: 48, occurred_on: '' }] } : answer)
  meter.takeReading(48)
  expect(await reset(store)).toBe(true)
  // Sending has failed in two of the rows, but the reading is kept on the phone, so the reset may
  // go on without an error.
  expect(stateOf(store).error).toBe('')
  expect(windows.map(open => jest.mocked<() => unknown>(open).mock.calls.length)).toEqual(opened)
  ids.mockRestore()
})

test('a reset needs no read once two have failed in a row, but tries it again', async () => {
  const store = await openPaired()
  // The real function, taken before the spy. The mock calls it after `failNextCommand`, so the
  // failure comes from the meter, as it would in use.
  const { readRecords } = DeviceManager
  const failReads = () =>
    jest.spyOn(DeviceManager, 'readRecords').mockImplementation((...how) => {
      meter.failNextCommand()
      readRecords(...how)
    })
  meter.takeReading(98)
  for (const isReadable of [true, false]) {
    const read = failReads()
    // What the first try may have lost is among all records, which the next ones ask for.
    for (const error of ['readNewRecordsError', 'readRecordsError']) {
      expect(await reset(store)).toBe(false)
      expect(stateOf(store).error).toBe(error)
    }
    if (isReadable) read.mockRestore()
    // In the first round the third read works and brings 98. In the second it fails as well, and
    // the person is asked all the same. The next round starts again with `readNewRecordsError`, so
    // a finished reset ends the count of failures.
    expect(await reset(store)).toBe(true)
    expect(received).toEqual([98])
    read.mockRestore()
  }

  // Two failures with a sync in between.
  for (const value of [104, 110]) {
    const nextRead = failReads()
    expect(await reset(store)).toBe(false)
    nextRead.mockRestore()
    await sync(store, value)
  }
  meter.takeReading(120)
  // The two failures above were separated by a sync, so they don't count as a row: this reset
  // still has to read, which the arrival of 120 shows.
  expect(await reset(store)).toBe(true)
  expect(received).toEqual([98, 104, 110, 120])
})

test('a meter that falls silent in the read before a reset is reset once somebody has twice waited five minutes, and then one', async () => {
  const store = await openPaired()
  const read = jest.spyOn(DeviceManager, 'readRecords').mockImplementation(() => {})
  const listen = jest.spyOn(DeviceManager, 'on')
  // Closes the page after a few seconds.
  expect(await reset(store)).toBe(false)
  for (const _try of [1, 2]) {
    void store.dispatch(startDeleteMeterData())
    await pass(4 * 60_000)
    // The listener added last is that of the running read. Calling it is a sign of life from the
    // meter and starts the waiting time anew, so this try ends after about nine minutes instead of
    // five.
    const [, reportProgress] = listen.mock.lastCall!
    reportProgress({})
    await pass(5 * 60_000 - 1000)
    expect(stateOf(store)).toMatchObject({ status: 'Deleting', error: '' })
    await pass(2000)
    expect(stateOf(store)).toMatchObject({ status: 'Idle', error: 'readRecordsError' })
  }
  void store.dispatch(startDeleteMeterData())
  await pass(50_000)
  const [, reportProgress] = listen.mock.lastCall!
  reportProgress({})
  // After two such failures one silent minute is enough, again counted from the last sign of life.
  await pass(59_000)
  expect(stateOf(store).recordsStatus).toBe('Unread')
  await pass(2000)
  expect(stateOf(store)).toMatchObject({ recordsStatus: 'Over Limit', error: '' })
  store.dispatch(abandonMeter())
  await pass()
  // One read for the page that was closed, two that ran out of time, and the last one. The closed
  // page was no failure, or the second long wait would have been a short one.
  expect(read).toHaveBeenCalledTimes(4)
  read.mockRestore()
})

/** The meter has given its new records. They get lost with the connection, which comes back at once. */
const loseConnection = () => {
  loseNewRecords()
  DeviceManager.startConnecting()
}

test.each([
  ['the page is closed', (store: Store) => store.dispatch(abandonMeter())],
  [
    'Bluetooth is switched off',
    () => {
      meter.setBluetooth(false)
      // Reports an error.
      DeviceManager.readRecords()
    },
  ],
  ['the connection is lost', loseConnection],
])('a reset deletes nothing unread, although %s while it reads', async (_name, interrupt) => {
  const store = await openPaired()
  meter.takeReading(98)
  // Holds for one call. So the `readRecords` in the second row, which is called from inside it,
  // already reaches the meter.
  jest.spyOn(DeviceManager, 'readRecords').mockImplementationOnce(() => {
    loseNewRecords()
    interrupt(store)
  })
  const isAsked = await reset(store)
  meter.setBluetooth(true)
  // If the first reset has recovered and asked, the second one is skipped. Either way 98 must have
  // arrived before anything is deleted.
  expect(isAsked || (await reset(store))).toBe(true)
  expect(received).toEqual([98])
})

test('a reset reads the meter again if the connection is back, unless that is lost each time', async () => {
  const store = await openPaired()
  void store.dispatch(startDeleteMeterData())
  await pass(6000)
  expect(stateOf(store).recordsStatus).toBe('Over Limit')
  meter.takeReading(98)
  DeviceManager.startConnecting()
  await pass(1500)
  // Something may have been measured before the meter came back. So the question is withdrawn
  // until the meter has been read again.
  expect(stateOf(store).recordsStatus).toBe('Unread')
  const read = jest.spyOn(DeviceManager, 'readRecords')
  await pass(2000)
  expect(stateOf(store).recordsStatus).toBe('Over Limit')
  expect(received).toEqual([98])

  read.mockClear().mockImplementation(loseConnection)
  DeviceManager.startConnecting()
  await pass()
  expect(stateOf(store).recordsStatus).toBe('Over Limit')
  // Each read loses the connection and its return asks for another one. Without an end after
  // three, this would go on for ever.
  expect(read).toHaveBeenCalledTimes(3)
  read.mockRestore()
})

test('a connection that returns while readings are being sent begins no other sync', async () => {
  const store = await openPaired()
  const resultModal = jest.mocked(modals.navigateToZeltoMeterSyncSuccessModal).mockClear()
  answerSyncs(async (init: RequestInit) => {
    DeviceManager.startConnecting()
    await wait(6000)
    return accept(init)
  })
  await sync(store, 98)
  expect(stateOf(store)).toMatchObject({ status: 'Idle', records: [{ value: 98 }] })
  expect(resultModal).toHaveBeenCalledTimes(1)
})

test('the phone is asked for unsent readings only while there are any', async () => {
  const store = await openPaired()
  const { storage }: { storage: typeof plainStorage } = jest.requireMock('@zelto/platform/storage')
  const reads = jest.spyOn(storage, 'getItem')
  await pass(10 * 60_000)
  // Ten minutes would have room for ten tries. `useRetries` starts its timer only while something
  // is unsent, so the storage is left alone.
  expect(reads).not.toHaveBeenCalled()
  answerSyncs(refusal(503, {}))
  await sync(store, 98)
  answerSyncs(accept)
  await pass(60_000)
  expect(received).toEqual([98])
  reads.mockClear()
  await pass(10 * 60_000)
  expect(reads).not.toHaveBeenCalled()
  reads.mockRestore()
})

test('simulated readings reach no site but the local back end', async () => {
  const store = await openPaired()
  const requests = answerSyncs(accept)
  // Changed after the pairing, so that the reading itself is what must be held back. The mock of
  // the meter has `isSimulated` set.
  store.dispatch(changeConfig(UrlEnvironment.PRODUCTION))
  await sync(store, 98)
  expect(requests).not.toHaveBeenCalled()
})

test('readings that a developer has made up on a phone never get into a real record, but those of the meter do', async () => {
  // Makes the meter pass for a real one, so that only the origin of the readings can hold them
  // back.
  jest.replaceProperty(jest.requireMock('@zelto/platform/bloodMeter'), 'isSimulated', false)
  const store = await openPaired()
  const makeUp = () => store.dispatch(sendMadeUpRecords(makeTestRecords(ONE_READING), true))
  // Kept on the way to the test site, and still there when the developer turns to the other one.
  store.dispatch(changeConfig(UrlEnvironment.STAGING))
  answerSyncs(new TypeError())
  await makeUp()
  const requests = answerSyncs(accept)
  store.dispatch(changeConfig(UrlEnvironment.PRODUCTION))
  await makeUp()
  expect(requests).not.toHaveBeenCalled()
  await sync(store, 98)
  expect(received).toEqual([98])
  store.dispatch(changeConfig(UrlEnvironment.STAGING))
  await makeUp()
  // 150 was made up three times, but arrives once, and only at the test site.
  expect(received).toEqual([98, 150])
})

test('500 readings arrive over a line that comes and goes, whenever the app ends', async () => {
  let store = await openPaired()
  // Without its app a phone leaves the meter alone.
  phone.onEnd = () => {
    meter.setInRange(false)
    DeviceManager.disconnect()
  }
  const restart = async () => {
    closeApp()
    // The steps are still used up here, so whatever the closing app tries to write is lost. Only
    // then does the phone get new steps and the meter come back into range.
    await pass(30_000)
    phone.stepsLeft = Infinity
    meter.setInRange(true)
    store = await openApp()
  }

  let line: 'up' | 'down' | 'cut before the answer' = 'up'
  const unanswered: number[] = []
  answerSyncs((init: RequestInit) => {
    const before = received.length
    // A request costs a step even when the line is down. If that was the last step, the app has
    // ended and nothing is sent.
    const answer = phone.step() && line !== 'down' ? accept(init) : new TypeError()
    // The app notes the answer by the next write.
    if (line === 'up' && phone.stepsLeft > 1) return answer
    // The back end has these readings, but the app can't know it and will send them again. With
    // the line down the slice is empty.
    unanswered.push(...received.slice(before))
    return new TypeError()
  })

  const values = Array.from({ length: 500 }, (_, index) => 20 + index)
  for (let round = 0; round < 50; round++) {
    line = (['down', 'up', 'up', 'cut before the answer'] as const)[round % 4]!
    // In two of three rounds the app may end: round 16 has 17 steps, round 17 has one, so its
    // first write is already lost. Since 4, 3 and 17 have no common factor, the budgets meet the
    // states of the line in changing combinations.
    phone.stepsLeft = round % 3 ? 1 + (round % 17) : Infinity
    await sync(store, ...values.slice(round * 10, round * 10 + 10))
    if (!phone.stepsLeft) await restart()
  }
  line = 'up'
  await restart()

  // Makes sure that the hard case has occurred at all, or the comparison below would prove less
  // than it seems to.
  expect(unanswered.length).toBeGreaterThan(0)
  const sorted = (list: number[]) => list.toSorted((a, b) => a - b)
  // Every reading arrives once, and once more for each answer that got lost. Nothing is missing
  // and nothing else is doubled.
  expect(sorted(received)).toEqual(sorted([...values, ...unanswered]))
})
