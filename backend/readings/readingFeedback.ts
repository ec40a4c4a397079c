import { messages } from '@zelto/translations/messages'
import type { BiomarkerSubmitResponse } from '@zelto/wire/readings'
import type { Say } from '../language'
import type { Person } from '../people'
import { guidance, HIGH_KETONES, lowGlucoseGuidance, lowGlucoseTreatment, textOf } from './guidance'
import { isOnDiabetesManagement, findLowGlucoseLevel } from './lowGlucose'
import { lowKetones } from './lowKetones'
import { reflectionOn } from './reflections'
import { dayOf, latestFirst, type Reading, type ReadingBody, readingsOf, timeOf } from './storedReadings'

/** Creates the response to a reading. */
type Feedback = (say: Say, reading: ReadingBody) => BiomarkerSubmitResponse

const respond = (key: string, content: string): BiomarkerSubmitResponse => ({
  feedback: [{ type: 'static_response', key, content }],
})

const treatLowGlucose: Feedback = (say, { glucose }) =>
  respond(
    Number(glucose) < 50 ? 'static_response_glucose_under_50' : 'static_response_glucose_from_50_to_under_70',
    lowGlucoseTreatment(say),
  )

const glucoseUnder80: Feedback = say =>
  respond('static_response_glucose_under_80_for_dm', lowGlucoseGuidance(say))

const highGlucose: Feedback = (say, { glucose }) => ({
  messages: {
    [textOf(say, messages.mostRecentGlucose)]: textOf(say, messages.retakeBiomarkers),
    [textOf(say, messages.whenThisHappens)]: guidance(
      say,
      [],
      Number(glucose) > 400
        ? [messages.medicationSuggestion, messages.bgOver400Suggestion1]
        : [messages.waterAndMedicationSuggestion, messages.bg300To400Suggestion1],
    ),
  },
})

const glucoseStreak: Feedback = say => ({
  achievement: {
    icon: 'achievement-glucose-3-days-streak',
    title: say('Three days in a row', 'Tres días seguidos'),
    description: say(
      'You have measured your glucose on each of the last three days.',
      'Midió su glucosa en cada uno de los últimos tres días.',
    ),
  },
})

const optimalKetones: Feedback = say => ({
  feedback: [
    {
      type: 'achievement',
      key: 'ketones_in_optimal_ketosis_range',
      content: say('Your ketones are in the optimal range.', 'Sus cetonas están en el rango óptimo.'),
    },
  ],
})

const highKetones: Feedback = say => ({
  messages: {
    [textOf(say, messages.ketones)]: textOf(say, messages.highKetonesDescription),
    [textOf(say, messages.whenThisHappens)]: guidance(
      say,
      [],
      [messages.highKetonesSuggestion1, messages.highKetonesSuggestion2],
    ),
  },
})

const troubleshooting: Feedback = () => ({
  primaryCta: { topicKey: 'symptoms', forwardedUri: '/structured_chat' },
})

const HIGH_GLUCOSE = 300

const isGoodFastingValue = ({ body }: Reading) =>
  body.measurement_time === 'FASTING' && Number(body.glucose) >= 80 && Number(body.glucose) <= 130

const DAY_MS = 24 * 60 * 60_000

/**
 * Whether to congratulate the patient on three days in a row: the reading is the first good fasting value of its day, and there are
 * glucose readings from today and from the two days before.
 */
const completesStreak = (person: Person, reading: Reading) => {
  // Typed readings contain the patient's local time. Synced ones have no time zone, so they get that of the current reading.
  const utcOffset = Date.parse(`${reading.body.date.slice(0, 19)}Z`) - timeOf(reading)
  const toLocalDay = (time: number) => new Date(time + utcOffset).toISOString().slice(0, 10)
  const glucoseReadings = readingsOf(person)
    .filter(({ type }) => type === 'glucose')
    .map(each => ({ each, day: each.isSynced ? toLocalDay(timeOf(each)) : dayOf(each) }))

  const firstGoodValue = glucoseReadings.find(
    ({ each, day }) => day === dayOf(reading) && isGoodFastingValue(each),
  )
  if (firstGoodValue?.each !== reading) return false
  const lastThreeDays = [0, 1, 2].map(days => toLocalDay(Date.now() - days * DAY_MS))
  return lastThreeDays.every(lastDay => glucoseReadings.some(({ day }) => day === lastDay))
}

/** Whether the glucose was high when it was last measured, within a day of this reading. */
const hasHighGlucose = (person: Person, reading: Reading) => {
  const latest = latestFirst(readingsOf(person)).find(({ type }) => type === 'glucose')
  return (
    !!latest &&
    Number(latest.body.glucose) > HIGH_GLUCOSE &&
    Math.abs(timeOf(reading) - timeOf(latest)) < DAY_MS
  )
}

/** What the response to a reading depends on. Numbers that the reading doesn't contain are NaN, so that no comparison is true. */
const factsOf = (person: Person, reading: Reading) => ({
  glucose: Number(reading.body.glucose),
  ketones: Number(reading.body.ketones),
  systolic: Number(reading.body.blood_pressure_top),
  diastolic: Number(reading.body.blood_pressure_bottom),
  wantsInformation: reading.body.wouldLikeTroubleshooting === true,
  lowGlucose: findLowGlucoseLevel(person, Number(reading.body.glucose)),
  onDiabetesManagement: isOnDiabetesManagement(person),
  completesStreak: completesStreak(person, reading),
  hasHighGlucose: hasHighGlucose(person, reading),
})

/** The responses to readings. The first row that matches applies. */
const FEEDBACK: [matches: (facts: ReturnType<typeof factsOf>) => boolean, feedback: Feedback][] = [
  [({ lowGlucose }) => lowGlucose === 'treatNow', treatLowGlucose],
  [({ glucose, onDiabetesManagement }) => glucose < 80 && onDiabetesManagement, glucoseUnder80],
  [({ lowGlucose }) => !!lowGlucose, reflectionOn('reflection_hypoglycemia')],
  [({ glucose }) => glucose > HIGH_GLUCOSE, highGlucose],
  [({ completesStreak: isStreak }) => isStreak, glucoseStreak],
  [({ ketones }) => ketones < 0.5, lowKetones],
  [({ ketones }) => ketones > HIGH_KETONES, highKetones],
  // Normally these ketones are optimal. Together with high glucose, they may be the beginning of an emergency.
  [({ ketones, hasHighGlucose }) => ketones >= 1.5 && hasHighGlucose, highKetones],
  [({ ketones }) => ketones >= 1.5, optimalKetones],
  [
    ({ systolic, diastolic }) => systolic >= 180 || diastolic >= 120,
    reflectionOn('reflection_high_blood_pressure'),
  ],
  [
    ({ systolic, diastolic }) => systolic < 90 || diastolic < 60,
    reflectionOn('reflection_low_blood_pressure'),
  ],
  [({ wantsInformation }) => wantsInformation, troubleshooting],
]

/** Returns the response to a reading, which has to be stored already. Empty if there is nothing to say. */
export const feedbackFor = (person: Person, reading: Reading, say: Say) => {
  const facts = factsOf(person, reading)
  const [, feedback] = FEEDBACK.find(([matches]) => matches(facts)) ?? []
  return feedback?.(say, reading.body) ?? {}
}
