/** Sets the language in which screen readers read the page. */
export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language
}

/**
 * The properties that tell screen readers the language of a single text. `dir` is what texts have anyway: with `lang` alone,
 * react-native-web would change it, and the gallery and the journeys find texts by it.
 */
export const inLanguage = (language: string) => ({ lang: language, dir: 'auto' })
