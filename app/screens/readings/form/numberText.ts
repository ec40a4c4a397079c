/** The digits of a text, and its points where a fraction is allowed. */
export const decimalText = (typed: string) => typed.replace(/[^\d.,]/g, '').replace(/,/g, '.')

/**
 * The digits before the first point, since dropping only the point would make 56 of 5.6. `hasFraction` says that there was
 * one.
 */
export const wholeText = (typed: string) => {
  const [whole = '', ...fraction] = decimalText(typed).split('.')
  return { whole, hasFraction: fraction.length > 0 }
}
