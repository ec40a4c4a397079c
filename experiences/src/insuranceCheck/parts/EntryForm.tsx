import { Form, type FormProps } from '@zelto/components/forms/Form'
import { StyleSheet } from 'react-native'

const styles = StyleSheet.create({ form: { width: '100%', gap: 20 } })

/** A form that starts anew when other data arrive. */
export const EntryForm = (props: FormProps) => <Form enableReinitialize style={styles.form} {...props} />
