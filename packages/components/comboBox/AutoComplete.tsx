import { containsText } from '@zelto/utils/texts'
import { useMemo } from 'react'
import { useTheme } from '../styled'
import { Body } from '../text/textFamily'
import { ComboBox, type ComboBoxProps } from './ComboBox'

interface Props extends Pick<
  ComboBoxProps,
  'accessibilityLabel' | 'placeholderMessage' | 'emptyResultsMessage' | 'hasError'
> {
  data: readonly string[]
  value?: string
  onChangeText?: (text: string) => void
}

/** A text field that offers the texts of a list which contain what is typed. */
export const AutoComplete = ({ data, value = '', onChangeText, ...comboBox }: Props) => {
  const theme = useTheme()
  const rows = useMemo(() => {
    const style = {
      padding: theme.autocompletePadding,
      fontWeight: theme.autocompleteFontWeight as '400',
      borderBottomWidth: theme.dividerDefaultThickness,
      borderBottomColor: theme.dividerColor,
    }
    return data
      .filter(entry => containsText(entry, value))
      .map((entry, index) => (
        // Rows are known by their place.
        <Body key={index} style={style}>
          {entry}
        </Body>
      ))
  }, [data, value, theme])
  return (
    <ComboBox
      {...comboBox}
      isThick
      limitDropdownHeight
      value={value}
      onChangeText={onChangeText}
      onSelectOption={chosen => onChangeText?.(String(chosen))}
    >
      {rows}
    </ComboBox>
  )
}
