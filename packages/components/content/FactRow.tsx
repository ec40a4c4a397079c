import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Body, HelperText } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'

/** The texts grow less with the phone's font size than others, so that long words fit beside the value. */
const MAX_FONT_GROWTH = 1.4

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
  /** A smaller text below the label. */
  notes?: ZeltoIntlMessage
  /** The amount, at the right. */
  value?: ReactNode
  /** The font size and so on, for the label and the value. */
  textStyle: TextStyle
  labelStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

/** A row in a table of nutrients or ingredients. */
export const FactRow = ({ label, notes = '', value, textStyle, labelStyle, style }: Props) => {
  const labelMessage = useMessageText(label)
  // Only the first letter changes. In "2 T honey" the T is a tablespoon, and "t" would be a teaspoon.
  const labelText = labelMessage.charAt(0).toUpperCase() + labelMessage.slice(1)
  const notesText = useMessageText(notes)
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.label, labelStyle]}>
        {!!labelText && (
          <Body maxFontSizeMultiplier={MAX_FONT_GROWTH} style={textStyle}>
            {labelText}
          </Body>
        )}
        {!!notesText && <HelperText>{notesText}</HelperText>}
      </View>
      {!!value && (
        <Body maxFontSizeMultiplier={MAX_FONT_GROWTH} style={[textStyle, styles.value]}>
          {value}
        </Body>
      )}
    </View>
  )
}
