import { TRACKING } from '../carePlan/tracking'
import type { Say } from '../language'
import type { Person } from '../people'
import type { Reading, ReadingType } from '../readings/storedReadings'

/** The readings that count for each type of action. For some types only the glucose of a certain time does. */
const COUNTED = {
  'fasting blood glucose': ['glucose', 'FASTING'],
  'pre-meal glucose': ['glucose', 'BEFORE_MEAL'],
  'post-meal glucose': ['glucose', 'AFTER_MEAL'],
  glucose: ['glucose'],
  ketone: ['ketone'],
  weight: ['weight'],
  'blood pressure': ['blood_pressure'],
  symptom: ['symptoms'],
} satisfies Record<string, [type: ReadingType, measurementTime?: string]>

type ActionType = keyof typeof COUNTED

const makeTitles = (say: Say): Record<Exclude<ReadingType, 'personal_note'>, string> => ({
  glucose: say('Measure your glucose', 'Mida su glucosa'),
  ketone: say('Measure your ketones', 'Mida sus cetonas'),
  weight: say('Weigh yourself', 'Pésese'),
  blood_pressure: say('Measure your blood pressure', 'Mida su presión arterial'),
  symptoms: say('Log how you feel', 'Registre cómo se siente'),
})

/** What the care team has asked the sample patients to measure. The others are asked for what their plan has. */
const ASKED: Partial<Record<string, [type: ActionType, frequency: number, cadence: 'day' | 'week'][]>> = {
  'reversal@example.com': [
    ['fasting blood glucose', 1, 'day'],
    ['ketone', 1, 'day'],
    ['weight', 3, 'week'],
    ['blood pressure', 2, 'week'],
  ],
  'diabetes@example.com': [
    ['fasting blood glucose', 1, 'day'],
    ['pre-meal glucose', 1, 'day'],
    ['post-meal glucose', 1, 'day'],
    ['glucose', 3, 'day'],
    ['weight', 3, 'week'],
    ['blood pressure', 2, 'week'],
    // The app doesn't show it on this plan.
    ['ketone', 1, 'day'],
  ],
  'nonclinical@example.com': [
    ['glucose', 1, 'day'],
    // The app doesn't show what is asked for 0 times.
    ['weight', 0, 'week'],
  ],
  'spanish@example.com': [...TRACKING.reversal, ['symptom', 1, 'day']],
}

export const makeBiomarkerActions = (say: Say, { sampleEmail, profile }: Person) =>
  (ASKED[sampleEmail] ?? TRACKING[profile?.currentPlanDefinition?.name.value ?? 'reversal']).map(
    ([type, frequency, cadence]) => ({
      name: type.replaceAll(' ', '_'),
      type,
      title: makeTitles(say)[COUNTED[type][0]],
      frequency,
      cadence,
      start: 60,
    }),
  )

export const countsFor = (actionType: string, { type, body }: Reading) => {
  const [counted, measurementTime]: [ReadingType, string?] = COUNTED[actionType as ActionType]
  return type === counted && (!measurementTime || body.measurement_time === measurementTime)
}
