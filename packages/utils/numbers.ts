/** 6.54 gives 6.5. */
export const roundToTenth = (value: number) => Math.round(value * 10) / 10

/** The character codes of 0 in Arabic, Persian and Hindi. The other nine digits follow each of them. */
const ZERO_CODES = [0x660, 0x6f0, 0x966]

/** Replaces the digits and the decimal point that phones type in Arabic, Persian and Hindi: `Number` reads only "12.5". */
export const plainDigits = (text: string) =>
  text.replaceAll('\u066b', '.').replace(/[\u0660-\u0669\u06f0-\u06f9\u0966-\u096f]/g, digit => {
    const code = digit.charCodeAt(0)
    return String(code - ZERO_CODES.findLast(zero => zero <= code)!)
  })

/**
 * Finds a simple fraction that differs from a value by no more than the tolerance. It tries the convergents of the continued
 * fraction, each of which is closer to the value than the one before.
 */
const findFraction = (value: number, tolerance: number) => {
  // Each convergent follows from the two before it. These are the two with which the rule begins.
  let previous = { numerator: 0, denominator: 1 }
  let current = { numerator: 1, denominator: 0 }
  let rest = value
  // 0 doesn't count, however close it is: a pinch of salt must not be written as "0".
  while (current.numerator === 0 || Math.abs(value - current.numerator / current.denominator) > tolerance) {
    const whole = Math.floor(rest)
    const next = {
      numerator: whole * current.numerator + previous.numerator,
      denominator: whole * current.denominator + previous.denominator,
    }
    previous = current
    current = next
    rest = 1 / (rest - whole)
  }
  return current
}

/** Writes a number with a fraction in place of its decimals: "1 1/2" for 1.5. */
export const decimalToFractionString = (value: number, tolerance = 0.01): string => {
  if (!String(value).includes('.')) return String(value)
  if (value < 0) return `-${decimalToFractionString(-value, tolerance)}`

  const { numerator, denominator } = findFraction(value, tolerance)
  const whole = Math.floor(numerator / denominator)
  const remainder = numerator % denominator
  if (!remainder) return String(whole)
  return whole ? `${whole} ${remainder}/${denominator}` : `${remainder}/${denominator}`
}
