/** Tells a measured 0, which has to be shown, from other falsy values such as an empty text, which count as missing. */
export const isZero = (value: unknown): value is 0 => value === 0
