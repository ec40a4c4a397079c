import type { BiomarkerSubmitResponse } from '@zelto/wire/readings'
import type { Say } from './language'
import type { ReadingBody } from './readings'

type Feedback = (say: Say) => BiomarkerSubmitResponse

const veryLowGlucose: Feedback = say => ({
  feedback: [
    {
      type: 'static_response',
      key: 'static_response_glucose_under_50',
      content: say(
        'Your glucose is very low. 1) Eat or drink 15 grams of fast carbs, such as half a glass of juice. 2) Measure again in 15 minutes. 3) If you are confused or feel faint, call 911.',
        'Su glucosa está muy baja. 1) Coma o beba 15 gramos de carbohidratos rápidos, como medio vaso de jugo. 2) Mida de nuevo en 15 minutos. 3) Si tiene confusión o siente que se va a desmayar, llame al 911.',
      ),
    },
  ],
})

const askForSymptoms =
  (key: string, biomarker: string, english: string, spanish: string): Feedback =>
  say => ({
    feedback: [
      {
        type: 'reflection',
        key,
        content: [
          {
            question: say(`Do you have symptoms, such as ${english}?`, `¿Tiene síntomas, como ${spanish}?`),
            answer_options: [{ label: say('Yes', 'Sí') }, { label: 'No' }],
          },
        ],
        biomarker,
      },
    ],
  })

const lowGlucose = askForSymptoms(
  'reflection_hypoglycemia',
  'glucose',
  'shaking or sweating',
  'temblores o sudor',
)

const highBloodPressure = askForSymptoms(
  'reflection_high_blood_pressure',
  'blood_pressure',
  'chest pain or blurred vision',
  'dolor en el pecho o visión borrosa',
)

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

const highKetones: Feedback = say => ({
  feedback: [
    {
      type: 'achievement',
      key: 'ketones_in_optimal_ketosis_range',
      content: say(
        'Your body is burning fat for energy. Keep it up!',
        'Su cuerpo está quemando grasa para obtener energía. ¡Siga así!',
      ),
    },
  ],
})

const lowKetones: Feedback = say => ({
  feedback: [
    {
      type: 'static_response',
      key: 'static_response_low_ketone_too_many_carbs_reflection_symptoms',
      title: say('Carbs', 'Carbohidratos'),
      content: say(
        'More carbs than usual lower your ketones for a day or two.',
        'Más carbohidratos de lo habitual bajan las cetonas por uno o dos días.',
      ),
    },
    {
      type: 'static_response',
      key: 'static_response_low_ketone_illness_reflection_symptoms',
      title: say('Illness', 'Enfermedad'),
      content: say(
        'While you are ill, your ketones can be lower than usual.',
        'Mientras está enfermo, sus cetonas pueden estar más bajas de lo habitual.',
      ),
    },
  ],
})

const troubleshooting: Feedback = () => ({
  primaryCta: { topicKey: 'symptoms', forwardedUri: '/structured_chat' },
})

const coachFollowUp: Feedback = say => ({
  messages: {
    [say('your coach', 'su coach')]: say(
      'Your coach will write to you about your symptoms.',
      'Su coach le escribirá sobre sus síntomas.',
    ),
  },
})

/**
 * Which readings are answered with something to show, and what the app opens with it. A field of the request decides: from
 * the first number up to, but not including, the second one. A true counts as 1. The first row that fits is taken.
 */
const FEEDBACK: [field: string, from: number, below: number, feedback: Feedback][] = [
  ['glucose', 10, 50, veryLowGlucose], // /reflection_response_modal
  ['glucose', 50, 70, lowGlucose], // /reflection_modal
  ['glucose', 88, 89, glucoseStreak], // /universal_achievement, with a title
  ['ketones', 0, 0.5, lowKetones], // /reflection_response_modal, with two texts
  ['ketones', 3, 10, highKetones], // /universal_achievement, without a title
  ['blood_pressure_top', 180, 351, highBloodPressure], // /reflection_modal
  ['wouldLikeTroubleshooting', 1, 2, troubleshooting], // /structured_chat
  ['wouldLikeCoachFollowup', 1, 2, coachFollowUp], // /biometrics_messages
]

export const feedbackFor = (body: ReadingBody, say: Say) => {
  const [, , , feedback] =
    FEEDBACK.find(([field, from, below]) => Number(body[field]) >= from && Number(body[field]) < below) ?? []
  return feedback?.(say) ?? {}
}
