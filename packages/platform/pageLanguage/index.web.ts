/** Sets the language in which screen readers read the page. */
export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language
}
