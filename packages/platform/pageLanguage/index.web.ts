/** Says in which language a screen reader reads the page aloud. */
export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language
}
