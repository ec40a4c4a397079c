// The questions of the daily log. The `value` of each answer is what the back end gets.

import { messages } from '@zelto/translations/messages'

const FREQUENCIES = [
  { value: '1', labelMessage: messages.no },
  { value: '2', labelMessage: messages.sometimes },
  { value: '3', labelMessage: messages.often },
  { value: '4', labelMessage: messages.always },
]

/** Questions such as the mood, each with four answers. */
export const SCALES = [
  {
    name: 'mood',
    message: messages.mood,
    options: [
      { value: '4', labelMessage: messages.great },
      { value: '3', labelMessage: messages.good },
      { value: '2', labelMessage: messages.okay },
      { value: '1', labelMessage: messages.bad },
    ],
  },
  { name: 'cravings', message: messages.cravings, options: FREQUENCIES },
  { name: 'hunger', message: messages.hunger, options: FREQUENCIES },
  {
    name: 'energy',
    message: messages.energy,
    options: [
      { value: '4', labelMessage: messages.high },
      { value: '3', labelMessage: messages.medium },
      { value: '2', labelMessage: messages.low },
      { value: '1', labelMessage: messages.veryLow },
    ],
  },
] as const

export type ScaleName = (typeof SCALES)[number]['name']

/** `hasTroubleshooting`: the programme has troubleshooting questions that help a patient to understand this symptom. */
export const SYMPTOMS = [
  { value: 'headache', labelMessage: messages.headache, hasTroubleshooting: true },
  { value: 'muscle_cramps', labelMessage: messages.symptomCrampsTwitching, hasTroubleshooting: true },
  { value: 'dizziness', labelMessage: messages.dizziness },
  { value: 'fatigue', labelMessage: messages.fatigue, hasTroubleshooting: true },
  { value: 'constipation', labelMessage: messages.constipation, hasTroubleshooting: true },
  { value: 'diarrhea', labelMessage: messages.diarrhea, hasTroubleshooting: true },
  { value: 'nausea', labelMessage: messages.nausea },
  { value: 'vomiting', labelMessage: messages.vomiting },
  { value: 'fainting', labelMessage: messages.symptomFainting },
  { value: 'heart_palpitations', labelMessage: messages.heartPalpitations },
]

export const YES_OR_NO = [
  { value: true, labelMessage: messages.yes },
  { value: false, labelMessage: messages.no },
]

/** What the form offers a patient with symptoms, as a question. `eventProperty` is the answer's name in the analytics event. */
export const FOLLOW_UPS = {
  troubleshooting: {
    question: messages.symptomsTroubleshootingQuestion,
    eventProperty: 'would_like_troubleshooting',
  },
  coach: { question: messages.symptomsCoachQuestion, eventProperty: 'would_like_coach_followup' },
}

export type FollowUp = keyof typeof FOLLOW_UPS

/**
 * Which of the two offers fits the selected symptoms. Troubleshooting is about one symptom at a time. For several symptoms,
 * and for one without troubleshooting, the form offers to talk to the coach. Undefined without symptoms.
 */
export const followUpFor = (symptoms: string[]): FollowUp | undefined => {
  if (symptoms.length === 0) return undefined
  if (symptoms.length > 1) return 'coach'
  const symptom = SYMPTOMS.find(({ value }) => value === symptoms[0])
  return symptom?.hasTroubleshooting ? 'troubleshooting' : 'coach'
}
