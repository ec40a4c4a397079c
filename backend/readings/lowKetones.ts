import type { BiomarkerFeedbackItem, BiomarkerSubmitResponse } from '@zelto/wire/readings'
import type { Say } from '../language'
import type { ReadingBody } from './storedReadings'

/** The possible causes of low ketones that patients can select. The names are also parts of the response keys. */
const makeCauses = (say: Say): Record<string, [title: string, description: string]> => ({
  morning_testing: [
    say('Morning testing', 'Medición por la mañana'),
    say('I measured in the morning', 'Me medí por la mañana'),
  ],
  illness: [say('Illness', 'Enfermedad'), say('I am ill', 'Estoy pasando por una enfermedad')],
  new_medications: [
    say('New medications', 'Medicamentos nuevos'),
    say('I have started a new medication', 'Empecé a tomar un medicamento nuevo'),
  ],
  too_many_carbs: [
    say('Carbs', 'Carbohidratos'),
    say('I have eaten more carbs than planned', 'Comí más carbohidratos de lo previsto'),
  ],
  too_much_protein: [
    say('Protein', 'Proteínas'),
    say('I have eaten more protein than planned', 'Comí más proteínas de lo previsto'),
  ],
})

/** The question about possible causes, which the app shows in its form for ketones. */
export const ketoneQuestion = (say: Say): Pick<BiomarkerSubmitResponse, 'feedback'> => ({
  feedback: [
    {
      type: 'reflection',
      key: 'reflection_low_ketones',
      title: say('Are your ketones lower than expected?', '¿Tiene las cetonas más bajas de lo esperado?'),
      content: [
        {
          question: say('Select everything that applies to you.', 'Seleccione todo lo que corresponda.'),
          answer_options: Object.entries(makeCauses(say)).map(([mapper_key, [title, label]]) => ({
            title,
            label,
            mapper_key,
          })),
        },
      ],
    },
  ],
})

const respond = (name: string, title: string, content: string): BiomarkerFeedbackItem => ({
  type: 'static_response',
  key: `static_response_low_ketone_${name}_reflection_symptoms`,
  title,
  content,
})

/** The response to low ketones: a text for each cause that the patient has selected, or a general one. */
export const lowKetones = (say: Say, { answers }: ReadingBody): BiomarkerSubmitResponse => {
  const selected = Object.values(answers ?? {}).flat()
  const responses = Object.entries(makeCauses(say))
    .filter(([name]) => selected.includes(name))
    .map(([name, [title]]) =>
      respond(
        name,
        title,
        say(
          'Your care team can tell you how this affects your ketones.',
          'Su equipo de atención puede explicarle cómo influye esto en sus cetonas.',
        ),
      ),
    )
  const none = respond(
    'selected_none',
    say('Low ketones', 'Cetonas bajas'),
    say(
      'Your care team can help you find out why your ketones are low.',
      'Su equipo de atención puede ayudarle a averiguar por qué tiene las cetonas bajas.',
    ),
  )
  return { feedback: responses.length ? responses : [none] }
}
