type Amount = number | null | undefined

/**
 * An amount that somebody has stated, also if it is 0. One that was left empty is unknown, and must never look like 0:
 * people count their carbohydrates by what they read.
 */
export const statedAmount = (amount: Amount | ''): number | undefined => {
  const stated = amount === null || amount === '' ? NaN : Number(amount)
  return Number.isFinite(stated) ? stated : undefined
}

/** Calculates with an amount. An unknown one stays unknown. */
export const mapAmount = <Result>(amount: Amount, calculate: (stated: number) => Result) => {
  const stated = statedAmount(amount)
  return stated === undefined ? undefined : calculate(stated)
}

/** "12 g", "12"; "" for an unknown amount. */
export const amountText = (amount: Amount, unit?: string | null) =>
  mapAmount(amount, stated => (unit ? `${stated} ${unit}` : String(stated))) ?? ''
