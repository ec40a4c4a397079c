import { Base } from '@zelto/components/text/textFamily'
import { StyleSheet } from 'react-native'

const NO_VALUE = '-'

const styles = StyleSheet.create({ value: { fontWeight: '700' } })

interface Props {
  value?: number
  unit: string
}

/** Shows a number in bold with its unit, or "-" without a value. */
export const ValueWithUnit = ({ value, unit }: Props) => {
  const suffix = ` ${unit}`
  return value === undefined ? (
    <Base style={styles.value}>{NO_VALUE}</Base>
  ) : (
    <Base>
      <Base style={styles.value}>{value}</Base>
      {suffix}
    </Base>
  )
}
