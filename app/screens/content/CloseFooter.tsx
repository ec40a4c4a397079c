/*
 * Draws a row with a hairline above it and one button at its start, which passes a press on to the
 * caller's `onClose`. It keeps no state, so closing is up to the caller.
 */
import { CloseSymbol } from '@zelto/icons/handDrawn/CloseSymbol'
import { Colors } from '@zelto/theme/colors'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { intlFormatMessage } from '@zelto/utils/messages'
import { StyleSheet, View } from 'react-native'

/**
 * The button takes at least 64 by 48 around a symbol of 24, which leaves more room to press.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.carbonGray500,
  },
  button: { minWidth: 64, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  cross: { color: Colors.carbonGray900, fontSize: 24, lineHeight: 24 },
})

/** A bar at the bottom of a modal, with a button that closes it. */
export const CloseFooter = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.footer}>
    <PressTarget
      accessibilityLabel={intlFormatMessage(messages.close)}
      pressedOpacity={0.7}
      onPress={onClose}
      style={styles.button}
    >
      <CloseSymbol style={styles.cross} />
    </PressTarget>
  </View>
)
