/** Does nothing: on phones, screen readers use the system's language. */
export const setPageLanguage = (_language: string) => {}
