import { Base } from '@zelto/components/text/textFamily'
import { StyleSheet } from 'react-native'

const styles = StyleSheet.create({ fact: { maxWidth: '100%' }, label: { fontWeight: '700' } })

interface Props {
  label: string
  value: string | null | undefined
}

/** Something that is known of the patient. */
export const Fact = ({ label, value }: Props) =>
  value ? (
    <Base style={styles.fact}>
      <Base style={styles.label}>{label}</Base>
      {value}
    </Base>
  ) : null
