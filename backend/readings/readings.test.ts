/*
 * Checks the routes for readings from the request to the stored history, and which screen the app
 * opens after a reading. Most tests log in through `logIn` and talk to the website directly, while
 * the table of screens drives the app's own store through `connectApp`. Many expected numbers rest
 * on the sample readings, which are counted back from today. The tests with a fixed date therefore
 * set the clock before they log in.
 */
import { FULL_DATE_TIME_STAMP } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import { spanOfDay, spanOfWeek } from '@zelto/utils/days'
import { setTimeZone } from '@zelto/utils/testing/setTimeZone'
import type { HistoryAnswer } from '@zelto/wire/history'
import type { PatientActionsAnswer } from '@zelto/wire/patientActions'
import type { GlucoseRequest } from '@zelto/wire/readings'
import { sendBiometricRequest } from '../../app/actions/readings/sendBiometricRequest'
import {
  submitBloodPressure,
  submitGlucose,
  submitKetones,
  submitSymptoms,
  submitWeight,
} from '../../app/actions/readings/submitReadings'
import { login } from '../../app/actions/session/login'
import { getUserProfileSuccessGQL } from '../../app/store/creators/user'
import { selectQueuedBiomarkerReadings } from '../../app/store/slices/biometrics'
import { connectApp } from '../connectApp'
import { findPersonByEmail } from '../people'
import { SAMPLE_PASSWORD } from '../samplePeople'
import { setDate, startWebsite } from '../testing'

/**
 * Starts a website for each call and returns helpers that are bound to the token of this login, so
 * a test can act for its patient without passing the token around.
 */
const logIn = async (account = 'reversal') => {
  const server = startWebsite()
  const { token } = await server.logIn(`${account}@example.com`)
  const call = (method: 'GET' | 'POST' | 'PUT' | 'PATCH', url: string, body?: object) =>
    server.call(method, url, body, token)
  const get = async <Answer>(url: string): Promise<Answer> => (await call('GET', url)).body
  const actions = async (path: string, { start, end }: { start: Date; end: Date }) => {
    // `toISOString` turns the bounds into UTC, so they stay the same instants whatever time zone
    // the server counts in.
    const query = new URLSearchParams({
      isActive: 'true',
      shouldIncludeCompletions: 'true',
      after: start.toISOString(),
      before: end.toISOString(),
    })
    return (await get<PatientActionsAnswer>(`${path}?${query}`)).patient_actions!
  }
  return { call, get, actions }
}

// Also runs after a test that failed, so that a faked clock cannot carry over into the next one.
afterEach(() => void jest.useRealTimers())

/**
 * Includes the offset from UTC, without which the server refuses a reading.
 */
const now = () => formatDate(new Date(), FULL_DATE_TIME_STAMP)

/**
 * Each element of `data` is an object with a date as its key and the entries of that day as its
 * value. Two days with three and two entries become one list of five, in the order of the answer.
 */
const entriesOf = ({ data }: HistoryAnswer) => data.flatMap(day => Object.values(day).flat())

/**
 * Gives one count for each action, in the order in which the server lists them, so counts can be
 * compared by index. The default span is worked out at each call and so follows a clock that was
 * set before.
 */
const biomarkerCounts = async ({ actions }: Awaited<ReturnType<typeof logIn>>, span = spanOfWeek()) =>
  (await actions('/api/v2/actions/biomarkers', span)).map(({ completions }) => completions!.length)

test('a reading that was sent is in the history, the latest weight and every action that it fits', async () => {
  const person = await logIn('diabetes')
  // The account already has sample readings in this week, so only the difference to these counts
  // shows what the test has added.
  const countsBefore = await biomarkerCounts(person)
  // The keys are also the order of sending. The history has the newest first, so the list expected
  // below runs the other way round.
  const readings = {
    '/api/v2/glucose': { glucose: '95.7', measurement_time: 'FASTING' },
    '/api/v2/ketones': { ketones: '0.8' },
    '/api/v1/weight': { weight: '199.5' },
    '/api/v1/blood-pressure': { blood_pressure_top: '120', blood_pressure_bottom: '80' },
    '/api/v1/daily_log': { symptoms: { muscle_cramps: '1', energy: '2' }, other_symptoms: 'Cold feet' },
  }
  for (const [path, body] of Object.entries(readings))
    expect((await person.call('POST', path, { ...body, date: now() })).status).toBe(200)

  // The limit counts days, not entries, so this asks for all of today. A sample weight is already
  // there, and the slice leaves it out behind the five new readings.
  const latest = entriesOf(await person.get('/api/v1/history?limit=1')).slice(0, 5)
  expect(latest.map(({ activity_name, value }) => `${activity_name} ${value}`)).toEqual([
    'Daily Log Muscle Cramps / Twitching, Energy 2/4, Cold feet',
    'Blood Pressure 120/80',
    'Weight 199.5',
    'Ketones 0.8',
    'Glucose 95.7',
  ])
  // Either offset may come, depending on whether the test runs in winter or in summer time.
  expect(latest[4]).toMatchObject({
    measurement_time_key: 'blood_glucose_morning_fasting',
    occurred_on: expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d GMT-0[78]00$/),
  })
  const added = (await biomarkerCounts(person)).map((count, index) => count - countsBefore[index]!)
  // All but the glucose before and after meals.
  expect(added).toEqual([1, 0, 0, 1, 1, 1, 1])
  // The value was sent as text and comes back as a number. It also has to win over the sample
  // weight of today.
  expect(await person.get('/api/v1/weight')).toEqual({ latest_weight: 199.5 })
})

// Each row breaks one rule. A blank glucose must not pass as 0, which is what `Number(' ')` gives,
// and a glucose needs its measurement time. Infinity is a number, but above any limit. A blood
// pressure needs both values, a daily log its symptoms, and a date its time and offset. In the
// last two rows, first the answer and then the theme is unknown.
test.each([
  ['/api/v2/glucose', { glucose: ' ', measurement_time: 'FASTING' }],
  ['/api/v2/glucose', { glucose: '95' }],
  ['/api/v2/ketones', { ketones: 'Infinity' }],
  ['/api/v1/blood-pressure', { blood_pressure_top: '120' }],
  ['/api/v1/daily_log', {}],
  ['/api/v1/weight', { weight: '199.5', date: '2024-05-01' }],
  ['/api/v1/reflection', { theme: 'reflection_hypoglycemia', answers: { 'Symptoms?': 'maybe' } }],
  ['/api/v1/reflection', { theme: 'other', answers: { 'Symptoms?': 'yes' } }],
])('%s refuses %j', async (path, body) => {
  // This account starts without readings, so an empty history proves that nothing was stored
  // before the refusal.
  const { call, get } = await logIn('nonclinical')
  // The row comes after the default date, so that the row with a date of its own can replace it.
  expect((await call('POST', path, { date: now(), ...body })).status).toBe(400)
  expect(await get('/api/v1/history')).toEqual({ data: [], next: null })
})

/**
 * This and the next helpers only create the action. They run while the table below is built, so
 * the dates are those of loading the file, not of dispatching.
 */
const glucose = (value: string, time: GlucoseRequest['measurement_time'] = 'AFTER_MEAL') =>
  submitGlucose(value, time, new Date())
/**
 * Without causes the list is empty but still sent, which is the case that expects the response for
 * `selected_none`.
 */
const ketones = (value: string, ...causes: string[]) =>
  submitKetones({ ketones: value, date: new Date(), answers: { 'Low?': causes } })
const pressure = (systolic: string, diastolic: string) => submitBloodPressure(systolic, diastolic, new Date())
const log = (wouldLikeTroubleshooting: boolean, wouldLikeCoachFollowup: boolean) =>
  submitSymptoms({
    symptoms: ['fatigue'],
    mood: '1',
    cravings: '',
    hunger: '',
    energy: '',
    otherSymptoms: '',
    wouldLikeTroubleshooting,
    wouldLikeCoachFollowup,
    date: new Date(),
  })

/**
 * These helpers name only the properties that matter, since the comparison at the end of the test
 * ignores others.
 */
const reflection = (key: string) => ({
  location: '/reflection_modal',
  passProps: { reflectionTemplate: { key } },
})
const responses = (...keys: string[]) => ({
  location: '/reflection_response_modal',
  passProps: { reflectionTemplate: keys.map(key => ({ key })) },
})
const achievement = (key: string) => ({ location: '/universal_achievement', passProps: { achievement: key } })
/**
 * A dot does not match a line break, so the advice has to open the first item, and the second item
 * has to start on the very next line.
 */
const messages = (advice: string) => ({
  location: '/biometrics_messages',
  passProps: { messages: { 'When this happens...': expect.stringMatching(`^1\\) ${advice}.*\\n2\\) `) } },
})
const lowKetone = (cause: string) => `static_response_low_ketone_${cause}_reflection_symptoms`
const streak = achievement('achievement-glucose-3-days-streak')
const ketosis = achievement('ketones_in_optimal_ketosis_range')
const hypoglycemia = reflection('reflection_hypoglycemia')
const high = reflection('reflection_high_blood_pressure')
const low = reflection('reflection_low_blood_pressure')

// The readings of one account go through one store in this order, and earlier ones change what
// later ones open, so rows cannot be moved freely. Ketones of 1.5 bring messages after a glucose
// of 401, but an achievement once 96 and lower ketones have followed. The streak opens at a
// fasting 130 and not again at 129. Most values sit on both sides of a limit: 89 still asks about
// hypoglycemia and 90 does not, and a pressure of 179/119 opens nothing while 180/80 and 130/120
// each do.
test.each([
  [
    'reversal',
    [
      [glucose('69'), responses('static_response_glucose_from_50_to_under_70')],
      [glucose('70'), hypoglycemia],
      [glucose('89'), hypoglycemia],
      [glucose('90'), undefined],
      [glucose('300'), undefined],
      [glucose('301'), messages('Focus on hydrating')],
      [glucose('401'), messages('Continue taking')],
      // With a normal glucose they would be praised.
      [ketones('1.5'), messages('If you experience nausea')],
      [glucose('96'), undefined],
      [glucose('131', 'FASTING'), undefined],
      [glucose('130', 'FASTING'), streak],
      [glucose('129', 'FASTING'), undefined],
      [ketones('0.4'), responses(lowKetone('selected_none'))],
      [
        ketones('0', 'illness', 'too_much_protein'),
        responses(lowKetone('illness'), lowKetone('too_much_protein')),
      ],
      [ketones('0.5', 'illness'), undefined],
      [ketones('1.4'), undefined],
      [ketones('1.5'), ketosis],
      [ketones('3'), ketosis],
      [ketones('3.1'), messages('If you experience nausea')],
      [pressure('179', '119'), undefined],
      [pressure('180', '80'), high],
      [pressure('130', '120'), high],
      [pressure('90', '60'), undefined],
      [pressure('89', '60'), low],
      [pressure('90', '59'), low],
      [log(true, false), { location: '/structured_chat' }],
      [log(false, true), undefined],
      [submitWeight('200', new Date()), undefined],
    ],
  ],
  [
    'diabetes',
    [
      [glucose('69'), responses('static_response_glucose_from_50_to_under_70')],
      [glucose('79', 'FASTING'), responses('static_response_glucose_under_80_for_dm')],
      [glucose('80'), hypoglycemia],
      [glucose('90', 'FASTING'), streak],
    ],
  ],
  [
    'nonclinical',
    [
      [glucose('49'), responses('static_response_glucose_under_50')],
      [glucose('50'), hypoglycemia],
      [glucose('69'), hypoglycemia],
      [glucose('70'), undefined],
      [glucose('96', 'FASTING'), undefined],
    ],
  ],
] as const)('what opens after each reading of the %s patient', async (account, cases) => {
  const { store, context } = connectApp()
  const { dispatch, getState } = store
  const { sampleEmail, profile } = findPersonByEmail(context.people, `${account}@example.com`)!
  // Has to finish first, because the readings are sent for the person who is logged in.
  await dispatch(login(sampleEmail, SAMPLE_PASSWORD))
  // The profile has the language in which the answers are read.
  dispatch(getUserProfileSuccessGQL(profile!))
  const opened = []
  // One after the other, never in parallel, since each result depends on the readings before it.
  for (const [submission] of cases) {
    await dispatch(submission)
    // Takes the first reading in the queue, so the loop relies on a sent reading leaving it.
    // Otherwise the next round would send the old one again.
    const [reading] = selectQueuedBiomarkerReadings(getState())
    opened.push((await dispatch(sendBiometricRequest(reading!))).nextLocation)
  }
  // An expected `undefined` means that no screen opens. Extra properties are ignored, but lists
  // must have the same length, so a response too many would fail.
  expect(opened).toMatchObject(cases.map(([, expected]) => expected))
})

/**
 * 185/80 and 150/125 are each too high in only one value, which shows that either is enough. A
 * glucose of 75 brings a question to the reversal patient, although the nonclinical one gets none
 * from 70 on.
 */
const worrying = {
  glucose: ['/api/v2/glucose', { glucose: '60', measurement_time: 'FASTING' }],
  normalGlucose: ['/api/v2/glucose', { glucose: '75', measurement_time: 'FASTING' }],
  systolic: ['/api/v1/blood-pressure', { blood_pressure_top: '185', blood_pressure_bottom: '80' }],
  diastolic: ['/api/v1/blood-pressure', { blood_pressure_top: '150', blood_pressure_bottom: '125' }],
  low: ['/api/v1/blood-pressure', { blood_pressure_top: '85', blood_pressure_bottom: '55' }],
} as const

// The key of the response depends on the account as well as on the answer: "Yes" leads to a
// `non_dmoc` key for the nonclinical patient and to a `dmoc` key for the reversal patient.
test.each([
  [
    'nonclinical',
    'glucose',
    'Yes',
    'hypoglycemia_reflection_non_dmoc_symptoms',
    /^If this.* 1\) If you .* 3\) Seek /,
  ],
  [
    'spanish',
    'glucose',
    'Sí',
    'hypoglycemia_reflection_non_dmoc_symptoms',
    /^Si esta.* 1\) Si no .* 3\) Busque /,
  ],
  ['nonclinical', 'glucose', 'No', 'hypoglycemia_reflection_non_dmoc', /^Your blood.* 1\) If you .* 2\) If /],
  ['reversal', 'normalGlucose', 'Yes', 'hypoglycemia_reflection_dmoc_symptoms', /^If this.* 3\) Seek /],
  ['reversal', 'normalGlucose', 'No', 'hypoglycemia_reflection_dmoc', /normal range\. If you develop/],
  [
    'spanish',
    'systolic',
    'Sí',
    'high_blood_pressure_reflection_symptoms',
    /^Busque atención de emergencia .* 911/,
  ],
  [
    'reversal',
    'diastolic',
    'Yes',
    'high_blood_pressure_reflection_symptoms',
    /^Seek emergency care or call 911/,
  ],
  ['reversal', 'diastolic', 'No', 'high_blood_pressure_reflection_no_symptoms', /care team.* 911/],
  ['reversal', 'low', 'Yes', 'low_blood_pressure_reflection_symptoms', /911 .*care team.* symptoms/],
  ['spanish', 'low', 'No', 'low_blood_pressure_reflection_no_symptoms', /equipo de atención/],
] as const)('to the %s patient a reading (%s) brings a question, and "%s" its response', async (...row) => {
  const [account, kind, label, key, text] = row
  const language = account === 'spanish' ? 'es' : 'en'
  const { call } = await logIn(account)
  const [path, reading] = worrying[kind]
  const { body } = await call('POST', path, { ...reading, date: now() })
  // The newer glucose route answers in both languages, each under its own key, while the blood
  // pressure route answers directly in the language of the patient.
  const { key: theme, content, biomarker, biomarker_context } = (body[`${language}_us`] ?? body).feedback[0]
  const [{ question, answer_options }] = content
  expect(answer_options).toContainEqual({ label })

  // Does as the app does, which sends the label in lower case, so "Sí" becomes "sí".
  const answers = { [question]: label.toLowerCase() }
  // The context has to go back with the answer, because the server takes the glucose from it to
  // choose the response.
  const reflection = { title: ' ', theme, biomarker, biomarker_context, answers }
  const [response] = (await call('POST', '/api/v1/reflection', reflection)).body.feedback
  expect(response.key).toBe(`static_response_${key}`)
  // The patterns use dots across several lines of text, which would not match the line breaks.
  expect(response.content.replaceAll('\n', ' ')).toMatch(text)
  expect(response.content).not.toContain('<')
})

test.each([
  [
    '/api/v1/blood-pressure',
    { blood_pressure_top: '185', blood_pressure_bottom: '125' },
    { blood_pressure_top: '186' },
  ],
  [
    '/api/v1/daily_log',
    { symptoms: {}, wouldLikeTroubleshooting: true },
    { wouldLikeTroubleshooting: false },
  ],
])('what %s gets again is the same reading, and is answered again', async (path, values, difference) => {
  const { call, get } = await logIn('nonclinical')
  // The date is fixed once, so that repeated sends are equal down to the second.
  const reading = { ...values, date: now() }
  const send = async (own = {}) => (await call('POST', path, { ...reading, ...own })).body
  const count = async () => entriesOf(await get('/api/v1/history')).length
  const answer = await send()
  expect(Object.keys(answer)).toHaveLength(1)
  expect(await send()).toEqual(answer)
  expect(await count()).toBe(1)
  // One other value, or the same values at another time, makes a new reading. With the first that
  // gives three, while the exact repeat added none.
  await send(difference)
  await send({ date: '2024-05-01T08:30:00-07:00' })
  expect(await count()).toBe(3)
})

// Each row lists only the earlier readings. The test adds the one of 1 May, which would be the
// third day in a row.
test.each([
  ['on each of the last three days', ['04-29T23:50:00-07:00', '04-30T00:10:00-07:00'], true],
  // By the clock of a server in the east it would be the 30th.
  ['with a meter in between', ['04-29T12:00:00-07:00', 'synced 04-30T23:50:00-07:00'], true],
  ['twice on one day', ['04-30T08:00:00-07:00', '04-30T20:00:00-07:00'], false],
  ['with a day left out', ['04-28T08:00:00-07:00', '04-30T08:00:00-07:00'], false],
  ['for the first time', [], false],
] as const)('who has measured %s is told so only if it is true', async (_name, earlier, isTold) => {
  setDate('2026-05-01T08:30:00-07:00')
  // Here 23:50 on 29 April at -07:00 is already 08:50 on 30 April. If days were counted by the
  // server's clock, the first row would have nothing on the 29th and its streak would be lost.
  setTimeZone('Europe/Madrid')
  const { call } = await logIn('nonclinical')
  const measure = async (date: string) => {
    const reading = { glucose: '100', measurement_time: 'FASTING', date: `2026-${date}` }
    return (await call('POST', '/api/v2/glucose', reading)).body.en_us.achievement
  }
  // A synced reading carries a bare instant in milliseconds, without the offset that typed
  // readings have, so its local day cannot be read from the date itself.
  const sync = (date: string) =>
    call('POST', '/api/v3/biomarkers', {
      readings: [
        {
          reading_type: 'glucose',
          value: 100,
          glucose_measurement_time: 'FASTING',
          occurred_on: Date.parse(`2026-${date}`),
        },
      ],
    })
  // Awaited in turn, so the readings arrive from the oldest to the newest. The slice cuts off the
  // seven characters of "synced ".
  for (const time of earlier) await (time.startsWith('synced') ? sync(time.slice(7)) : measure(time))
  expect(!!(await measure('05-01T08:30:00-07:00'))).toBe(isTold)
})

test('each cause that was ticked for low ketones is explained under its own title', async () => {
  const { call, get } = await logIn()
  const { es_us } = await get<Record<string, any>>('/api/v2/ketones')
  const [{ title, key: theme, content }] = es_us.feedback
  // Two options at once, so that the test also notices if only one cause is explained or their
  // order changes.
  const ticked = content[0].answer_options.slice(1, 3)
  // Causes are sent by their key, not by the label that the patient sees.
  const answers = { [title]: ticked.map((option: any) => option.mapper_key) }
  const reading = { ketones: '0.4', date: now(), title, theme, answers }
  const { body } = await call('POST', '/api/v2/ketones', reading)
  const titles = (feedback: any[]) => feedback.map(each => each.title)
  expect(titles(body.es_us.feedback)).toEqual(titles(ticked))
})

test('the pages of the history join without a gap or a double, also when a reading comes in between', async () => {
  const { call, get } = await logIn('spanish')
  // Fetched before anything is added, as the list that the joined pages have to equal.
  const all = await get<HistoryAnswer>('/api/v1/history?limit=99')
  const pages: HistoryAnswer['data'] = []
  let link: string | null = 'http://10.0.2.2:3005/api/v1/history?limit=14'
  while (link) {
    expect(link).toMatch(/^http:\/\/10\.0\.2\.2:3005\/api\/v1\/history\?/)
    const page: HistoryAnswer = await get(link)
    expect(page.data.length).toBeLessThanOrEqual(14)
    pages.push(...page.data)
    link = page.next
    // The new weight falls on today, which was on the first page. Pages that count entries from
    // the newest would shift by it. The value changes with the days read so far, 194 after 14 and
    // 198 after 28, so it is not taken for a repeat of the one before.
    await call('POST', '/api/v1/weight', { weight: `19${pages.length % 10}`, date: now() })
  }
  expect(pages).toEqual(all.data)
  // With at most 14 days on a page, this proves that there were at least three pages.
  expect(pages.length).toBeGreaterThan(28)
})

// 8 March 2026 is a Sunday and 14 March a Saturday, so the week so far holds one day or all seven.
// On the Saturday, the days 5 and 6 back have no sample readings. The others have four fasting
// glucose readings, two of ketones (days 1 and 4), five weights and one blood pressure.
test.each([
  ['first', '2026-03-08T00:10', [0, 0, 1, 0]],
  ['last', '2026-03-14T23:50', [4, 2, 5, 1]],
])(
  'in the %s minutes of a week the sample patient has measured only the weight today',
  async (_name, time, counts) => {
    // Must come before the login, as the sample readings are dated back from this time.
    setDate(time)
    const person = await logIn()
    expect(await biomarkerCounts(person, spanOfDay())).toEqual([0, 0, 1, 0])
    expect(await biomarkerCounts(person)).toEqual(counts)
    // The sample weight for day 0 is 200 + 0 / 5, stored as "200.0".
    expect(await person.get('/api/v1/weight')).toEqual({ latest_weight: 200 })

    const days = (await person.get<HistoryAnswer>('/api/v1/history?limit=99')).data
    // Exactly one day has more than five readings: yesterday, with six.
    expect(days.map(day => Object.values(day)[0]!.length).filter(count => count > 5)).toEqual([6])
    expect(Object.keys(days[0]!)).toEqual([time.slice(0, 10)])
    const habits = await person.actions('/api/v2/actions', spanOfDay())
    expect(habits.map(({ completions }) => completions!.length)).toEqual([1, 0, 0, 0, 0])
  },
)
