/** A measured 0 is a value. An empty text isn't. */
export const isZero = (value: unknown) => value === 0
