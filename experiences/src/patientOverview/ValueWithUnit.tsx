import { Base } from '@zelto/components/text/textFamily'
import { StyleSheet } from 'react-native'

const NONE = '-'

const styles = StyleSheet.create({ value: { fontWeight: '700' } })

interface Props {
  value?: number
  unit: string
}

/** "-" without a value. */
export const ValueWithUnit = ({ value, unit }: Props) => {
  const suffix = ` ${unit}`
  return value === undefined ? (
    <Base style={styles.value}>{NONE}</Base>
  ) : (
    <Base>
      <Base style={styles.value}>{value}</Base>
      {suffix}
    </Base>
  )
}
