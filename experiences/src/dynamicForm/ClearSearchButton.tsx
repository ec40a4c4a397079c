/*
 * Draws a cross that can be pressed and gives it a translated name for screen readers, since the
 * symbol has no text. It holds no state: `onPress` has to empty the field.
 */
import { useTheme } from '@zelto/components/styled'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { CloseSymbol } from '@zelto/icons/handDrawnIcons'
import { messages } from '@zelto/translations/enrollment'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet } from 'react-native'

/**
 * The area that takes the press is 44 by 44, larger than the symbol in its centre.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  symbol: { fontSize: 20, lineHeight: 24, paddingLeft: 0, paddingRight: 0 },
})

/** The cross in a search field that empties it. */
export const ClearSearchButton = ({ onPress }: { onPress: () => void }) => (
  <PressTarget
    accessibilityLabel={useMessageText(messages.clearSearch)}
    onPress={onPress}
    style={styles.button}
  >
    <CloseSymbol style={[styles.symbol, { color: useTheme().tessorTextColorBase }]} />
  </PressTarget>
)
