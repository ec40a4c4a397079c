import type { MeterReadingsAnswer } from '@zelto/wire/meter'
import type { ReadingAnswer } from '@zelto/wire/readings'
import { findPersonByEmail } from '../people'
import { addFlag } from '../staff/patientFlags'
import { startWebsite } from '../testing'

const told = (proprietaryName: string, haveMedications = true) => ({
  tasks: { roviviHistory: { haveMedications, medications: [{ proprietaryName }] } },
})

const TREATED = [
  { type: 'static_response', content: expect.stringMatching(/1\) Have 4 glucose tabs .*\n.*\n3\) .*911/) },
  { key: 'dmoc_low_glucose' },
]
const ASKED = [{ type: 'reflection', key: 'reflection_hypoglycemia' }, { key: 'non_dmoc_low_glucose' }]

test.each([
  ['Lantus, 20 units', told('Lantus'), TREATED],
  ['insulin in Spanish', told('insulina humana'), TREATED],
  ['the pen of an insulin', told('NovoLog FlexPen'), TREATED],
  ['a tablet that lowers glucose by itself', told('Glipizide ER 5 mg'), TREATED],
  ['its name in Spanish', told('gliburida'), TREATED],
  ['a flag of the care team', undefined, TREATED, 'DMOC'],
  ['an insulin pump', told('Metformin'), TREATED, 'Insulin Pump'],
  ['metformin', told('Metformin'), ASKED, 'CGM'],
  ['no medicine any more', told('Lantus', false), ASKED],
])('with %s a glucose of 65 gets the same guidance, typed in or synced', async (...row) => {
  const [, enrollment, [answer, guidance], flag] = row
  const { call, context, logIn } = startWebsite()
  const person = findPersonByEmail(context.people, 'nonclinical@example.com')!
  Object.assign(person, { enrollment })
  if (flag) addFlag(person, flag)
  const { token } = await logIn(person.sampleEmail)
  const date = '2026-05-01T08:30:00-07:00'
  const typed = { glucose: '65', measurement_time: 'BEFORE_MEAL', date }
  const { body } = await call<ReadingAnswer>('POST', '/api/v2/glucose', typed, token)
  expect(body).toMatchObject({ en_us: { feedback: [answer] } })
  const reading = {
    reading_type: 'glucose',
    occurred_on: Date.parse(date),
    value: 65,
    glucose_measurement_time: 'BEFORE_MEAL',
  }
  const synced = await call<MeterReadingsAnswer>('POST', '/api/v3/biomarkers', { readings: [reading] }, token)
  expect(synced.body.safety_guidance).toMatchObject([guidance])
})
