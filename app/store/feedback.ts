import { type BiomarkerFeedbackItem, type Translated } from '@zelto/wire/readings'
import { type RootState } from './rootReducer'
import { selectPreferredLanguage } from './slices/user'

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

/**
 * The part of the answer to a reading that is in the person's language, or the whole answer if it isn't divided by
 * languages. An empty answer gives an empty record. As long as the language isn't known, texts are in English.
 */
export const translateResponse = <Answer extends object>(
  state: RootState,
  answer: Translated<Answer> | undefined,
): Answer => {
  const language = selectPreferredLanguage(state) || 'en'
  // "en" and "en-us" both give "en_us".
  const key = (language.includes('-') ? language : `${language}-us`).replace('-', '_')
  return (answer as Record<string, Answer> | undefined)?.[key] ?? ((answer ?? {}) as Answer)
}
