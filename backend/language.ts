import type { Person } from './people'

export type Language = 'en' | 'es'

export const languageOf = ({ profile }: Person): Language =>
  profile?.preferredLanguage?.startsWith('es') ? 'es' : 'en'

/** Picks the text in one language. Sample data with texts is a function of it. */
export type Say = (english: string, spanish: string) => string

export const sayIn =
  (language: Language): Say =>
  (english, spanish) =>
    language === 'es' ? spanish : english
