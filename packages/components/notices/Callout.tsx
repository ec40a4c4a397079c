import { useAnnounced } from '@zelto/platform/announcements'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { type ComponentType, type ReactNode } from 'react'
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { type ButtonProps } from '../buttons/Button'
import { useTheme } from '../styled'
import { plainText } from '../text/plainText'
import { useMessageText } from '../text/useMessageText'
import { CalloutAction } from './CalloutAction'
import { CalloutLink } from './CalloutLink'
import { type CalloutIntent, getCalloutColors, getCalloutTextStyle } from './calloutLook'

interface Props {
  /** What the callout is about: it chooses the colours. */
  intent?: CalloutIntent
  /** Gives the title the colour of another intent. */
  titleIntent?: CalloutIntent
  title?: ZeltoIntlMessage
  /** The values for the placeholders in the title. */
  titleVariables?: Record<string, unknown>
  description?: ZeltoIntlMessage
  /** Announced by screen readers in place of a description that keeps changing, such as "3 minutes ago". */
  announcement?: string
  descriptionStyle?: StyleProp<TextStyle>
  /** Shown after the description. */
  descriptionNode?: ReactNode
  /** Links below the description. The `anchorId` tells `onDescriptionLinkClicked` which one was pressed. */
  descriptionLinks?: { text: ZeltoIntlMessage; anchorId: string }[]
  onDescriptionLinkClicked?: (anchorId: string) => void
  icon?: ComponentType<{ color: string; intent: CalloutIntent }>
  primaryActionProps?: ButtonProps
  secondaryActionProps?: ButtonProps
  /** Added to the box, before `style`. */
  containerStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

/** A notice in a coloured box, with up to two buttons. Screen readers announce it if its intent is "danger". */
export const Callout = ({
  intent = 'danger',
  titleIntent = intent,
  title,
  titleVariables,
  description,
  announcement,
  descriptionStyle,
  descriptionNode,
  descriptionLinks = [],
  onDescriptionLinkClicked,
  icon: Icon,
  primaryActionProps,
  secondaryActionProps,
  containerStyle,
  style,
}: Props) => {
  const theme = useTheme()
  const colors = getCalloutColors(theme, intent)
  const titleText = useMessageText(title, titleVariables)
  const descriptionText = useMessageText(description)
  const descriptionLook = getCalloutTextStyle(theme, intent, 'Description')

  const isAnnounced = intent === 'danger'
  const announcedText = [titleText, announcement ?? descriptionText].map(plainText).join('\n').trim()
  const { accessibilityRole } = useAnnounced(isAnnounced ? announcedText : undefined)
  return (
    <View
      style={[
        {
          backgroundColor: colors.background,
          borderColor: colors.border,
          borderWidth: colors.borderWidth,
          borderRadius: theme.calloutBaseBorderRadius,
          paddingHorizontal: theme.calloutBaseContainerHorizontalPadding,
          paddingVertical: theme.calloutBaseContainerVerticalPadding,
        },
        containerStyle,
        style,
      ]}
    >
      <Flex gap={2.5}>
        {Icon && (
          <Flex direction="column" align="center" justify="center">
            <Icon color={colors.text} intent={intent} />
          </Flex>
        )}
        <FlexItem grow={1} shrink={1}>
          <Flex direction="column" align="flex-start" gap={1.5}>
            <View accessibilityRole={isAnnounced ? accessibilityRole : undefined}>
              {!!titleText && (
                <Text style={getCalloutTextStyle(theme, titleIntent, 'Title')}>{titleText}</Text>
              )}
              {!!descriptionText && (
                <Text
                  // Without "off", a browser announces each change of the description, although there is an `announcement`.
                  aria-live={announcement === undefined ? undefined : 'off'}
                  style={[descriptionLook, descriptionStyle]}
                >
                  {descriptionText}
                </Text>
              )}
              {descriptionNode}
              {descriptionLinks.map(({ text, anchorId }) => (
                <CalloutLink
                  key={anchorId}
                  text={text}
                  style={descriptionLook}
                  onPress={() => onDescriptionLinkClicked?.(anchorId)}
                />
              ))}
            </View>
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
