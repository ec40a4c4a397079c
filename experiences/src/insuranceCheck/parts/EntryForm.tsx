import { Form, type FormProps } from '@zelto/components/forms/Form'
import { trimTexts } from '@zelto/utils/texts'
import { StyleSheet } from 'react-native'

const styles = StyleSheet.create({ form: { width: '100%', gap: 20 } })

/** A form that starts anew when other data arrive. No insurer knows an id or a name with a blank at its end. */
export const EntryForm = ({ validate, onSubmit, ...form }: FormProps) => (
  <Form
    enableReinitialize
    style={styles.form}
    validate={values => validate?.(trimTexts(values))}
    onSubmit={values => onSubmit(trimTexts(values))}
    {...form}
  />
)
