/** The id as journeys and tests look for it. */
export const tID = (id?: string) => id
