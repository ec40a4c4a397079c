import { Button, type ButtonProps } from '@zelto/components/buttons/Button'
import { Label } from '@zelto/components/text/textFamily'
import { type ComponentProps, type Ref } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'

// Styled parts of the form for lab results.

/** The minimum width of the form's buttons. */
export const defaultButtonWidth = 105

const styles = StyleSheet.create({
  label: { fontWeight: '600' },
  button: { minWidth: defaultButtonWidth },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 20 },
  form: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 40, rowGap: 32 },
})

export const StyledLabel = ({ style, ...label }: ComponentProps<typeof Label>) => (
  <Label {...label} style={[styles.label, style]} />
)

export const StyledButton = ({ style, ...button }: ButtonProps) => (
  <Button {...button} style={[styles.button, style]} />
)

/** A row that continues on the next line if it is too long. */
export const WrappingRow = ({ style, ...row }: ViewProps) => <View {...row} style={[styles.row, style]} />

/** Places its children side by side, or below each other on a narrow page. */
export const FormWrapper = ({ style, ...form }: ViewProps & { ref?: Ref<View> }) => (
  <View {...form} style={[styles.form, style]} />
)
