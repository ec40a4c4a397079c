import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Palette } from '@zelto/theme/palette'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { PressTarget, type PressTargetProps } from '@zelto/ui-kit/behaviour/PressTarget'
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { type Look, LOOKS } from './buttonLooks'

const styles = StyleSheet.create({
  frame: {
    flexGrow: 0,
    flexShrink: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Sizes.BTN_RADIUS,
    minHeight: Sizes.BTN_HEIGHT,
    // Keeps labels of several lines away from the edges.
    paddingVertical: Space[2],
  },
  label: {
    ...FontWeight.semibold,
    fontSize: FontSize[6],
    textAlign: 'center',
    paddingHorizontal: Sizes.GUTTER_SIZE,
  },
  paleFrame: { backgroundColor: Palette['oxygen-l3'], boxShadow: [] },
  paleLabel: { color: Palette.carbon },
})

export interface AppButtonProps extends Omit<PressTargetProps, 'onPress' | 'disabled' | 'children'> {
  type?: keyof typeof LOOKS
  label?: string
  /** Shown instead of `label`. */
  labelMessage?: MessageDescriptor
  labelStyle?: StyleProp<TextStyle>
  allowFontScaling?: boolean
  onPress?: () => void
  /** Shows a spinner instead of the text. Presses still call `onPress`, unless `isDisabled` is set, too. */
  isLoading?: boolean
  /** Makes the button pale. Presses call `onDisabledPress` instead of `onPress`. */
  isDisabled?: boolean
  /** Says what is missing, for example. Without it, a disabled button can't be pressed. */
  onDisabledPress?: () => void
  /** A disabled button looks like any other one, for example while it shows a spinner. */
  keepsColorsWhenDisabled?: boolean
}

/** The button of the app's own screens. `type` decides about its colours. */
const AppButton = ({
  type = 'primary',
  label,
  labelMessage,
  style,
  labelStyle,
  isLoading = false,
  allowFontScaling,
  onPress,
  isDisabled = false,
  onDisabledPress,
  keepsColorsWhenDisabled = false,
  ...pressTargetProps
}: AppButtonProps) => {
  const look: Partial<Look> = LOOKS[type] ?? {}
  const message = useMessageText(labelMessage)
  const text = labelMessage ? message : label
  const isPale = isDisabled && !keepsColorsWhenDisabled
  const handlePress = isDisabled ? onDisabledPress : onPress
  const spokenLabel = useMessageText(messages.accessibilityButtonLabel, { label: text })
  return (
    <PressTarget
      accessibilityLabel={text ? spokenLabel : undefined}
      aria-busy={isLoading}
      disabled={isDisabled && !onDisabledPress}
      pressedOpacity={0.7}
      {...pressTargetProps}
      onPress={() => handlePress?.()}
      style={[styles.frame, look.frame, style, isPale && styles.paleFrame]}
    >
      {isLoading ? (
        <CenteredActivityIndicator aria-hidden size="large" color={look.spinner} />
      ) : (
        <AppText
          allowFontScaling={allowFontScaling}
          message={labelMessage}
          style={[styles.label, look.label, labelStyle, isPale && styles.paleLabel]}
        >
          {labelMessage ? undefined : label}
        </AppText>
      )}
    </PressTarget>
  )
}

export default AppButton
