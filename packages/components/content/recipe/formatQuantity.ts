import { statedAmount } from '@zelto/utils/amounts'
import { decimalToFractionString } from '@zelto/utils/numbers'
import { unitWord } from '@zelto/utils/unitWord'
import { type Quantity } from '@zelto/wire/content'

interface Options {
  /** Writes 1.5 as "1 1/2". */
  showFractions?: boolean
  /** Returns "0" with its unit for an amount of 0. Otherwise that gives an empty text. */
  showZeros?: boolean
}

/** Returns a quantity with its unit, such as "1 1/2 cups" or "30 mins". An unknown amount gives an empty text. */
export const formatQuantity = (
  { amount, unit }: Quantity,
  { showFractions = false, showZeros = false }: Options = {},
) => {
  // `undefined` if the amount is unknown, for example because the editors left it empty.
  const knownAmount = statedAmount(amount)
  if (knownAmount === undefined || (knownAmount === 0 && !showZeros)) return ''
  const number = showFractions ? decimalToFractionString(knownAmount) : String(knownAmount)
  return unit?.label ? `${number} ${unitWord(knownAmount, unit)}` : number
}
