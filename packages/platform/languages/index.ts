import { getLocales } from 'expo-localization'

/** The languages of the device, the preferred one first: "es-MX". */
export const readLanguages = (): readonly string[] => getLocales().map(({ languageTag }) => languageTag)
