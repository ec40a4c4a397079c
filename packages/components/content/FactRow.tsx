import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { capitalize } from '@zelto/utils/texts'
import { type ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Body, HelperText } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'

/** Else long words wouldn't fit beside the value. */
const MAX_FONT = 1.4

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    borderBottomWidth: 1,
  },
  label: { flexShrink: 1 },
  value: {
    ...getFontFamilyAndWeight('Standard', 'bold'),
    flexShrink: 0,
    maxWidth: '60%',
    textAlign: 'right',
  },
})

interface Props {
  label: ZeltoIntlMessage
  /** Stands below the label. */
  notes?: ZeltoIntlMessage
  /** How much there is of it. */
  value?: ReactNode
  /** The size of the texts. */
  textStyle: TextStyle
  labelStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

/** A row of a table of nutrients or ingredients. */
export const FactRow = ({ label, notes = '', value, textStyle, labelStyle, style }: Props) => {
  const labelText = capitalize(useMessageText(label))
  const notesText = useMessageText(notes)
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.label, labelStyle]}>
        {!!labelText && (
          <Body maxFontSizeMultiplier={MAX_FONT} style={textStyle}>
            {labelText}
          </Body>
        )}
        {!!notesText && <HelperText>{notesText}</HelperText>}
      </View>
      {!!value && (
        <Body maxFontSizeMultiplier={MAX_FONT} style={[textStyle, styles.value]}>
          {value}
        </Body>
      )}
    </View>
  )
}
