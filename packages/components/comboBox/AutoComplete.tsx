import { containsText } from '@zelto/utils/texts'
import { useMemo } from 'react'
import { useTheme } from '../styled'
import { Body } from '../text/textFamily'
import { ComboBox, type ComboBoxProps } from './ComboBox'

interface Props extends Pick<
  ComboBoxProps,
  'accessibilityLabel' | 'placeholderMessage' | 'emptyResultsMessage' | 'hasError'
> {
  /** The texts to suggest. */
  data: readonly string[]
  value?: string
  onChangeText?: (text: string) => void
}

/** A text field that suggests those texts of a list that contain the typed one. Choosing one puts it into the field. */
export const AutoComplete = ({ data, value = '', onChangeText, ...comboBoxProps }: Props) => {
  const theme = useTheme()
  const suggestions = useMemo(() => {
    const style = {
      padding: theme.autocompletePadding,
      fontWeight: theme.autocompleteFontWeight as '400',
      borderBottomWidth: theme.dividerDefaultThickness,
      borderBottomColor: theme.dividerColor,
    }
    return data
      .filter(entry => containsText(entry, value))
      .map((entry, index) => (
        // The same text may be in the list twice, so only its position identifies a row.
        <Body key={index} style={style}>
          {entry}
        </Body>
      ))
  }, [data, value, theme])
  return (
    <ComboBox
      {...comboBoxProps}
      isThick
      limitDropdownHeight
      value={value}
      onChangeText={onChangeText}
      onSelectOption={chosen => onChangeText?.(String(chosen))}
    >
      {suggestions}
    </ComboBox>
  )
}
