import ISO6391 from 'iso-639-1'

/** Every language by its two-letter code, with the first word of its English name. */
export const LANGUAGES = ISO6391.getAllCodes().map(code => ({
  value: code as string,
  label: ISO6391.getName(code).split(/[(,\s]/, 1)[0]!,
}))

export const languageName = (code: string | null | undefined) =>
  LANGUAGES.find(({ value }) => value === code)?.label
