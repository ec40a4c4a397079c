import { messages } from '@zelto/translations/messages'

const FREQUENCIES = [
  { value: '1', labelMessage: messages.no },
  { value: '2', labelMessage: messages.sometimes },
  { value: '3', labelMessage: messages.often },
  { value: '4', labelMessage: messages.always },
]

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

export const SYMPTOMS = [
  { value: 'headache', labelMessage: messages.headache, hasInformation: true },
  { value: 'muscle_cramps', labelMessage: messages.symptomCrampsTwitching, hasInformation: true },
  { value: 'dizziness', labelMessage: messages.dizziness },
  { value: 'fatigue', labelMessage: messages.fatigue, hasInformation: true },
  { value: 'constipation', labelMessage: messages.constipation, hasInformation: true },
  { value: 'diarrhea', labelMessage: messages.diarrhea, hasInformation: true },
  { value: 'nausea', labelMessage: messages.nausea },
  { value: 'vomiting', labelMessage: messages.vomiting },
  { value: 'fainting', labelMessage: messages.symptomFainting },
  { value: 'heart_palpitations', labelMessage: messages.heartPalpitations },
]

export const YES_OR_NO = [
  { value: true, labelMessage: messages.yes },
  { value: false, labelMessage: messages.no },
]

/** What is asked about the symptoms. `eventProperty` has the answer in the analytics event. */
export const FOLLOW_UPS = {
  troubleshooting: {
    question: messages.symptomsTroubleshootingQuestion,
    eventProperty: 'would_like_troubleshooting',
  },
  coach: { question: messages.symptomsCoachQuestion, eventProperty: 'would_like_coach_followup' },
}

/** The information is about single symptoms. Anything else is for the coach. */
export const followUpOf = (symptoms: string[]): keyof typeof FOLLOW_UPS | undefined => {
  const [first, ...others] = symptoms
  if (!first) return undefined
  const hasInformation = SYMPTOMS.some(({ value, hasInformation }) => value === first && hasInformation)
  return hasInformation && !others.length ? 'troubleshooting' : 'coach'
}
