/*
 * Shows a cross as a text character, not as a drawing.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'

const CROSS = '\u2715'

const styles = StyleSheet.create({
  cross: {
    color: '#fff',
    textAlign: 'center',
    lineHeight: 14,
    fontSize: 16,
    fontWeight: 'bold',
    paddingLeft: 10,
    paddingRight: 5,
  },
})

/**
 * The caller's `style` comes last, so its values replace the defaults.
 */
export const CloseSymbol = ({ style }: { style?: StyleProp<TextStyle> }) => (
  <Text style={[styles.cross, style]}>{CROSS}</Text>
)
