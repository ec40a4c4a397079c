/*
 * Runs the guidance modals in a real shell with fake timers, and checks which modals are open
 * after syncs, noted values, responses and closings. The helpers change the unread list of the
 * current person, call `showGuidance`, and let time pass until promises and delayed closings are
 * done. `openModalIds` gives the modals from bottom to top, so the order in an expectation also
 * says what covers what. What the meter result shows is read from the store, since opening that
 * modal puts its values there.
 */
import { act, render, screen } from '@testing-library/react-native'
import { setReportSink } from '@zelto/platform/crashReporter'
import { openModalIds, registerComponents, type ScreenProps, setRoot } from '@zelto/platform/navigation'
import { DoublePressShield } from '@zelto/platform/navigation/DoublePressShield'
import { ShellView } from '@zelto/platform/navigation/ShellView'
import { View } from 'react-native'
import { isWindowOpen } from '../../navigation/openWindows'
import { modalDismisser, openModal } from '../../navigation/operations'
import { dismissInAppWebBrowserOverlay, navigateToInAppWebBrowserOverlay } from '../../navigation/overlays'
import * as ids from '../../navigation/screenIds'
import { useModalScreen, useOverlayScreen } from '../../navigation/screenTracking'
import { type UnreadResponse } from '../../readings/UnreadGuidance'
import { changeUnread } from '../../storage/unreadGuidance'
import { currentStore } from '../../store/currentStore'
import { initialUserState } from '../../store/slices/user'
import { testStore } from '../../testing/testStore'
import { changeGuidance, markSyncResultAsRead, noteValues, showGuidance } from './showGuidance'
import { addResponse, addSyncResult } from './unreadChanges'

jest.mock('@zelto/platform/encryptedStorage', () =>
  jest.requireActual('@zelto/platform/encryptedStorage/index.web'),
)

const [FORM, CONNECTING, OFFLINE, OWN, RESULT, ADVICE, QUESTION] = [
  ids.ADD_WEIGHT_ID,
  ids.ZELTO_METER_CONNECTING_MODAL_ID,
  ids.ZELTO_METER_SYNC_OFFLINE_MODAL_ID,
  ids.GLUCOSE_GUIDANCE_MODAL_ID,
  ids.ZELTO_METER_SYNC_SUCCESS_MODAL_ID,
  ids.REFLECTION_RESPONSE_MODAL_ID,
  ids.REFLECTION_MODAL_ID,
] as const

const WebPage = ({ componentId }: ScreenProps) => {
  useOverlayScreen(componentId)
  return null
}
const Modal = ({ componentId }: ScreenProps) => {
  useModalScreen(componentId)
  return null
}

/**
 * What somebody has to read is kept by person and outlives the test store, so each test takes a
 * new one. Counting starts at 1 because `update` does nothing for a falsy person.
 */
let person = 0

beforeEach(async () => {
  jest.useFakeTimers()
  testStore({ user: { ...initialUserState, userId: ++person } })
  const modals = [FORM, CONNECTING, OFFLINE, OWN, RESULT, ADVICE, QUESTION].map(id => [
    ids.componentNames[id],
    Modal,
  ])
  // The names have to be registered before `setRoot` and the first modal use them.
  registerComponents({
    ...Object.fromEntries(modals),
    [ids.TODAY_SCREEN_NAME]: View,
    [ids.IN_APP_WEB_BROWSER_NAME]: WebPage,
  })
  render(<ShellView />)
  await act(async () => void setRoot({ root: { component: { name: ids.TODAY_SCREEN_NAME } } }))
})
afterEach(() => jest.useRealTimers())

/**
 * Lets the promise in `showGuidance` settle and runs the timer by which a replaced modal is
 * withdrawn. Without this wait, the old modal would still be listed beside the new one.
 */
const pass = (ms = 500) => act(() => jest.advanceTimersByTimeAsync(ms))
const open = async (id: typeof FORM | typeof CONNECTING | typeof OFFLINE) => {
  await act(() => openModal(id))
  await pass()
}
const close = async (id: typeof FORM | typeof OWN | typeof RESULT | typeof ADVICE | typeof QUESTION) => {
  await act(modalDismisser(id))
  await pass()
}

const openWebPage = async () => {
  await act(() => navigateToInAppWebBrowserOverlay({ uri: '' }))
  await pass()
}

/** Values that a sync has brought, with guidance if they aren't usual. */
const sync = async (values: number[], isAwaited = false) => {
  // The value doubles as the id, so that records of several syncs stay distinct.
  const records = values.map(
    value => ({ id: value, reading_type: 'glucose', value, occurred_on: 0 }) as const,
  )
  const guidance = values
    .filter(value => value < 70 || value > 200)
    .map(value => ({ key: '', value, occurred_on: Date.now() }))
  changeGuidance(person, addSyncResult({ records, guidance, isAwaited }))
  void showGuidance()
  await pass()
}

/** The values that the result shows, and those with guidance. */
const shown = () => {
  const { records, safetyFeedback } = currentStore().getState().zeltoMeter
  return [records, safetyFeedback].map(each => each.map(({ value }) => value))
}

const note = (value: number) => {
  const times = { occurred_on: Date.now(), measuredAt: Date.now(), notedAt: Date.now() }
  noteValues(person, [{ kind: 'glucose', value, ...times }])
}
/** Until the guidance of the app opens. */
const GUIDANCE_MS = 3500

// While the form is open, the results have the rank `meter` and wait through `whenNoWindowIsOpen`.
// The second sync joins the first, so closing the form opens one modal with 104 and 310.
test('results of the meter wait until no window is open, and join each other, but not if glucose is low', async () => {
  await open(FORM)
  await sync([310])
  await sync([104])
  expect(openModalIds()).toEqual([FORM])
  await close(FORM)
  expect([openModalIds(), shown()]).toEqual([[RESULT], [[104, 310], [310]]])
  // Somebody who hasn't read the guidance has to go through it.
  await close(RESULT)
  expect(openModalIds()).toEqual([RESULT])
  // This takes the result off the unread list, so the next closing leaves nothing to open again.
  markSyncResultAsRead()
  await close(RESULT)
  expect(openModalIds()).toEqual([])

  // A 48 opens above the form at once. The values that were read before are no longer part of the
  // result.
  await open(FORM)
  await sync([48])
  expect([openModalIds(), shown()]).toEqual([
    [FORM, RESULT],
    [[48], [48]],
  ])
})

test('whoever waits for a result sees it as soon as they have read what to do about low glucose', async () => {
  await open(CONNECTING)
  note(62)
  await pass(GUIDANCE_MS)
  // An awaited result opens even above another window, here the one that shows the connecting. It
  // still comes second to the guidance about 62.
  await sync([], true)
  expect(openModalIds()).toEqual([CONNECTING, OWN])
  await close(OWN)
  expect(openModalIds()).toEqual([CONNECTING, RESULT])
})

test('nothing covers what to do about low glucose, and a list of values that it replaces comes back', async () => {
  await sync([104])
  note(45)
  await pass(GUIDANCE_MS)
  expect(openModalIds()).toEqual([OWN])
  await open(OFFLINE)
  // The guidance is open but covered, so `update` opens it anew on top and then withdraws the
  // covered copy. That is why it appears only once in the list.
  await act(showGuidance)
  await pass()
  expect(openModalIds()).toEqual([OFFLINE, OWN])
  await act(modalDismisser(OFFLINE))
  // The link that has brought the person back leads to a web page.
  await openWebPage()
  expect([openModalIds(), isWindowOpen({ besides: [OWN] })]).toEqual([[OWN], false])
  // The 104 had no guidance and was counted as read when it opened. `withdraw` put it back on the
  // list when the 45 replaced it, hence the empty second array.
  await close(OWN)
  expect([openModalIds(), shown()]).toEqual([[RESULT], [[104], []]])
})

test('what somebody reads gives way only to what cannot wait, and a list of values closes no web page', async () => {
  const tell = async (more: Partial<UnreadResponse> = {}) => {
    changeGuidance(person, addResponse({ response: { location: ADVICE }, since: Date.now(), ...more }))
    void showGuidance()
    await pass()
  }
  const question = { response: { location: QUESTION } }
  const emergency = (passProps: Record<string, unknown>) => ({ response: { location: ADVICE, passProps } })
  await sync([320])
  for (const isGuidanceRead of [false, true]) {
    // `markSyncResultAsRead` only acts while a result of the meter is open, so the first round has
    // to end with the result open again.
    if (isGuidanceRead) markSyncResultAsRead()
    for (const [response, id] of [
      [{ isReply: true }, ADVICE],
      [question, QUESTION],
      [emergency({ reflectionTemplate: [{ content: 'Call 911 now.' }] }), ADVICE],
      [emergency({ messages: { 'What to do': 'Llame al 911.' } }), ADVICE],
    ] as const) {
      // The second page comes later than the response.
      await openWebPage()
      // Opening the response dismisses the first web page. The second one appears later and is
      // dismissed by the listener for `appeared`.
      await tell(response)
      await openWebPage()
      expect([openModalIds(), isWindowOpen({ besides: [id] })]).toEqual([[id], false])
      await close(id)
      // Whatever interrupted the result gives it back afterwards: with its guidance if that is
      // still unread, otherwise as a mere list of values.
      expect([openModalIds(), shown()]).toEqual([[RESULT], [[320], isGuidanceRead ? [] : [320]]])
    }
    // Plain advice is neither a reply, a question nor an emergency, so it waits until the result
    // is closed.
    await tell()
    expect(openModalIds()).toEqual([RESULT])
    await close(RESULT)
    await close(ADVICE)
  }
  // Not that of a link in what the person has opened above a question.
  await tell(question)
  await open(FORM)
  await openWebPage()
  // The form is on top and the question isn't urgent, so the web page may stay open above both.
  expect([openModalIds(), isWindowOpen({ besides: [QUESTION, FORM] })]).toEqual([[QUESTION, FORM], true])
  await act(dismissInAppWebBrowserOverlay)
  await close(FORM)
  await close(QUESTION)

  await sync([48])
  // From here on the modal shows only values, and `closeWebPage` leaves pages alone in that state,
  // even though 48 is low.
  markSyncResultAsRead()
  await openWebPage()
  expect([openModalIds(), isWindowOpen({ besides: [RESULT] })]).toEqual([[RESULT], true])
})

test('a press that was meant for guidance which closes by itself does not reach what was below', async () => {
  const isShielded = () =>
    screen.UNSAFE_getAllByType(DoublePressShield).some(({ props, children }) => props.ms && children.length)
  note(450)
  await pass(GUIDANCE_MS)
  // The shield from the opening has to run out first. Otherwise the later check couldn't tell it
  // from the one that the closing sets up.
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect([openModalIds(), isShielded()]).toEqual([[OWN], false])
  // A newer 110 makes the guidance about 450 obsolete, so the modal is withdrawn with nothing to
  // replace it.
  note(110)
  await pass()
  expect([openModalIds(), isShielded()]).toEqual([[], true])
  await pass(1000)
  expect(isShielded()).toBe(false)
})

test('if the rules fail, that is reported, and what to do about low glucose opens all the same', async () => {
  const report = jest.fn()
  setReportSink(report)
  // Forgets calls made so far, so that the last expectation counts only reports from the broken
  // list.
  report.mockClear()
  // A null among the responses is something the rules can't read. If `guidanceToRead` throws,
  // `windowsToRead` reports that and falls back to `latestGuidance`.
  changeUnread(person, unread => ({ ...unread, responses: [null as never] }))
  note(45)
  await pass(GUIDANCE_MS)
  expect(openModalIds()).toEqual([OWN])
  expect(report).toHaveBeenCalled()
})
