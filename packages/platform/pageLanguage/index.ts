/** Phones read an app aloud in the language of the system. */
export const setPageLanguage = (_language: string) => {}
