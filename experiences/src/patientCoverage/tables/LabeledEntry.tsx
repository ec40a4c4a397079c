import { Body, HelperText } from '@zelto/components/text/textFamily'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ entry: { gap: 4 }, value: { fontSize: 16 } })

interface Props {
  label: string
  /** Whether screen readers announce each new value. */
  isAnnounced?: boolean
  /** The value: a text or an element. */
  children: ReactNode
}

/** A label above its value, in the column with an insurer's response. */
export const LabeledEntry = ({ label, isAnnounced = false, children }: Props) => (
  <View role={isAnnounced ? 'status' : undefined} style={styles.entry}>
    <HelperText>{label}</HelperText>
    {typeof children === 'string' ? <Body style={styles.value}>{children}</Body> : children}
  </View>
)
