import { decimalToFractionString } from '@zelto/utils/numbers'
import { unitWord } from '@zelto/utils/unitWord'
import { type Quantity } from '@zelto/wire/content'

interface Options {
  showFractions?: boolean
  showZeros?: boolean
}

/** "1 1/2 cups", "30 mins"; "" for nothing. */
export const formatQuantity = (
  { amount, unit }: Quantity,
  { showFractions = false, showZeros = false }: Options = {},
) => {
  if (!amount && !showZeros) return ''
  const number = showFractions ? decimalToFractionString(amount) : String(amount)
  return unit?.label ? `${number} ${unitWord(amount, unit)}` : number
}
