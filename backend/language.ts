import type { Person } from './people'

export type Language = 'en' | 'es'

export const languageOf = ({ profile, enrollment }: Person): Language => {
  const preferred =
    profile?.preferredLanguage ?? enrollment?.user?.communication?.find(each => each.preferred)?.languageCode
  return preferred?.startsWith('es') ? 'es' : 'en'
}

/** Picks the text in one language. Sample data with texts is a function of it. */
export type Say = (english: string, spanish: string) => string

/** A text in both languages, for `say(...text)`. */
export type Text = readonly [english: string, spanish: string]

export const sayIn =
  (language: Language): Say =>
  (english, spanish) =>
    language === 'es' ? spanish : english

// Characters for private use, which stand in no text.
const [START, BETWEEN, END] = ['\uE000', '\uE001', '\uE002']
const BOTH = new RegExp(`${START}([^${END}]*)${BETWEEN}([^${END}]*)${END}`, 'g')

/**
 * For data that is made once, but read in the language that the person has by then: puts both texts into one, of which
 * `readIn` leaves the right one when the answer is sent.
 */
export const sayLater: Say = (english, spanish) => START + english + BETWEEN + spanish + END

export const readIn = (language: Language, answer: string) =>
  answer.replace(BOTH, language === 'es' ? '$2' : '$1')
