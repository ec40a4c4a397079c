/** 6.54 gives 6.5. */
export const roundToTenth = (value: number) => Math.round(value * 10) / 10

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
