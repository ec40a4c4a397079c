import { Button, type ButtonProps } from '@zelto/components/buttons/Button'
import { Label } from '@zelto/components/text/textFamily'
import { type ComponentProps, type Ref } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'

/** The least that a button of the form takes. */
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

export const WrappingRow = ({ style, ...row }: ViewProps) => <View {...row} style={[styles.row, style]} />

/** Columns, which stand below each other where there is no room. */
export const FormWrapper = ({ style, ...form }: ViewProps & { ref?: Ref<View> }) => (
  <View {...form} style={[styles.form, style]} />
)
