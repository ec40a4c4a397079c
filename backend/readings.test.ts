import { FULL_DATE_TIME_STAMP } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import { spanOfDay, spanOfWeek } from '@zelto/utils/days'
import type { HistoryAnswer } from '@zelto/wire/history'
import type { PatientActionAnswer, PatientActionsAnswer } from '@zelto/wire/patientActions'
import { start } from './testing'

const logIn = async (account = 'reversal') => {
  const server = start()
  const { token } = await server.logIn(`${account}@example.com`)
  const call = (method: 'GET' | 'POST' | 'PUT' | 'PATCH', url: string, body?: object) =>
    server.call(method, url, body, token)
  const get = async <Answer>(url: string): Promise<Answer> => (await call('GET', url)).body
  const actions = async (path: string, { start, end }: { start: Date; end: Date }) => {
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

afterEach(() => void jest.useRealTimers())

const now = () => formatDate(new Date(), FULL_DATE_TIME_STAMP)

const entriesOf = ({ data }: HistoryAnswer) => data.flatMap(day => Object.values(day).flat())

const biomarkerCounts = async ({ actions }: Awaited<ReturnType<typeof logIn>>) =>
  (await actions('/api/v2/actions/biomarkers', spanOfWeek())).map(({ completions }) => completions!.length)

test('a reading that was sent is in the history, the completions of the week and the latest weight', async () => {
  const person = await logIn()
  const countsBefore = await biomarkerCounts(person)
  const readings = {
    '/api/v2/glucose': { glucose: '95.7', measurement_time: 'AFTER_MEAL' },
    '/api/v2/ketones': { ketones: '0.8' },
    '/api/v1/weight': { weight: '199.5' },
    '/api/v1/blood-pressure': { blood_pressure_top: '120', blood_pressure_bottom: '80' },
    '/api/v1/daily_log': { symptoms: { muscle_cramps: '1', energy: '2' }, other_symptoms: 'Cold feet' },
  }
  for (const [path, body] of Object.entries(readings))
    expect((await person.call('POST', path, { ...body, date: now() })).status).toBe(200)

  const latest = entriesOf(await person.get('/api/v1/history?limit=1')).slice(0, 5)
  expect(latest.map(({ activity_name, value }) => `${activity_name} ${value}`)).toEqual([
    'Daily Log Muscle Cramps / Twitching, Energy 2/4, Cold feet',
    'Blood Pressure 120/80',
    'Weight 199.5',
    'Ketones 0.8',
    'Glucose 95.7',
  ])
  expect(latest[4]).toMatchObject({
    measurement_time_key: 'blood_glucose_after_meal',
    occurred_on: expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d GMT-0[78]00$/),
  })
  expect(await biomarkerCounts(person)).toEqual(countsBefore.map(count => count + 1))
  expect(await person.get('/api/v1/weight')).toEqual({ latest_weight: 199.5 })
})

test.each([
  ['/api/v2/glucose', { glucose: ' ', measurement_time: 'FASTING' }],
  ['/api/v2/glucose', { glucose: '95' }],
  ['/api/v2/ketones', { ketones: 'Infinity' }],
  ['/api/v1/blood-pressure', { blood_pressure_top: '120' }],
  ['/api/v1/daily_log', {}],
  ['/api/v1/weight', { weight: '199.5', date: '2024-05-01' }],
])('%s refuses %j', async (path, body) => {
  const { call, get } = await logIn('nonclinical')
  expect((await call('POST', path, { date: now(), ...body })).status).toBe(400)
  expect(await get('/api/v1/history')).toEqual({ data: [], next: null })
})

test('a reading is answered in both languages or in that of the person', async () => {
  const { call } = await logIn('spanish')
  const feedbackTo = async (path: string, body: object) =>
    (await call('POST', path, { ...body, date: now() })).body
  const glucose = await feedbackTo('/api/v2/glucose', { glucose: '88', measurement_time: 'FASTING' })
  expect(glucose).toMatchObject({
    en_us: { achievement: { title: 'Three days in a row' } },
    es_us: { achievement: { title: 'Tres días seguidos' } },
  })
  const log = await feedbackTo('/api/v1/daily_log', { symptoms: {}, wouldLikeCoachFollowup: true })
  expect(log.messages).toEqual({ 'su coach': 'Su coach le escribirá sobre sus síntomas.' })
  expect(await feedbackTo('/api/v1/weight', { weight: '199' })).toEqual({})
})

test('the pages of the history join without a gap or a double, also when a reading comes in between', async () => {
  const { call, get } = await logIn()
  const all = await get<HistoryAnswer>('/api/v1/history?limit=99')
  const pages: HistoryAnswer['data'] = []
  let link: string | null = 'http://10.0.2.2:3005/api/v1/history?limit=14'
  while (link) {
    expect(link).toMatch(/^http:\/\/10\.0\.2\.2:3005\/api\/v1\/history\?/)
    const page: HistoryAnswer = await get(link)
    expect(page.data.length).toBeLessThanOrEqual(14)
    pages.push(...page.data)
    link = page.next
    await call('POST', '/api/v1/weight', { weight: '199', date: now() })
  }
  expect(pages).toEqual(all.data)
  expect(pages.length).toBeGreaterThan(28)
})

test.each(['2026-03-08T00:10', '2026-03-14T23:50'])(
  'the sample data has the same states at any time of the week, such as %s',
  async time => {
    // Only the date stands still: the server needs its timers.
    jest.useFakeTimers({
      now: new Date(time),
      doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'setInterval', 'setTimeout'],
    })
    const person = await logIn()
    const isMet = ({ completions, frequency }: PatientActionAnswer) => completions!.length >= frequency!
    const today = await person.actions('/api/v2/actions/biomarkers', spanOfDay())
    expect(today.filter(isMet).map(({ type }) => type)).toEqual(['weight'])
    expect((await biomarkerCounts(person)).at(-1)).toBeLessThan(2)

    const days = (await person.get<HistoryAnswer>('/api/v1/history?limit=99')).data
    expect(days.map(day => Object.values(day)[0]!.length).filter(count => count > 5)).toEqual([6])
    expect(Object.keys(days[0]!)).toEqual([time.slice(0, 10)])
    const habits = await person.actions('/api/v2/actions', spanOfDay())
    expect(habits.map(({ completions }) => completions!.length)).toEqual([1, 0, 0, 0])
  },
)

test('a habit is checked off once a day, and is gone when it was ended', async () => {
  const { call, actions } = await logIn()
  const today = () => actions('/api/v2/actions', spanOfDay())
  const [, water] = await today()
  const id = water!.patient_action_id
  for (const entity_value of ['true', 'false']) {
    const completion = { entity_type: 'checkmark', entity_value, completed_on_utc: new Date().toUTCString() }
    const { body } = await call('PATCH', `/api/v1/patients/actions/${id}/completions`, completion)
    expect(body).toEqual({ ...completion, patient_action_completion_id: expect.any(String) })
    expect((await today())[1]!.completions).toEqual([body])
  }
  await call('PUT', '/api/v1/actions', { ...water, end_date_utc: new Date().toUTCString() })
  expect((await today()).map(({ patient_action_id }) => patient_action_id)).not.toContain(id)
})
