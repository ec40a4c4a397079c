import { AppText } from '@zelto/theme/AppText'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet } from 'react-native'
import FooterBar from '../../components/layout/FooterBar'

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 0, paddingVertical: 0 },
  button: {
    flex: 1,
    minHeight: Sizes.BTN_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: Space[3],
  },
  label: { textAlign: 'center', marginHorizontal: Space[4] },
})

interface Props {
  /** What a press does with the sheet of topics. */
  action: 'open' | 'close'
  isDisabled?: boolean
  onPress: () => void
}

/**
 * The button at the bottom of the troubleshooting chat. The sheet of topics lies above the button that opens it, and has one at
 * the same place that closes it.
 */
export const TopicsSheetButton = ({ action, isDisabled = false, onPress }: Props) => (
  <FooterBar style={styles.bar}>
    <PressTarget
      disabled={isDisabled}
      aria-expanded={action === 'close'}
      pressedOpacity={0.5}
      onPress={onPress}
      style={styles.button}
    >
      <AppText
        bold
        color={isDisabled ? 'carbonGray600' : 'oxygenBlue700'}
        message={action === 'close' ? messages.close : messages.structuredChatStart}
        style={styles.label}
      />
    </PressTarget>
  </FooterBar>
)
