type Amount = number | null | undefined

/**
 * The amount as a number, or undefined if it is unknown, such as an empty field. An unknown amount must never be shown as 0:
 * people count their carbohydrates by these figures.
 */
export const statedAmount = (amount: Amount | ''): number | undefined => {
  const stated = amount === null || amount === '' ? NaN : Number(amount)
  return Number.isFinite(stated) ? stated : undefined
}

/** Calculates with an amount. The result for an unknown amount is undefined. */
export const mapAmount = <Result>(amount: Amount, calculate: (stated: number) => Result) => {
  const stated = statedAmount(amount)
  return stated === undefined ? undefined : calculate(stated)
}

/** "12 g", "12"; "" for an unknown amount. */
export const amountText = (amount: Amount, unit?: string | null) =>
  mapAmount(amount, stated => (unit ? `${stated} ${unit}` : String(stated))) ?? ''
