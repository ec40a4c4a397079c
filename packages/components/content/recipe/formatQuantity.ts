import { decimalToFractionString } from '@zelto/utils/numbers'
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
  const { label, labelPlural, abbreviation } = unit ?? {}
  if (!label) return number
  return `${number} ${abbreviation || (amount > 1 ? labelPlural || `${label}s` : label)}`
}
