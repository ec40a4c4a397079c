import { Base } from '@zelto/components/text/textFamily'
import { StyleSheet } from 'react-native'

const styles = StyleSheet.create({ fact: { maxWidth: '100%' }, label: { fontWeight: '700' } })

interface Props {
  label: string
  value: string | null | undefined
}

/** A fact about the patient, with its label in bold. Shows nothing without a value. */
export const Fact = ({ label, value }: Props) =>
  value ? (
    <Base style={styles.fact}>
      <Base style={styles.label}>{label}</Base>
      {value}
    </Base>
  ) : null
