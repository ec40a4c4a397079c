/** The languages of the browser, the preferred one first: "es-MX". */
export const readLanguages = (): readonly string[] => navigator.languages
