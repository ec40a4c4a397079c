import { Button, type ButtonProps } from '@zelto/components/buttons/Button'
import { useTheme } from '@zelto/components/styled'
import { Heading2, Label } from '@zelto/components/text/textFamily'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ComponentProps, type Ref } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'

/** The least that a button of the form takes. */
export const defaultButtonWidth = 105

const styles = StyleSheet.create({
  heading: { paddingBottom: 8, borderBottomWidth: 1 },
  label: { fontWeight: '600' },
  button: { minWidth: defaultButtonWidth },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 20 },
  form: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 40, rowGap: 32 },
})

export const SectionHeading = ({ message }: { message: MessageDescriptor | string }) => (
  <View style={[styles.heading, { borderBottomColor: useTheme().questionItemHeadingBorderColor }]}>
    <Heading2 message={message} />
  </View>
)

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
