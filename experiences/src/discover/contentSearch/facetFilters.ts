const NON_CLINICAL = 'diabetes-management-non-clinical'

/** English, and that of the United States for a language of any region: "es-US" for "es-MX". */
const languagesOf = (language: string) => {
  const inUS = `${language.split('-', 1)[0]!.toLowerCase()}-US`
  const isInUS = language.toLowerCase() === inUS.toLowerCase()
  return [...new Set(['en-US', inUS, ...(isInUS ? [] : [language])])]
}

/** A "-" excludes. */
const protocolsOf = (careProtocol: string) => {
  const protocol = careProtocol.toLowerCase()
  if (protocol === 'reversal') return [careProtocol, `-${NON_CLINICAL}`]
  return protocol === NON_CLINICAL ? [careProtocol] : []
}

/** What a person may find: English and their own language, and not what only another care plan offers. */
export const facetFilters = (language: string, careProtocol: string) =>
  [
    languagesOf(language).map(tag => `__i18n_lang:${tag}`),
    protocolsOf(careProtocol).map(name => `care_protocols.name:${name}`),
  ].filter(({ length }) => length)
