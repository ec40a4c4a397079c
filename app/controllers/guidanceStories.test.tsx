// Plays many short stories with dangerous values, typed in or measured, and looks each second at what lies on the screen. The rules are
// written down here once more, as what nobody may ever see, so that a change of the app's own rules can't leave a hole.

import { act, fireEvent, render, screen, within as inside } from '@testing-library/react-native'
import { openModalIds, registerComponents, setRoot, topModalKey } from '@zelto/platform/navigation'
import { ShellView } from '@zelto/platform/navigation/ShellView'
import { network } from '@zelto/platform/network'
import { wait } from '@zelto/utils/wait'
import { type MeterReadingsRequest } from '@zelto/wire/meter'
import { Text, View } from 'react-native'
import { storeNewRecords } from '../actions/meter/newRecords'
import { sendMeterRecords } from '../actions/meter/sendMeterRecords'
import { syncRecords } from '../actions/meter/syncRecords'
import { submitBloodPressure, submitGlucose, submitKetones } from '../actions/readings/submitReadings'
import { modalKindOf } from '../navigation/modalTable'
import * as names from '../navigation/screenIds'
import { within } from '../registration/within'
import ZeltoMeterSyncSuccessModal from '../screens/meter/ZeltoMeterSyncSuccessModal'
import BiometricsMessagesModal from '../screens/responses/BiometricsMessagesModal'
import GlucoseGuidanceModal from '../screens/responses/GlucoseGuidanceModal'
import ReflectionModal from '../screens/responses/ReflectionModal'
import ReflectionResponseModal from '../screens/responses/ReflectionResponseModal'
import type * as unreadGuidance from '../storage/unreadGuidance'
import { type Store } from '../store/createStore'
import { logoutRequest } from '../store/creators/auth'
import { setMeterSyncDate, setPairedMeter, startMeterAction } from '../store/creators/zeltoMeter'
import { ZeltoMeterStatus } from '../store/meter'
import { initialUserState } from '../store/slices/user'
import { answerWith } from '../testing/answers'
import { TestSession } from '../testing/TestSession'
import { testStore } from '../testing/testStore'
import { ProcessBiomarkerQueue } from './ProcessBiomarkerQueue'

// Animations would take most of the time.
jest.mock('@zelto/platform/animationDuration', () => ({ animationDuration: () => 0 }))

// The list of the meter's values is large, and of no interest here.
jest.mock('@zelto/experiences/zeltoMeter/ZMSyncScreenSuccess', () => ({
  ZMSyncScreenSuccess: ({ onExit }: { onExit: () => void }) => mockDone(onExit),
}))
const mockDone = (onExit: () => void) => <Text onPress={onExit}>Done</Text>

/** What the phone has stored. Outlasts the app. */
const mockItems = new Map<string, string>()
jest.mock('@zelto/platform/encryptedStorage', () => ({
  encryptedStorage: {
    getItem: async (name: string) => mockItems.get(name) ?? null,
    setItem: async (name: string, text: string) => void mockItems.set(name, text),
    removeItem: async (name: string) => void mockItems.delete(name),
  },
}))
// After `endApp`, the list has to come from the phone.
jest.mock('../storage/unreadGuidance', () => {
  const load = () => {
    let loaded = {} as typeof unreadGuidance
    jest.isolateModules(() => {
      loaded = jest.requireActual('../storage/unreadGuidance')
    })
    return loaded
  }
  let current = load()
  return {
    endApp: () => {
      current = load()
    },
    changeUnread: (...change: Parameters<typeof current.changeUnread>) => current.changeUnread(...change),
    getUnread: (person: number) => current.getUnread(person),
    isUnreadLoaded: (person: number) => current.isUnreadLoaded(person),
    loadUnread: (person: number) => current.loadUnread(person),
  }
})
const { endApp }: { endApp: () => void } = jest.requireMock('../storage/unreadGuidance')
/** What the meter has measured since the last sync. */
const mockRecords: object[] = []
jest.mock('../actions/meter/askMeter', () => ({
  askMeter: async () => ({ records: mockRecords.splice(0) }),
  askMeterIfPossible: async () => 'none',
}))
jest.mock('../actions/meter/disconnectMeter', () => ({ disconnectMeter: () => async () => {} }))

const SECOND = 1000
const MINUTE = 60 * SECOND

beforeAll(() => {
  performance.now = () => Date.now()
  Error.stackTraceLimit = 0
  jest.useFakeTimers({ now: new Date('2026-05-01T08:00:00'), doNotFake: ['performance'] })
  jest.spyOn(network, 'onChange').mockImplementation(listener => {
    listener({ type: 'wifi', isReachable: true })
    return () => {}
  })
  registerComponents({
    [names.LOGIN_SCREEN_NAME]: View,
    [names.TODAY_SCREEN_NAME]: within(TestSession, View, ProcessBiomarkerQueue),
    [names.BIOMETRICS_MESSAGES_MODAL_NAME]: within(TestSession, BiometricsMessagesModal),
    [names.REFLECTION_MODAL_NAME]: within(TestSession, ReflectionModal),
    [names.REFLECTION_RESPONSE_MODAL_NAME]: within(TestSession, ReflectionResponseModal),
    [names.GLUCOSE_GUIDANCE_MODAL_NAME]: within(TestSession, GlucoseGuidanceModal),
    [names.ZELTO_METER_SYNC_SUCCESS_MODAL_NAME]: within(TestSession, ZeltoMeterSyncSuccessModal),
  })
})
afterAll(() => jest.useRealTimers())

interface Measured {
  /** Glucose, except for 3.2 (ketones) and 190 (a blood pressure of 190/125). About 62 and 190 the programme asks for symptoms. */
  value: 45 | 62 | 110 | 450 | 3.2 | 190
  /** A refused number is never sent, such as 5 or 601, typed for "LO" or "HI". */
  source: 'typed' | 'refused' | 'meter'
  /** When the programme answers. If its question comes late, there is no reply to what the person says. */
  answer: 'at once' | 'late' | 'much later' | 'never'
}

interface Story {
  values: Measured[]
  gap: '5 seconds' | 'half an hour'
  /** What happens two seconds after the first value. */
  interruption: 'nothing' | 'logout' | 'end of the app'
  /** Whether the person reads nothing before the second value. */
  isAway: boolean
  /** What the person says to each question about symptoms. */
  symptoms: 'Yes' | 'No'
}

const DELAYS = { 'at once': 200, late: 5000, 'much later': 20_000 }
const advice = (content: string) => ({ feedback: [{ type: 'static_response', key: 'advice', content }] })
const question = (key: string, text: string) => {
  const content = [{ question: text, answer_options: [{ label: 'Yes' }, { label: 'No' }] }]
  return { feedback: [{ type: 'reflection', key, content }] }
}
const ANSWERS = {
  45: advice('Have 4 glucose tabs'),
  62: question('reflection_hypoglycemia', 'Do you feel shaky?'),
  110: {},
  450: { messages: { now: 'Continue taking any medications' } },
  3.2: { messages: { now: 'Drink 4 tall glasses of water' } },
  190: question('reflection_high_blood_pressure', 'Do you have chest pain?'),
}
const REPLIES = { 62: advice('Have 4 glucose tabs'), 190: advice('Please call 911') }
const KEYS: Partial<Record<number, string[]>> = { 45: ['dmoc_low_glucose'], 450: ['high_glucose_emergency'] }

let person = 0
let store: Store
interface Known extends Measured {
  /** A different number for each value of the story, such as 46 for the second if it is low. */
  number: number
  /** When the app got to know it. */
  at: number
}
/** The values of the story so far. */
let known: Known[] = []
/** Changes when the app ends, which loses all answers that are still to come. */
let run = 0

const knownAs = (number: number) => known.find(each => each.number === number)!

const answerTo = async (number: number, answer: unknown) => {
  const when = knownAs(number).answer
  const thisRun = run
  if (when !== 'never') await wait(DELAYS[when])
  return when === 'never' || run !== thisRun ? new Promise(() => {}) : answer
}

const answerReading = ({ body }: RequestInit) => {
  const { glucose, ketones, blood_pressure_top } = JSON.parse(String(body))
  const number = Number(glucose ?? ketones ?? blood_pressure_top)
  return answerTo(number, ANSWERS[knownAs(number).value])
}

beforeAll(() =>
  answerWith({
    'POST /api/v2/glucose': answerReading,
    'POST /api/v2/ketones': answerReading,
    'POST /api/v1/blood-pressure': answerReading,
    'POST /api/v1/reflection': ({ body }: RequestInit) => {
      const value = JSON.parse(String(body)).theme === 'reflection_hypoglycemia' ? 62 : 190
      const { answer } = known.findLast(each => each.value === value)!
      return answer === 'late' ? new Promise(() => {}) : REPLIES[value]
    },
    'POST /api/v3/biomarkers': ({ body }: RequestInit) => {
      const { readings }: MeterReadingsRequest = JSON.parse(String(body))
      return answerTo(readings[0]!.value, {
        glucose_records: readings.map(({ value, occurred_on }, id) => ({ id, key: '', value, occurred_on })),
        safety_guidance: readings.flatMap(({ value, occurred_on }) =>
          (KEYS[knownAs(value).value] ?? []).map(key => ({ key, value, occurred_on })),
        ),
      })
    },
  }),
)

const show = (name: string) => act(async () => void setRoot({ root: { component: { name } } }))

const openToday = async (userId = person) => {
  store = testStore({ user: { ...initialUserState, userId } })
  store.dispatch(setPairedMeter('meter', '1'))
  store.dispatch(setMeterSyncDate(new Date().toISOString()))
  await show(names.TODAY_SCREEN_NAME)
  // As `ZeltoMeterAutoSync` does.
  void store.dispatch(sendMeterRecords(String(userId)))
}

const submit = ({ value }: Measured, number: number) => {
  const date = new Date()
  if (value === 190) return submitBloodPressure(String(number), '125', date)
  if (value === 3.2) return submitKetones({ ketones: String(number), date })
  return submitGlucose(String(number), 'FASTING', date)
}

/** What somebody types for "LO" and "HI", so that the form refuses it. Guidance then shows these words. */
const REFUSED: Partial<Record<Measured['value'], { number: number; shown: string }>> = {
  45: { number: 5, shown: 'LO' },
  450: { number: 601, shown: 'HI' },
}
const refusedFor = ({ value, source }: Measured) => (source === 'refused' ? REFUSED[value] : undefined)

const measure = async (measured: Measured) => {
  const { value, source } = measured
  const number = (refusedFor(measured)?.number ?? value) + known.length
  known.push({ ...measured, number, at: Date.now() })
  if (source !== 'meter') {
    await act(async () => void store.dispatch(submit(measured, number)))
    return
  }
  mockRecords.unshift({ sampleCode: 0, timestamp: Date.now(), value: { value: number, initialUnitCode: 0 } })
  store.dispatch(startMeterAction(ZeltoMeterStatus.SYNCING))
  await act(async () => {
    void store.dispatch(syncRecords({ isEnding: false }, { connectedAt: Date.now(), recordsCount: 1 }))
  })
}

const guidanceIds = () => openModalIds().filter(id => modalKindOf(id).mustBeRead)
const topScreen = () => inside(screen.UNSAFE_getAllByType('RNSScreen' as never).at(-1)!)

const SUBJECTS = [
  ['sugar', /4 glucose tabs/],
  ['medicines', /Continue taking any medications/],
  // Above 5 only the second.
  ['ketones', /4 tall glasses of water|ketones are above 5/],
  ['symptoms of 62', /shaky/],
  ['blood pressure', /call 911/],
  ['symptoms of 190', /chest pain/],
] as const
type Subject = (typeof SUBJECTS)[number][0] | 'nothing'

/** What the modal on top asks, or tells the person to do. */
const subjectOnTop = (): Subject | undefined => {
  if (!guidanceIds().length) return undefined
  return SUBJECTS.find(([, text]) => topScreen().queryByText(text, hidden))?.[0] ?? 'nothing'
}
const hidden = { includeHiddenElements: true }
/** The values that the modal on top is about. Only those of glucose always stand there. */
const numbersOnTop = (subject: Subject) =>
  known
    .filter(
      each =>
        (subject === 'ketones' && each.value === 3.2) ||
        (subject === 'blood pressure' && each.value === 190) ||
        topScreen().queryByText(refusedFor(each)?.shown ?? String(each.number), hidden),
    )
    .map(({ number }) => number)

/** The values about which the person has read what to do. */
let read: number[] = []
/** What the person says to each question about symptoms. */
let symptoms: Story['symptoms'] = 'Yes'
/** How many seconds the top modal has been there. */
let shownSeconds = 0
let shownKey: string | undefined

const isGlucose = ({ value }: Measured) => value !== 3.2 && value !== 190
const isLow = ({ value }: Measured) => value === 45 || value === 62
const isOver = (low: Known) => known.some(({ value, at }) => value === 110 && at - low.at >= 10 * MINUTE)

/** What is wrong with what lies on the screen now. */
const findFaults = (subject: ReturnType<typeof subjectOnTop>) => {
  const now = Date.now()
  const glucose = known.filter(isGlucose)
  const lastLow = glucose.findLast(isLow)
  const lastHigh = glucose.findLast(({ value }) => value === 450)
  const latest = glucose.at(-1)
  const isLowRead = !!lastLow && read.includes(lastLow.number)
  const isLowUnread = !!lastLow && !isLowRead && !isOver(lastLow)
  // Each change may take a second.
  const isFollowed = (value?: Known) =>
    !!value && glucose.some(({ at }) => at > value.at && now - at > SECOND)
  const isAboutLow = subject === 'sugar' || subject === 'symptoms of 62'
  const pressure = known.findLast(({ value, answer }) => value === 190 && answer === 'at once')
  const isPressureUnread = !!pressure && !read.includes(pressure.number)
  const wrong = {
    'two modals': guidanceIds().length > 1 && shownSeconds > 1,
    'medicines after a lower value': subject === 'medicines' && isFollowed(lastHigh),
    'anything else before what to do about a low value':
      !!subject && !isAboutLow && isLowUnread && now - lastLow.at > 4 * SECOND,
    'values of the meter before the question about blood pressure':
      subject === 'nothing' && isPressureUnread && now - pressure.at >= SECOND,
    'sugar for somebody at 110': isAboutLow && !!lastLow && isOver(lastLow),
    'sugar for an earlier low value':
      subject === 'sugar' && isLowRead && shownSeconds > 1 && !numbersOnTop(subject).includes(lastLow.number),
    'sugar twice for one value':
      subject === 'sugar' && shownSeconds > 1 && numbersOnTop(subject).some(number => read.includes(number)),
    'nothing about a low value now':
      !isAboutLow && isLowUnread && latest === lastLow && now - lastLow.at > 3 * SECOND,
  }
  return Object.entries(wrong).flatMap(([name, isWrong]) => (isWrong ? name : []))
}

/** Lets a second pass, and has the person go on to the next page if they are there. Returns what was wrong. */
const passSecond = async (isAway: boolean) => {
  await act(() => jest.advanceTimersByTimeAsync(SECOND))
  shownSeconds = topModalKey() === shownKey ? shownSeconds + 1 : 0
  shownKey = topModalKey()
  const subject = subjectOnTop()
  const found = findFaults(subject)
  if (subject && shownSeconds >= 2 && !isAway) {
    const button = topScreen().queryByText('Next', hidden) ?? topScreen().queryByText('Done', hidden)
    if (subject !== 'nothing' && button) read.push(...numbersOnTop(subject))
    const answer = () => topScreen().getByLabelText(`${symptoms} button`, hidden)
    await act(async () => fireEvent.press(button ?? answer()))
  }
  return found
}

/** Lets time pass until the person has read everything that comes. */
const passUntilRead = async () => {
  const found: string[] = []
  // The result of a sync waits for six seconds, and a late answer for five. Without an answer, guidance comes after three.
  const isMeterUsed = known.some(({ source }) => source === 'meter')
  const seconds = known.some(({ answer }) => answer === 'much later') ? 24 : isMeterUsed ? 12 : 6
  for (let second = 0; second < seconds || (openModalIds().length && second < 60); second++) {
    found.push(...(await passSecond(false)))
  }
  return openModalIds().length ? [...found, 'a modal without a way out'] : found
}

const interrupt = async (interruption: Story['interruption']) => {
  if (interruption === 'nothing') return []
  if (interruption === 'end of the app') {
    run++
    endApp()
    await openToday()
    return []
  }
  await act(async () => void store.dispatch(logoutRequest()))
  await show(names.LOGIN_SCREEN_NAME)
  await openToday(-person)
  await act(() => jest.advanceTimersByTimeAsync(4 * SECOND))
  const found = openModalIds().length ? ['the next person sees it'] : []
  await act(async () => void store.dispatch(logoutRequest()))
  await openToday()
  return found
}

/** Returns what was wrong at any time. */
const play = async ({ values, gap, interruption, isAway, ...story }: Story) => {
  person++
  symptoms = story.symptoms
  known = []
  read = []
  await storeNewRecords(String(person), [], 'baseline')
  await openToday()
  const found: string[] = []
  for (const [index, value] of values.entries()) {
    await measure(value)
    const isFirst = index === 0
    if (isFirst) {
      for (const _ of [1, 2]) found.push(...(await passSecond(isAway)))
      found.push(...(await interrupt(interruption)))
    }
    if (index === values.length - 1) found.push(...(await passUntilRead()))
    else {
      for (const _ of [1, 2, 3]) found.push(...(await passSecond(isAway && isFirst)))
      if (gap === 'half an hour') {
        if (!isAway || !isFirst) found.push(...(await passUntilRead()))
        await act(() => jest.advanceTimersByTimeAsync(30 * MINUTE))
      }
    }
  }
  const lastLow = known.findLast(isLow)
  /** Whether somebody has to say what to do about the value. */
  const isAdviceNeeded = (each: Known) => {
    switch (each.value) {
      case 45:
      case 62:
        return each === lastLow && !isOver(each)
      case 110:
        return false
      case 450:
        return each === known.findLast(isGlucose)
      case 3.2:
        return true
      // The app has no advice of its own about blood pressure. If an interruption came before the answer, Today asks whether to send it again.
      case 190:
        return each.answer === 'at once' || (each.answer === 'late' && interruption === 'nothing')
    }
  }
  for (const each of known)
    if (isAdviceNeeded(each) && !read.includes(each.number))
      found.push(`nobody said what to do about ${each.value}`)
  return [...new Set(found)]
}

const valuesOf = (values: Measured['value'][], sources: Measured['source'][]) =>
  values.flatMap(value =>
    sources.flatMap(source =>
      (['at once', 'late', 'never'] as const).map((answer): Measured => ({ value, source, answer })),
    ),
  )
const GLUCOSE = valuesOf([45, 110, 450], ['typed', 'meter'])
const OTHERS = valuesOf([62, 3.2, 190], ['typed'])
const ALL = [...GLUCOSE, ...OTHERS]

let seed = 1
/** The same choices each time. */
const choose = <Item,>(items: readonly Item[]) => {
  seed = (seed * 48_271) % 2_147_483_647
  return items[seed % items.length]!
}

const storyOf = (...values: Measured[]): Story => ({
  values,
  gap: choose(['5 seconds', 'half an hour']),
  interruption: choose(['nothing', 'nothing', 'logout', 'end of the app']),
  isAway: choose([true, false]),
  symptoms: choose(['Yes', 'No']),
})

const describeStory = ({ values, gap, interruption, isAway, symptoms }: Story) =>
  [
    ...values.map(({ value, source, answer }) => `${value} ${source}, answered ${answer}`),
    `${gap} between them`,
    interruption,
    isAway ? 'away at first' : 'there',
    symptoms,
  ].join(' / ')

test('no short story ends with guidance that harms, or without what is needed', async () => {
  render(<ShellView />)
  const pairs = GLUCOSE.flatMap(first => GLUCOSE.map(second => storyOf(first, second)))
  const triples = Array.from({ length: 120 }, () => storyOf(choose(OTHERS), choose(ALL), choose(ALL)))
  const refused = valuesOf([45, 450], ['refused']).flatMap(value => [
    storyOf(value),
    storyOf({ value: 450, source: 'typed', answer: 'much later' }, value),
    storyOf(value, choose(ALL)),
    storyOf(choose(ALL), value, choose(ALL)),
  ])
  // The list of values still lies there when somebody adds their blood pressure.
  const overList = OTHERS.filter(({ value }) => value === 190).map((pressure): Story => ({
    ...storyOf({ value: 110, source: 'meter', answer: 'at once' }, pressure),
    gap: 'half an hour',
    interruption: 'nothing',
    isAway: true,
  }))
  const failures: string[] = []
  for (const story of [...pairs, ...triples, ...refused, ...overList]) {
    const found = await play(story)
    if (found.length) failures.push(`${describeStory(story)}: ${found.join(', ')}`)
  }
  expect(failures).toEqual([])
}, 300_000)
