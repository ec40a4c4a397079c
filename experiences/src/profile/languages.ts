import ISO6391 from 'iso-639-1'

/** All languages as options of a list: the two-letter code (ISO 639-1), and the first word of the English name. */
export const LANGUAGES = ISO6391.getAllCodes().map(code => ({
  value: code as string,
  label: ISO6391.getName(code).split(/[(,\s]/, 1)[0]!,
}))

/** Returns the English name of a language, or undefined for an unknown code. */
export const languageName = (code: string | null | undefined) =>
  LANGUAGES.find(({ value }) => value === code)?.label
