import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type Quantity } from '@zelto/wire/content'
import { type TextStyle } from 'react-native'
import { useTheme } from '../../styled'
import { FactRow } from '../FactRow'
import { formatQuantity } from './formatQuantity'

/** The colour of the lines between rows. */
export const LINE_COLOR = '#e6e8eb'

interface Props {
  label: ZeltoIntlMessage
  /** A smaller text below the label. */
  notes?: ZeltoIntlMessage
  quantity?: Quantity
  /** Stands before the quantity: "1 bowl (240 g)". */
  servingDescription?: string
  indent?: boolean
  /** Adds a line and some space above, as the first row of a table needs. */
  first?: boolean
  /** Shows the row although its amount is 0. A row with an unknown amount is always shown, without a figure. */
  showZeros?: boolean
}

/** A nutrient or an ingredient of a recipe, with its quantity. */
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
  if (quantity?.amount === 0 && !showZeros) return null

  const quantityText = quantity ? formatQuantity(quantity, { showFractions: true, showZeros }) : ''
  const value =
    servingDescription && quantityText
      ? `${servingDescription}\u00A0(${quantityText})`
      : servingDescription || quantityText
  const textStyle = {
    fontSize: theme.recipeStandardBodyTextFontSize,
    fontWeight: theme.recipeStandardBodyTextFontWeight,
    lineHeight: 1.3 * theme.recipeStandardBodyTextFontSize,
  } as TextStyle
  return (
    <FactRow
      label={label}
      notes={notes}
      value={value}
      textStyle={textStyle}
      labelStyle={{ paddingVertical: theme.recipeStyledInfoTextPadding }}
      style={[
        { paddingVertical: theme.recipeInfoRowVerticalPadding, borderColor: LINE_COLOR },
        first && { borderTopWidth: 1, marginTop: theme.recipeInfoRowVerticalPadding },
        indent && { marginLeft: theme.recipeInfoRowIndentMargin },
      ]}
    />
  )
}
