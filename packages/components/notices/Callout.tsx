import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { type ComponentType } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { type ButtonProps } from '../buttons/Button'
import { cardStyle } from '../cards/Card'
import { useTheme } from '../styled'
import { CalloutAction } from './CalloutAction'
import { type CalloutIntent, getCalloutColors } from './calloutLook'
import { CalloutTexts, type CalloutTextsProps } from './CalloutTexts'

interface Props extends CalloutTextsProps {
  /** What the callout is about: it chooses the colours. */
  intent?: CalloutIntent
  /** Shown before the texts. */
  icon?: ComponentType<{ color: string; intent: CalloutIntent }>
  /** The first button below the texts. */
  primaryActionProps?: ButtonProps
  /** The second button, which is only outlined. */
  secondaryActionProps?: ButtonProps
  style?: StyleProp<ViewStyle>
  /** Another name for `style`, kept for websites. If both are given, `style` wins. */
  containerStyle?: StyleProp<ViewStyle>
}

/** A notice in a coloured box, with up to two buttons. Screen readers announce it if its intent is "danger". */
export const Callout = ({
  intent = 'danger',
  icon: Icon,
  primaryActionProps,
  secondaryActionProps,
  style,
  containerStyle,
  ...texts
}: Props) => {
  const theme = useTheme()
  const colors = getCalloutColors(theme, intent)
  const box = {
    backgroundColor: colors.background,
    borderColor: colors.border,
    borderWidth: colors.borderWidth,
    borderRadius: theme.calloutBaseBorderRadius,
    paddingHorizontal: theme.calloutBaseContainerHorizontalPadding,
    paddingVertical: theme.calloutBaseContainerVerticalPadding,
  }
  return (
    <View style={[box, intent === 'offer' && cardStyle(theme), containerStyle, style]}>
      <Flex gap={2.5}>
        {Icon && (
          <Flex direction="column" align="center" justify="center">
            <Icon color={colors.text} intent={intent} />
          </Flex>
        )}
        <FlexItem grow={1} shrink={1}>
          <Flex direction="column" align="flex-start" gap={1.5}>
            <CalloutTexts {...texts} intent={intent} />
            {(primaryActionProps || secondaryActionProps) && (
              <Flex gap={1} wrap="wrap">
                {primaryActionProps && <CalloutAction {...primaryActionProps} intent={intent} />}
                {secondaryActionProps && (
                  <CalloutAction {...secondaryActionProps} intent={intent} appearance="outline" />
                )}
              </Flex>
            )}
          </Flex>
        </FlexItem>
      </Flex>
    </View>
  )
}
