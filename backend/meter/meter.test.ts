import type { HistoryAnswer } from '@zelto/wire/history'
import type { MeterReadingPayload, MeterReadingsAnswer } from '@zelto/wire/meter'
import { setDate, startWebsite } from '../testing'

const logIn = async (account: string) => {
  const server = startWebsite()
  const { token } = await server.logIn(`${account}@example.com`)
  const sync = (...readings: object[]) =>
    server.call<MeterReadingsAnswer>(
      'POST',
      '/api/v3/biomarkers',
      { input_source: 'Zelto Meter', readings },
      token,
    )
  const correct = (reading_id: number, measurement_time: string) =>
    server.call('PUT', '/api/v2/glucose', { reading_id, measurement_time }, token)
  const latest = async () => {
    const { body } = await server.call<HistoryAnswer>('GET', '/api/v1/history?limit=1', undefined, token)
    return Object.values(body.data[0] ?? {}).flat()
  }
  return { sync, correct, latest }
}

const reading = (type: string, value: unknown): MeterReadingPayload =>
  ({
    reading_type: type,
    occurred_on: Date.now() - 5000,
    value,
    glucose_measurement_time: 'BEFORE_MEAL',
  }) as MeterReadingPayload

afterEach(() => void jest.useRealTimers())

test.each([
  ['nonclinical', 'Synced'],
  ['spanish', 'Sincronizado'],
])(
  'synced readings are in the history of the %s patient, each as often as it came',
  async (account, verb) => {
    // Early in the morning: the sample weight of today is usually measured at six.
    setDate('2026-05-01T02:00:00-07:00')
    const { sync, correct, latest } = await logIn(account)
    const again = { ...reading('glucose', 102), occurred_on: Date.now() }
    const { body } = await sync(reading('glucose', 102), reading('ketone', 1.2), again)
    const [first, second] = body.glucose_records!
    expect(first).toMatchObject({ value: 102, key: 'blood_glucose_before_meal' })
    expect(second!.id).not.toBe(first!.id)

    expect((await correct(second!.id, 'AFTER_MEAL')).status).toBe(204)
    const entries = (await latest()).slice(0, 3)
    expect(entries.map(({ value, measurement_time_key }) => [value, measurement_time_key])).toEqual([
      ['102', 'blood_glucose_after_meal'],
      ['1.2', undefined],
      ['102', 'blood_glucose_before_meal'],
    ])
    expect(entries.map(({ verb_for_activity }) => verb_for_activity)).toEqual([verb, verb, verb])
  },
)

test('one wrong reading refuses the whole request, and only known glucose can be corrected', async () => {
  const { sync, correct, latest } = await logIn('nonclinical')
  const wrong = [
    reading('weight', 200),
    reading('glucose', '95'),
    { ...reading('glucose', 95), occurred_on: '2026-05-01' },
    { ...reading('glucose', 95), glucose_measurement_time: 'OTHER' },
  ]
  for (const each of wrong) {
    const { status, body } = await sync(reading('glucose', 95), each)
    expect([status, body]).toEqual([400, { message: expect.stringMatching(/\.$/) }])
  }
  expect(await latest()).toEqual([])

  const { body } = await sync(reading('ketone', 1))
  for (const id of [0, body.ketone_records![0]!.id]) expect((await correct(id, 'FASTING')).status).toBe(404)
})

test.each([
  [
    'diabetes',
    [69, 70, 89, 90],
    ['dmoc_low_glucose', 'dmoc_low_glucose_concern', 'dmoc_low_glucose_concern'],
  ],
  ['nonclinical', [49, 50, 69, 70], ['dmoc_low_glucose', 'non_dmoc_low_glucose', 'non_dmoc_low_glucose']],
  [
    'diabetes',
    [200, 201, 300, 301, 400, 401],
    [
      'high_glucose_warning',
      'high_glucose_warning',
      'high_glucose_danger',
      'high_glucose_danger',
      'high_glucose_emergency',
    ],
  ],
])('the %s patient gets guidance on the glucose values %j', async (account, values, keys) => {
  const { sync } = await logIn(account)
  const ketones = [reading('ketone', 3), reading('ketone', 3.1)]
  const { body } = await sync(...values.map(value => reading('glucose', value)), ...ketones)
  expect(body.safety_guidance!.map(({ key }) => key)).toEqual([...keys, 'high_ketones'])
  expect(body.safety_guidance!.at(-1)).toMatchObject({ value: 3.1 })
})
