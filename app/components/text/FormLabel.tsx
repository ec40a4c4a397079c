import { AppText } from '@zelto/theme/AppText'
import { FontWeight } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

const styles = StyleSheet.create({
  label: { ...FontWeight.semibold, fontSize: Sizes.FORM_LABEL_FONTSIZE },
  margin: { marginBottom: Space[2] },
})

interface Props extends ComponentProps<typeof AppText> {
  marginBottom?: boolean
}

/** The label over a field of a form. Shows its children only when there is no message. */
const FormLabel = ({ message, marginBottom = true, style, children, ...rest }: Props) => (
  <AppText
    color="calciumBlue900"
    {...rest}
    message={message}
    style={[styles.label, marginBottom && styles.margin, style]}
  >
    {message ? undefined : children}
  </AppText>
)

export default FormLabel
