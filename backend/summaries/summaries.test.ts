import type { GraphDataResponse } from '@zelto/wire/graphData'
import type { HistoryAnswer } from '@zelto/wire/history'
import type { WeeklySummaryAnswer } from '@zelto/wire/weeklySummary'
import { setDate, startWebsite } from '../testing'

afterEach(() => void jest.useRealTimers())

const logIn = async (account: string) => {
  const server = startWebsite()
  const { token } = await server.logIn(`${account}@example.com`)
  const post = (url: string, body: object) => server.call('POST', url, body, token)
  const get = async <Answer>(url: string) => (await server.call<Answer>('GET', url, undefined, token)).body
  return { post, get, getWeek: () => get<WeeklySummaryAnswer>('/api/v1/weekly_summary') }
}

test('what a person logs, syncs or notes is in the history, the graphs and the weekly summary', async () => {
  // A Thursday. The clocks have changed on Sunday.
  setDate('2026-03-12T15:00')
  const { post, get, getWeek } = await logIn('nonclinical')
  const fasting: [date: string, glucose: string][] = [
    ['2026-03-12T07:00:00-07:00', '95'],
    // Already Monday where the person was, though not here.
    ['2026-03-09T01:00:00+09:00', '150'],
    ['2026-03-08T23:50:00-07:00', '100'],
    ['2026-03-02T00:10:00-08:00', '111'],
    ['2026-03-02T09:00:00-08:00', '110'],
    ['2026-03-01T23:50:00-08:00', '140'],
    ['2025-12-31T23:50:00-08:00', '180'],
  ]
  for (const [date, glucose] of fasting)
    await post('/api/v2/glucose', { date, glucose, measurement_time: 'FASTING' })
  await post('/api/v1/daily_log', {
    date: fasting[0]![0],
    symptoms: { headache: '1', mood: '4', energy: '' },
  })
  const ketones = { reading_type: 'ketone', occurred_on: Date.parse('2026-03-04T08:00:00-08:00'), value: 1.5 }
  await post('/api/v3/biomarkers', { readings: [ketones] })
  await post('/graphql', {
    query: 'mutation { createPersonalNote(note: "Rice at lunch") { personalNote { id } } }',
  })

  const [today] = (await get<HistoryAnswer>('/api/v1/history')).data
  expect(today!['2026-03-12']).toMatchObject([
    { activity_name: 'Personal Notes', activity_type_id: 'personal_note', value: 'Rice at lunch' },
    { activity_type_id: 'symptoms' },
    { activity_type_id: 'glucose', value: '95' },
  ])

  const month = await get<GraphDataResponse>('/api/v1/encompass_all_graph/month?includeInsights')
  expect(month).toMatchObject({
    dt_format: 'YYYY-MM-DD',
    blood_glucose_morning_fasting: [
      { dt: '2026-03-01', val: 140 },
      { dt: '2026-03-02', val: 110.5 },
      { dt: '2026-03-08', val: 100 },
      { dt: '2026-03-09', val: 150 },
      { dt: '2026-03-12', val: 95 },
    ],
    ketones: [{ dt: '2026-03-04', val: 1.5 }],
    mood: [{ dt: '2026-03-12', val: 4 }],
    energy: [],
  })
  expect(month.insights!.blood_glucose_morning_fasting).toEqual({
    averages: { current: 115 },
    percentInGoalRange: { current: 67 },
  })
  const all = await get<GraphDataResponse>('/api/v1/encompass_all_graph/all?includeInsights')
  expect(all).toMatchObject({
    dt_format: 'YYYY-M',
    blood_glucose_morning_fasting: [
      { dt: '2025-12', val: 180 },
      { dt: '2026-3', val: 117.7 },
    ],
    insights: { blood_glucose_morning_fasting: { averages: { current: 115, baseline: 180 } } },
  })

  const week = await getWeek()
  expect(week.blood_glucose_morning_fasting).toMatchObject({
    first_reading: 180,
    last_week_avg: 107,
    two_weeks_ago_avg: 140,
  })
  expect(week.blood_glucose_morning_fasting!.last_week_daily.map(({ value }) => value)).toEqual([
    110.5,
    ...Array(5).fill(null),
    100,
  ])
  expect(week.ketones!.last_week_daily[2]).toEqual({ date: '2026-03-04', value: 1.5 })
  expect(week.weight_lbs).toBeNull()
})

test.each([
  ['reversal', 'normal', [true, true, true], 4],
  ['spanish', 'low_confidence', [false, false, true], 1],
  ['diabetes', 'no_estimate', [true, false, false], 0],
  ['nonclinical', 'no_estimate', [undefined, undefined, undefined], 0],
])('the %s patient has the same kind of week on every day', async (account, status, hasData, insights) => {
  for (let day = 1; day <= 7; day++) {
    setDate(`2026-06-0${day}T00:10`)
    const week = await (await logIn(account)).getWeek()
    const { blood_glucose_morning_fasting, ketones, weight_lbs } = week
    expect(week.a1c_estimation_status).toBe(status)
    expect(
      [blood_glucose_morning_fasting, ketones, weight_lbs].map(each => each && each.last_week_avg !== null),
    ).toEqual(hasData.map(has => has ?? null))
    expect(week.insights).toHaveLength(insights)
  }
})
