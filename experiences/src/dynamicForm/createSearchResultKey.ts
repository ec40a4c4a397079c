/** The key under which the result of a search for doctors is kept. */
export const createSearchResultKey = (postalCode: string, name = '') => `${postalCode}-${name}`
