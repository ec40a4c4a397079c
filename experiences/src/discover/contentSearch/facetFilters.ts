// Filters for the content search. Values in an inner list are alternatives, and all lists have to match.

const NON_CLINICAL = 'diabetes-management-non-clinical'

/**
 * The languages in which content is found: English, the person's language as it is tagged in the United States, and their own
 * tag. So "es-MX" gives "en-US", "es-US" and "es-MX".
 */
const languagesOf = (language: string) => {
  const inUS = `${language.split('-', 1)[0]!.toLowerCase()}-US`
  const isInUS = language.toLowerCase() === inUS.toLowerCase()
  return [...new Set(['en-US', inUS, ...(isInUS ? [] : [language])])]
}

/**
 * The care plans whose content is found. A "-" excludes the content of a plan. Without any names, the plan doesn't matter.
 */
const protocolsOf = (careProtocol: string) => {
  const protocol = careProtocol.toLowerCase()
  if (protocol === 'reversal') return [careProtocol, `-${NON_CLINICAL}`]
  return protocol === NON_CLINICAL ? [careProtocol] : []
}

/** The filters for a person's language and care plan. */
export const facetFilters = (language: string, careProtocol: string) =>
  [
    languagesOf(language).map(tag => `__i18n_lang:${tag}`),
    protocolsOf(careProtocol).map(name => `care_protocols.name:${name}`),
  ].filter(({ length }) => length)
