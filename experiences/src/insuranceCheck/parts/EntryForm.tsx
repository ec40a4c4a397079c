import { Form, type FormProps } from '@zelto/components/forms/Form'
import { trimTexts } from '@zelto/utils/texts'
import { StyleSheet } from 'react-native'

const styles = StyleSheet.create({ form: { width: '100%', gap: 20 } })

/**
 * A form that validates and submits its texts without spaces at their ends: insurers wouldn't recognise such an id or name.
 * Other `initialValues` reset the form.
 */
export const EntryForm = ({ validate, onSubmit, ...form }: FormProps) => (
  <Form
    enableReinitialize
    style={styles.form}
    validate={values => validate?.(trimTexts(values))}
    onSubmit={values => onSubmit(trimTexts(values))}
    {...form}
  />
)
