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
  /** Without it the row has no figure. */
  amount?: number
  abbreviation?: string | null
  /** The name of the household measure, such as "cup". */
  servingSize?: string | null
  indent?: boolean
  /** The first row of its table. */
  first?: boolean
}

/** How much a serving of a food has of something. */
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
  const rounded = mapAmount(amount, Math.round)
  return (
    <FactRow
      label={label}
      notes={notes}
      value={
        servingSize
          ? compact([`1 ${servingSize}`, amountText(rounded, 'g')]).join(',\u00A0')
          : amountText(rounded, abbreviation)
      }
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
