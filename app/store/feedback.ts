import { hasFields, isRecord } from '@zelto/utils/values'
import { type BiomarkerFeedbackItem, type Translated } from '@zelto/wire/readings'
import { type RootState } from './rootReducer'
import { selectPreferredLanguage } from './slices/user'

/** A question that the programme asks after a reading. */
export type Reflection = BiomarkerFeedbackItem & { type: 'reflection' }

/** Fills in what is missing in a question, so that it can be shown. Options without a text are left out. */
export const fillInReflection = ({ key, content, ...reflection }: Reflection): Reflection => ({
  ...reflection,
  key: key ?? '',
  content: (content ?? []).map(({ question, answer_options }) => ({
    question: question ?? '',
    answer_options: (answer_options ?? []).filter(({ label }) => label),
  })),
})

/** Sorts the feedback on a reading by its types. Of reflections and achievements only the first one is used. */
export const sortFeedback = (items: BiomarkerFeedbackItem[]) => {
  const itemsOf = <Type extends BiomarkerFeedbackItem['type']>(type: Type) =>
    items.filter((item): item is BiomarkerFeedbackItem & { type: Type } => item.type === type)
  const staticResponses = itemsOf('static_response')
  return {
    reflection: itemsOf('reflection')[0] ?? null,
    achievement: itemsOf('achievement')[0] ?? null,
    staticResponse: staticResponses.length ? staticResponses : null,
  }
}

/** The name of a language, such as "en_us" or "es_MX". */
const LANGUAGE = /^[a-z]{2,3}_([a-z]{2}|\d{3})$/i

/** The fields of an answer whose texts are codes, which nobody reads. They may be there although all words are missing. */
const CODES = ['type', 'key', 'icon', 'topicKey', 'mapper_key', 'biomarker', 'biomarker_context']

const hasText = (value: unknown): boolean => {
  if (typeof value === 'string') return !!value.trim()
  if (typeof value !== 'object' || !value) return false
  return Object.entries(value).some(([name, content]) => !CODES.includes(name) && hasText(content))
}

/**
 * Whether a translation says anything. The back end may fill a missing one with empty fields. Messages count even if they only have
 * titles: the app's own guidance takes their place if glucose is dangerous.
 */
const saysSomething = ({ messages, ...others }: { messages?: unknown }) =>
  hasFields(messages) || hasText(others)

/**
 * Returns the back end's response to a reading in the person's language. The back end sends it in several languages, each under its
 * name, or as a single record for all of them. Without a text in the person's language they get the English one: nobody may miss
 * guidance about a reading.
 */
export const translateResponse = <Response extends object>(
  state: RootState,
  response: Translated<Response> | undefined,
): Response => {
  // The name of an ordinary field, such as "log_id", may look like that of a language. But only a translation is a record.
  const translations = Object.entries(response ?? {}).filter(
    ([name, content]) => LANGUAGE.test(name) && isRecord(content),
  )
  if (!translations.length) return (response ?? {}) as Response

  const findTranslation = (language: string) =>
    translations.find(([name, content]) => name.toLowerCase() === language && saysSomething(content))?.[1]
  const locale = selectPreferredLanguage(state).replace('-', '_').toLowerCase()
  const [language] = locale.split('_', 1)
  return (
    findTranslation(locale) ??
    // The back end has "es_us" for everybody who reads Spanish.
    findTranslation(`${language}_us`) ??
    findTranslation('en_us') ??
    translations[0]![1]
  )
}
