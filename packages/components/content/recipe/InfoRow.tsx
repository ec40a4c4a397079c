import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type Quantity } from '@zelto/wire/content'
import { type TextStyle } from 'react-native'
import { useTheme } from '../../styled'
import { FactRow } from '../FactRow'
import { formatQuantity } from './formatQuantity'

export const LINE_COLOR = '#e6e8eb'

interface Props {
  label: ZeltoIntlMessage
  notes?: ZeltoIntlMessage
  quantity?: Quantity | number
  /** Stands before the quantity, such as "1 bowl". */
  servingDescription?: string
  indent?: boolean
  /** The first row of its table. */
  first?: boolean
  /** Otherwise there is no row for a quantity of 0. An unknown one has a row without a figure. */
  showZeros?: boolean
}

/** A nutrient or an ingredient of a recipe. */
export const InfoRow = ({
  label,
  notes,
  quantity,
  servingDescription,
  indent = false,
  first = false,
  showZeros = false,
}: Props) => {
  const theme = useTheme()
  if (typeof quantity === 'object' && quantity.amount === 0 && !showZeros) return null
  const amount =
    typeof quantity === 'object'
      ? formatQuantity(quantity, { showFractions: true, showZeros })
      : String(quantity ?? '')
  return (
    <FactRow
      label={label}
      notes={notes}
      value={
        servingDescription && amount ? `${servingDescription}\u00A0(${amount})` : servingDescription || amount
      }
      textStyle={
        {
          fontSize: theme.recipeStandardBodyTextFontSize,
          fontWeight: theme.recipeStandardBodyTextFontWeight,
          lineHeight: 1.3 * theme.recipeStandardBodyTextFontSize,
        } as TextStyle
      }
      labelStyle={{ paddingVertical: theme.recipeStyledInfoTextPadding }}
      style={[
        { paddingVertical: theme.recipeInfoRowVerticalPadding, borderColor: LINE_COLOR },
        first && { borderTopWidth: 1, marginTop: theme.recipeInfoRowVerticalPadding },
        indent && { marginLeft: theme.recipeInfoRowIndentMargin },
      ]}
    />
  )
}
