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
  isGiven: boolean
  onChange: (isGiven: boolean) => void
  /** Stand under the checkbox. */
  children: ReactNode
}

/** Something that the person has to agree to. */
export const Consent = ({ message, isGiven, onChange, children }: Props) => (
  <View style={styles.group}>
    <CheckboxRow message={message} isChecked={isGiven} onSelect={onChange} />
    <View style={styles.details}>{children}</View>
  </View>
)
