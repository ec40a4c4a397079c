import { CloseSymbol } from '@zelto/icons/svgIconsIndex'
import { designTokens } from '@zelto/tokens/designTokens'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet, View } from 'react-native'
import { useTheme } from '../styled'
import { Heading } from '../text/tessorText'
import { useMessageText } from '../text/useMessageText'

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 44, borderBottomWidth: 2 },
  side: { width: 40, minHeight: 40, alignItems: 'center', justifyContent: 'center' },
  title: { ...getFontFamilyAndWeight('Standard', '600'), flex: 1, textAlign: 'center' },
})

interface Props {
  title: string
  onClose: () => void
}

/** The top of the page with a dropdown's options: a button that closes the page, and the title. */
export const OptionListHeader = ({ title, onClose }: Props) => (
  <View style={[styles.header, { borderBottomColor: useTheme().dividerColor }]}>
    <PressTarget accessibilityLabel={useMessageText(messages.close)} onPress={onClose} style={styles.side}>
      <CloseSymbol style={{ color: designTokens.primitives.color.carbonGray700, fontSize: 22 }} />
    </PressTarget>
    <Heading size={3} style={styles.title}>
      {title}
    </Heading>
    {/* As wide as the button, so that the title is in the middle. */}
    <View style={styles.side} />
  </View>
)
