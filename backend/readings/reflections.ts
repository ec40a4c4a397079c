/*
 * Asks a yes-or-no question after certain readings, and finds the response to the answer.
 * `reflectionOn` sends the question along with the reading as its context. The app returns theme,
 * answer and context, from which `respondTo` builds the same reflections again, so no open
 * question has to be remembered in between.
 */
import { en, es, messages } from '@zelto/translations/messages'
import type { BiomarkerSubmitResponse, ReflectionAnswer, ReflectionRequest } from '@zelto/wire/readings'
import type { Say } from '../language'
import type { Person } from '../people'
import { HttpError } from '../server/HttpError'
import { textOf } from './guidance'
import { findLowGlucoseLevel } from './lowGlucose'
import { makeReflections, type Theme } from './makeReflections'
import type { ReadingBody } from './storedReadings'

const OPTIONS = ['yes', 'no'] as const

/** Finds the answer that a patient has chosen. The app sends its label in lower case, such as "sí". */
const findOption = (sentLabel: unknown) =>
  OPTIONS.find(option => [en, es].some(texts => texts[option].toLowerCase() === sentLabel))

/** Creates the response to a reading that asks the patient a question. */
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

/** Returns the response to a patient's answer. */
export const respondTo = (
  person: Person,
  { theme, answers, biomarker_context }: Partial<ReflectionRequest>,
  say: Say,
): ReflectionAnswer => {
  // Only the first answer counts, and the question it stands under is not compared.
  const [label] = Object.values(answers ?? {})
  const option = findOption(label)
  const { glucose } = (biomarker_context ?? {}) as Partial<ReadingBody>
  // Without a context the glucose is NaN here, as it is for answers about blood pressure.
  const reflections = makeReflections(say, findLowGlucoseLevel(person, Number(glucose)))
  // The theme comes from the request. In a plain object, a name such as "constructor" would find
  // an inherited property, but a map has only its own entries.
  const reflection = new Map(Object.entries(reflections)).get(theme ?? '')
  if (!reflection || !option) throw new HttpError(400, 'This answers none of the questions.')
  const [key, content] = reflection[option]
  return { feedback: [{ key, title: textOf(say, messages[reflection.biomarker]), content }] }
}
