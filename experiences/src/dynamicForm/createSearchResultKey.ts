/** Tells searches for doctors apart. */
export const createSearchResultKey = (postalCode: string, name = '') => `${postalCode}-${name}`
