import { enterBehavior } from '@zelto/platform/keyboard'
import { platformName } from '@zelto/platform/name'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { fieldAccessibility } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { type Ref } from 'react'
import { StyleSheet, TextInput, type TextInputProps } from 'react-native'
import { useTheme } from '../styled'

const styles = StyleSheet.create({
  input: {
    flexGrow: 1,
    flexBasis: 140,
    minWidth: 140,
    // Browsers would draw a second frame around the text. `MultiSelectFrame` already shows the focus.
    ...(platformName === 'web' && { outlineStyle: 'none' as 'solid' }),
  },
})

interface Props extends TextInputProps {
  /** The name of the field for screen readers. */
  label: string
  ref: Ref<TextInput>
}

/** The text field of a `MultiSelect`, in which people type the beginning of an item. */
export const ItemSearchInput = ({ label, ...rest }: Props) => {
  const theme = useTheme()
  return (
    <TextInput
      {...fieldAccessibility({ name: label })}
      {...enterBehavior()}
      testID="search-reaction-input"
      placeholderTextColor={theme.multiselectPlaceholderColor}
      {...rest}
      style={[
        styles.input,
        getFontFamilyAndWeight('Standard', theme.multiselectPlaceholderFontWeight),
        { fontSize: theme.multiselectBodyFontSize, color: theme.multiselectPlaceholderColor },
      ]}
    />
  )
}
