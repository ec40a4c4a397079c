import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import CheckboxRow from '../../components/inputs/CheckboxRow'

const styles = StyleSheet.create({
  group: { gap: 5 },
  details: { marginLeft: 30 },
})

interface Props {
  message: MessageDescriptor
  isAccepted: boolean
  onChange: (isAccepted: boolean) => void
  /** The details, shown below the checkbox. */
  children: ReactNode
}

/** A checkbox for terms that the person has to accept. */
export const Consent = ({ message, isAccepted, onChange, children }: Props) => (
  <View style={styles.group}>
    <CheckboxRow message={message} isChecked={isAccepted} onSelect={onChange} />
    <View style={styles.details}>{children}</View>
  </View>
)
