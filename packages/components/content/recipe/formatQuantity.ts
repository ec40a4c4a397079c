import { mapAmount } from '@zelto/utils/amounts'
import { decimalToFractionString } from '@zelto/utils/numbers'
import { unitWord } from '@zelto/utils/unitWord'
import { type Quantity } from '@zelto/wire/content'

interface Options {
  showFractions?: boolean
  showZeros?: boolean
}

/** "1 1/2 cups", "30 mins"; "" for nothing and for an unknown amount. */
export const formatQuantity = (
  { amount, unit }: Quantity,
  { showFractions = false, showZeros = false }: Options = {},
) =>
  mapAmount(amount, stated => {
    if (!stated && !showZeros) return ''
    const number = showFractions ? decimalToFractionString(stated) : String(stated)
    return unit?.label ? `${number} ${unitWord(stated, unit)}` : number
  }) ?? ''
