import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { amountText, mapAmount } from '@zelto/utils/amounts'
import { compact } from '@zelto/utils/collections'
import { StyleSheet, type TextStyle } from 'react-native'
import { useTheme } from '../../styled'
import { FactRow } from '../FactRow'

const styles = StyleSheet.create({ label: { paddingVertical: 5 } })

interface Props {
  label: ZeltoIntlMessage
  notes?: ZeltoIntlMessage
  /** `undefined` if nobody knows it. Then the row has no figure. */
  amount?: number
  /** The unit of the amount. */
  abbreviation?: string | null
  /**
   * A household measure such as "cup", to which the amount in grams is added: "1 cup, 240 g". The measure "Gram" is left out,
   * since "1 Gram, 154 g" would contradict itself.
   */
  servingSize?: string | null
  indent?: boolean
  /** Adds a line and some space above, as the first row of a table needs. */
  first?: boolean
}

/** A nutrient of a food, with its amount in one serving. */
export const InfoRow = ({
  label,
  notes,
  amount,
  abbreviation,
  servingSize,
  indent = false,
  first = false,
}: Props) => {
  const theme = useTheme()
  const roundedAmount = mapAmount(amount, Math.round)
  const isMeasuredInGrams = servingSize?.toLowerCase() === 'gram'
  const value = servingSize
    ? compact([!isMeasuredInGrams && `1 ${servingSize}`, amountText(roundedAmount, 'g')]).join(',\u00A0')
    : amountText(roundedAmount, abbreviation)
  return (
    <FactRow
      label={label}
      notes={notes}
      value={value}
      textStyle={
        {
          fontSize: theme.foodStandardBodyTextFontSize,
          fontWeight: theme.foodStandardBodyTextFontWeight,
        } as TextStyle
      }
      labelStyle={styles.label}
      style={[
        { paddingVertical: theme.foodInfoRowVerticalPadding, borderColor: theme.foodInfoBorderColor },
        first && {
          borderTopWidth: theme.foodInfoBorderWidth,
          marginTop: 2 * theme.foodInfoRowVerticalMargin,
        },
        indent && { marginLeft: theme.foodInfoRowIndentMargin },
      ]}
    />
  )
}
