import { TRACKING } from '../carePlan/tracking'
import type { Say } from '../language'
import type { Person } from '../people'
import type { Reading, ReadingType } from '../readings/storedReadings'

/** The readings that complete each type of action. For some types, only glucose readings with this `measurement_time` count. */
const MATCHING_READINGS = {
  'fasting blood glucose': ['glucose', 'FASTING'],
  'pre-meal glucose': ['glucose', 'BEFORE_MEAL'],
  'post-meal glucose': ['glucose', 'AFTER_MEAL'],
  glucose: ['glucose'],
  ketone: ['ketone'],
  weight: ['weight'],
  'blood pressure': ['blood_pressure'],
  symptom: ['symptoms'],
} satisfies Record<string, [type: ReadingType, measurementTime?: string]>

type ActionType = keyof typeof MATCHING_READINGS

const makeTitles = (say: Say): Record<Exclude<ReadingType, 'personal_note'>, string> => ({
  glucose: say('Measure your glucose', 'Mida su glucosa'),
  ketone: say('Measure your ketones', 'Mida sus cetonas'),
  weight: say('Weigh yourself', 'Pésese'),
  blood_pressure: say('Measure your blood pressure', 'Mida su presión arterial'),
  symptoms: say('Log how you feel', 'Registre cómo se siente'),
})

/** What the care team has asked the sample patients to measure. Other patients measure what their plan says. */
const SAMPLE_TARGETS: Partial<
  Record<string, [type: ActionType, frequency: number, cadence: 'day' | 'week'][]>
> = {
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
    // The app hides ketones on this plan.
    ['ketone', 1, 'day'],
  ],
  'nonclinical@example.com': [
    ['glucose', 1, 'day'],
    // The app hides actions with the frequency 0.
    ['weight', 0, 'week'],
  ],
  'spanish@example.com': [...TRACKING.reversal, ['symptom', 1, 'day']],
}

/** The actions that ask a patient to measure something. */
export const makeBiomarkerActions = (say: Say, { sampleEmail, profile }: Person) =>
  (SAMPLE_TARGETS[sampleEmail] ?? TRACKING[profile?.currentPlanDefinition?.name.value ?? 'reversal']).map(
    ([type, frequency, cadence]) => ({
      name: type.replaceAll(' ', '_'),
      type,
      title: makeTitles(say)[MATCHING_READINGS[type][0]],
      frequency,
      cadence,
      startedDaysAgo: 60,
    }),
  )

/** Whether a reading completes an action of this type. */
export const countsFor = (actionType: string, { type, body }: Reading) => {
  const [readingType, measurementTime]: [ReadingType, string?] = MATCHING_READINGS[actionType as ActionType]
  return type === readingType && (!measurementTime || body.measurement_time === measurementTime)
}
