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
