import { messages } from '@zelto/translations/messages'
import type { BiomarkerSubmitResponse } from '@zelto/wire/readings'
import type { Say } from '../language'
import type { Person } from '../people'
import { guidance, HIGH_KETONES, lowGlucoseGuidance, textOf } from './guidance'
import { lowKetones } from './lowKetones'
import { reflectionOn } from './reflections'
import { dayOf, type Reading, type ReadingBody, readingsOf } from './storedReadings'

type Feedback = (say: Say, reading: ReadingBody) => BiomarkerSubmitResponse

const glucoseUnder80: Feedback = say => ({
  feedback: [
    {
      type: 'static_response',
      key: 'static_response_glucose_under_80_for_dm',
      content: lowGlucoseGuidance(say),
    },
  ],
})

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

const isGoodFastingValue = ({ body }: Reading) =>
  body.measurement_time === 'FASTING' && Number(body.glucose) >= 80 && Number(body.glucose) <= 130

/** What the answer to a reading depends on. A number that it doesn't have is NaN, which is in no range. */
const factsOf = (person: Person, reading: Reading) => ({
  glucose: Number(reading.body.glucose),
  ketones: Number(reading.body.ketones),
  systolic: Number(reading.body.blood_pressure_top),
  diastolic: Number(reading.body.blood_pressure_bottom),
  wantsInformation: reading.body.wouldLikeTroubleshooting === true,
  plan: person.profile?.currentPlanDefinition?.name.value,
  isFirstGoodFastingValue:
    reading === readingsOf(person).find(each => isGoodFastingValue(each) && dayOf(each) === dayOf(reading)),
})

/** The first row that fits is taken. */
const FEEDBACK: [fits: (facts: ReturnType<typeof factsOf>) => boolean, feedback: Feedback][] = [
  [({ glucose }) => glucose < 70, reflectionOn('reflection_hypoglycemia')],
  [({ glucose, plan }) => glucose < 80 && plan === 'diabetes-management', glucoseUnder80],
  [({ glucose }) => glucose > 300, highGlucose],
  [({ isFirstGoodFastingValue }) => isFirstGoodFastingValue, glucoseStreak],
  [({ ketones }) => ketones < 0.5, lowKetones],
  [({ ketones }) => ketones > HIGH_KETONES, highKetones],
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

/** What the programme says to a reading, which is already among those of the person. */
export const feedbackFor = (person: Person, reading: Reading, say: Say) => {
  const facts = factsOf(person, reading)
  const [, feedback] = FEEDBACK.find(([fits]) => fits(facts)) ?? []
  return feedback?.(say, reading.body) ?? {}
}
