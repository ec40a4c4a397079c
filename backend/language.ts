import type { Person } from './people'

export type Language = 'en' | 'es'

/** The language in which a person reads the app. */
export const languageOf = ({ profile, enrollment }: Person): Language => {
  const preferred =
    profile?.preferredLanguage ?? enrollment?.user?.communication?.find(each => each.preferred)?.languageCode
  return preferred?.startsWith('es') ? 'es' : 'en'
}

/**
 * Returns one of two translations. Functions that create sample data with texts get a `say` for the language in which the data
 * will be read.
 */
export type Say = (english: string, spanish: string) => string

/** A text in both languages. `say(...text)` returns the right one. */
export type BilingualText = readonly [english: string, spanish: string]

/** Returns the `say` for one language. */
export const sayIn =
  (language: Language): Say =>
  (english, spanish) =>
    language === 'es' ? spanish : english

// These characters have no meaning of their own (Unicode's private use area), so no text contains them.
const [START, BETWEEN, END] = ['\uE000', '\uE001', '\uE002']
const BILINGUAL_TEXT = new RegExp(`${START}([^${END}]*)${BETWEEN}([^${END}]*)${END}`, 'g')

/**
 * For data that is created only once, but has to follow the person's language: puts both translations into one text. When the
 * website sends a response, `pickLanguage` replaces each of these by the right translation.
 */
export const sayInBoth: Say = (english, spanish) => START + english + BETWEEN + spanish + END

/** Replaces all texts of `sayInBoth` in a response by their translation. */
export const pickLanguage = (language: Language, answer: string) =>
  answer.replace(BILINGUAL_TEXT, language === 'es' ? '$2' : '$1')
