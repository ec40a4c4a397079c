import { isRecord } from '@zelto/utils/values'
import { type BiomarkerFeedbackItem, type Translated } from '@zelto/wire/readings'
import { type RootState } from './rootReducer'
import { selectPreferredLanguage } from './slices/user'

export type Reflection = BiomarkerFeedbackItem & { type: 'reflection' }

/** For whoever shows a question: what is missing in it is empty. */
export const readReflection = ({ key, content, ...reflection }: Reflection): Reflection => ({
  ...reflection,
  key: key ?? '',
  content: (content ?? []).map(({ question, answer_options }) => ({
    question: question ?? '',
    answer_options: (answer_options ?? []).filter(({ label }) => label),
  })),
})

/** The feedback on a reading, by its types. Of achievements and reflections only the first counts. */
export const sortFeedback = (items: BiomarkerFeedbackItem[]) => {
  const all = <Type extends BiomarkerFeedbackItem['type']>(type: Type) =>
    items.filter((item): item is BiomarkerFeedbackItem & { type: Type } => item.type === type)
  const staticResponse = all('static_response')
  return {
    reflection: all('reflection')[0] ?? null,
    achievement: all('achievement')[0] ?? null,
    staticResponse: staticResponse.length ? staticResponse : null,
  }
}

/** The name of a language, such as "en_us" or "es_MX". A field like "log_id" looks the same, but holds no record. */
const LANGUAGE = /^[a-z]{2,3}_([a-z]{2}|\d{3})$/i

/**
 * The part of the answer to a reading that is in the person's language, or the whole answer if it isn't divided by
 * languages. An empty answer gives an empty record. Texts that the programme doesn't have in this language, or as long as
 * it isn't known, are in English: nobody may go without a question or guidance.
 */
export const translateResponse = <Answer extends object>(
  state: RootState,
  answer: Translated<Answer> | undefined,
): Answer => {
  const parts = Object.entries(answer ?? {}).filter(([name, part]) => LANGUAGE.test(name) && isRecord(part))
  if (!parts.length) return (answer ?? {}) as Answer
  // "es", "es-us" and "es-MX" all may be answered in "es_us".
  const own = selectPreferredLanguage(state).replace('-', '_').toLowerCase()
  const names = [own, `${own.split('_', 1)[0]}_us`, 'en_us']
  const found = names.flatMap(name => parts.filter(([each]) => each.toLowerCase() === name))
  return [...found, ...parts][0]![1]
}
