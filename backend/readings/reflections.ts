import { en, es, messages } from '@zelto/translations/messages'
import type { BiomarkerSubmitResponse, ReflectionAnswer, ReflectionRequest } from '@zelto/wire/readings'
import type { Say } from '../language'
import { Refusal } from '../server/refusal'
import { guidance, lowGlucoseGuidance, textOf, VERY_LOW_GLUCOSE } from './guidance'
import type { ReadingBody } from './storedReadings'

/** A question, and what the programme says to each answer. The keys tell the app how to show it. */
interface Reflection {
  biomarker: 'glucose' | 'bloodPressure'
  question: string
  yes: [key: string, content: string]
  no: [key: string, content: string]
}

const bloodPressure = (say: Say, level: 'high' | 'low'): Reflection => ({
  biomarker: 'bloodPressure',
  question: say('Do you have any symptoms?', '¿Tiene algún síntoma?'),
  yes: [
    `static_response_${level}_blood_pressure_reflection_symptoms`,
    say(
      'Please contact your care team about this reading and your symptoms.',
      'Comuníquese con su equipo de atención para hablar de esta lectura y de sus síntomas.',
    ),
  ],
  no: [
    `static_response_${level}_blood_pressure_reflection_no_symptoms`,
    say(
      'Please contact your care team about this reading.',
      'Comuníquese con su equipo de atención para hablar de esta lectura.',
    ),
  ],
})

type Theme = 'reflection_hypoglycemia' | 'reflection_high_blood_pressure' | 'reflection_low_blood_pressure'

const makeReflections = (say: Say): Record<Theme, Reflection> => ({
  reflection_hypoglycemia: {
    biomarker: 'glucose',
    question: textOf(say, messages.lowGlucosePrompt),
    yes: ['static_response_hypoglycemia_reflection_non_dmoc_symptoms', lowGlucoseGuidance(say)],
    no: [
      'static_response_hypoglycemia_reflection_non_dmoc',
      guidance(
        say,
        [messages.nonDMOCUnder70NoSymptomsPrompt, messages.whenThisHappens],
        [messages.nonDMOCUnder70NoSymptomsSuggestion1, messages.nonDMOCUnder70NoSymptomsSuggestion2],
      ),
    ],
  },
  reflection_high_blood_pressure: bloodPressure(say, 'high'),
  reflection_low_blood_pressure: bloodPressure(say, 'low'),
})

const OPTIONS = ['yes', 'no'] as const

/** Asks the patient about a reading. */
export const reflectionOn =
  (theme: Theme) =>
  (say: Say, reading: ReadingBody): BiomarkerSubmitResponse => {
    const { biomarker, question } = makeReflections(say)[theme]
    const answer_options = OPTIONS.map(option => ({ label: textOf(say, messages[option]) }))
    return {
      feedback: [
        {
          type: 'reflection',
          key: theme,
          content: [{ question, answer_options }],
          biomarker,
          biomarker_context: reading,
        },
      ],
    }
  }

export const respondTo = (
  { theme, answers, biomarker_context }: Partial<ReflectionRequest>,
  say: Say,
): ReflectionAnswer => {
  const [label] = Object.values(answers ?? {})
  const option = OPTIONS.find(option => [en, es].some(texts => texts[option].toLowerCase() === label))
  const reflection = new Map(Object.entries(makeReflections(say))).get(theme ?? '')
  if (!reflection || !option) throw new Refusal(400, 'This answers none of the questions.')
  const { glucose } = (biomarker_context ?? {}) as Partial<ReadingBody>
  const [key, content] = reflection[Number(glucose) < VERY_LOW_GLUCOSE ? 'yes' : option]
  return { feedback: [{ key, title: textOf(say, messages[reflection.biomarker]), content }] }
}
