/*
 * Lays out a navigation bar in three parts, with a title or other content between two optional
 * side elements, and supplies the buttons for those sides. `BackButton` is a `BarButton` with a
 * fixed icon and label, and `BarButton` adds the touch area and pressed look that they share. The
 * bar holds no state: what a press does is up to the caller.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Theme } from '@zelto/theme/theme'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ComponentProps, type ReactElement, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ChevronLeft } from '../pictures/appIcons'

/** Of the buttons in the bar. */
export const iconColor = { default: Colors.oxygenBlue700, disabled: Colors.carbonGray300 }

/** How far around a button of the bar a touch still counts. */
export const backButtonHitSlop = 10

/**
 * Both sides take 15% and are rendered even when empty, so the middle stays centred with a button
 * on one side only. In a bar 400 wide, the sides get 60 each and the middle 280.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: Sizes.NAVIGATION_BAR_HEIGHT_FIXED,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Theme.navigationBarBg,
  },
  left: { flexBasis: '15%', alignItems: 'flex-start' },
  center: { flex: 1, alignItems: 'center' },
  right: { flexBasis: '15%', alignItems: 'flex-end' },
  label: { fontSize: FontSize[6], lineHeight: FontSize[7] },
  back: { paddingLeft: 4 },
})

interface BarButtonProps extends Pick<ComponentProps<typeof PressTarget>, 'onPress' | 'style' | 'children'> {
  /**
   * Translated by a hook while `BarButton` renders, so that has to be used as a component, not
   * called as a plain function.
   */
  labelMessage: MessageDescriptor
}

/** Has an icon, and a name for screen readers. */
export const BarButton = ({ labelMessage, ...button }: BarButtonProps) => (
  <PressTarget
    accessibilityLabel={useMessageText(labelMessage)}
    hitSlop={backButtonHitSlop}
    pressedOpacity={0.6}
    {...button}
  />
)

export const BackButton = ({ onPress }: { onPress: () => void }) => (
  <BarButton labelMessage={messages.back} onPress={onPress} style={styles.back}>
    <ChevronLeft color={iconColor.default} />
  </BarButton>
)

interface Props {
  left?: ReactElement
  right?: ReactElement
  /**
   * Wins over `center` if both are given. An empty string counts as no label, so `center` is shown
   * then.
   */
  label?: string
  /** Stands in the middle if there is no label. */
  center?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** The bar above a page that fills the screen. */
export const PANavigationBar = ({ left, right, label, center, style }: Props) => (
  <View style={[styles.bar, style]}>
    <View style={styles.left}>{left}</View>
    <View style={styles.center}>
      {label ? (
        <AppText type="h2" alignment="center" style={styles.label}>
          {label}
        </AppText>
      ) : (
        center
      )}
    </View>
    <View style={styles.right}>{right}</View>
  </View>
)
