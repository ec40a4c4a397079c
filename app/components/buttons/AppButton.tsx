import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Palette } from '@zelto/theme/palette'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { PressTarget, type PressTargetProps } from '@zelto/ui-kit/behaviour/PressTarget'
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

interface Look {
  /** Without it, only the label is visible. */
  frame?: ViewStyle
  label: TextStyle
  spinner: 'light' | 'dark'
}

const filled: Look = {
  frame: { backgroundColor: Theme.primaryColor },
  label: { color: Theme.primaryLabelColor },
  spinner: 'light',
}

const LOOKS = {
  primary: filled,
  primaryLight: {
    frame: { backgroundColor: Theme.primaryLightColor },
    label: { color: Theme.primaryLightLabelColor },
    spinner: 'dark',
  },
  secondary: {
    frame: { backgroundColor: 'transparent', borderWidth: 1, borderColor: Colors.calciumBlue300 },
    label: { color: Theme.secondaryLabelColor },
    spinner: 'dark',
  },
  secondaryLight: {
    frame: { backgroundColor: 'transparent', borderWidth: 2, borderColor: Theme.secondaryLightBorderColor },
    label: { color: Theme.secondaryLightLabelColor },
    spinner: 'light',
  },
  secondaryDanger: {
    frame: { backgroundColor: 'transparent', borderWidth: 1, borderColor: Colors.ironRed700 },
    label: { color: Colors.ironRed700 },
    spinner: 'dark',
  },
  dailyTrackingEnter: {
    ...filled,
    frame: { ...filled.frame, borderRadius: 0.7 * Sizes.CARD_RADIUS },
  },
  plainText: {
    label: { color: Theme.linkColor, backgroundColor: 'transparent', paddingHorizontal: 0 },
    spinner: 'dark',
  },
} satisfies Record<string, Look>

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
  disabledFrame: { backgroundColor: Palette['oxygen-l3'] },
  disabledLabel: { color: Palette.carbon },
})

export interface AppButtonProps extends Omit<PressTargetProps, 'onPress' | 'children'> {
  type?: keyof typeof LOOKS
  label?: string
  /** Shown instead of `label`. */
  labelMessage?: MessageDescriptor
  labelStyle?: StyleProp<TextStyle>
  allowFontScaling?: boolean
  onPress?: () => void
  isLoading?: boolean
  isDisabled?: boolean
  /** Says what is missing, for example. */
  onDisabledPress?: () => void
  disabled?: boolean
}

/**
 * The button of the app's own screens. `type` decides about its colours. Three props say that it isn't ready:
 *
 * | prop         | the button                        | a press calls                   |
 * | ------------ | --------------------------------- | ------------------------------- |
 * | `isDisabled` | is pale                           | `onDisabledPress`, if it is set |
 * | `isLoading`  | shows a spinner instead of a text | `onPress`, as always            |
 * | `disabled`   | keeps its colours                 | nothing                         |
 */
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
  disabled = false,
  ...pressTargetProps
}: AppButtonProps) => {
  const look: Partial<Look> = LOOKS[type] ?? {}
  const message = useMessageText(labelMessage)
  const text = labelMessage ? message : label
  const handlePress = isDisabled ? onDisabledPress : onPress
  const spokenLabel = useMessageText(messages.accessibilityButtonLabel, { label: text })
  return (
    <PressTarget
      accessibilityLabel={text ? spokenLabel : undefined}
      aria-busy={isLoading}
      disabled={disabled || (isDisabled && !onDisabledPress)}
      pressedOpacity={0.7}
      {...pressTargetProps}
      onPress={() => handlePress?.()}
      style={[styles.frame, look.frame, style, isDisabled && styles.disabledFrame]}
    >
      {isLoading ? (
        <CenteredActivityIndicator aria-hidden size="large" color={look.spinner} />
      ) : (
        <AppText
          allowFontScaling={allowFontScaling}
          message={labelMessage}
          style={[styles.label, look.label, labelStyle, isDisabled && styles.disabledLabel]}
        >
          {labelMessage ? undefined : label}
        </AppText>
      )}
    </PressTarget>
  )
}

export default AppButton
