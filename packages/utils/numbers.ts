/** 6.54 gives 6.5. */
export const roundToTenth = (value: number) => Math.round(value * 10) / 10

/** Where the Arabic, Persian and Hindi digits begin. */
const ZEROS = [0x660, 0x6f0, 0x966]

/** What a phone types in Arabic, Persian or Hindi, with the digits and the point of English. */
export const plainDigits = (text: string) =>
  text.replaceAll('\u066b', '.').replace(/[\u0660-\u0669\u06f0-\u06f9\u0966-\u096f]/g, digit => {
    const code = digit.charCodeAt(0)
    return String(code - ZEROS.findLast(zero => zero <= code)!)
  })

/** 1.5 as "1 1/2". */
export const decimalToFractionString = (value: number, tolerance = 0.01): string => {
  if (!String(value).includes('.')) return String(value)
  if (value < 0) return `-${decimalToFractionString(-value, tolerance)}`
  // The continued fraction of a number gives simple fractions that come ever closer to it.
  let [numerator, denominator, lastNumerator, lastDenominator] = [1, 0, 0, 1]
  let rest = value
  do {
    const step = Math.floor(rest)
    ;[numerator, lastNumerator] = [step * numerator + lastNumerator, numerator]
    ;[denominator, lastDenominator] = [step * denominator + lastDenominator, denominator]
    rest = 1 / (rest - step)
    // A small value must not become 0.
  } while (numerator === 0 || Math.abs(value - numerator / denominator) > tolerance)
  const whole = Math.floor(numerator / denominator)
  const part = numerator % denominator
  return [whole || '', part ? `${part}/${denominator}` : ''].filter(Boolean).join(' ')
}
