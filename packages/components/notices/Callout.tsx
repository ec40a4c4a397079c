import { useAnnounced } from '@zelto/platform/announcements'
import { textPress } from '@zelto/platform/textPress'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { capitalize } from '@zelto/utils/texts'
import { type ComponentType, type ReactNode } from 'react'
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { Button, type ButtonProps } from '../buttons/Button'
import { SimpleBulletedListItem } from '../content/List'
import { useTheme } from '../styled'
import { plainText } from '../text/plainText'
import { fontFamily } from '../text/typography'
import { useMessageText } from '../text/useMessageText'

type Intent = 'default' | 'success' | 'danger' | 'warning' | 'info'
type Part = 'BackgroundColor' | 'BorderColor' | 'BorderWidth' | 'FontColor' | 'ButtonColor'

/** The theme's value for a part of a callout. Not every intent has a border colour. */
const themed = <Name extends Part>(theme: ThemeTokens, intent: Intent, part: Name) =>
  theme[`callout${capitalize(intent) as 'Default'}${part}`]

const textStyle = (theme: ThemeTokens, intent: Intent, type: 'Title' | 'Description'): TextStyle => ({
  color: themed(theme, intent, 'FontColor'),
  fontFamily: fontFamily(theme, 'calloutBaseText'),
  fontWeight: theme[`calloutBase${type}FontWeight`] as TextStyle['fontWeight'],
  fontSize: theme[`calloutBase${type}FontSize`],
  lineHeight: theme[`calloutBase${type}LineHeight`],
})

interface DescriptionLink {
  text: ZeltoIntlMessage
  /** Given back when the link is pressed. */
  anchorId: string
}

interface Props {
  /** The family of colours. */
  intent?: Intent
  /** The intent whose colour the title has, if not that of the callout. */
  titleIntent?: Intent
  title?: ZeltoIntlMessage
  titleVariables?: Record<string, unknown>
  description?: ZeltoIntlMessage
  /** What is announced in place of a description that changes by itself. */
  announcement?: string
  descriptionStyle?: StyleProp<TextStyle>
  /** Stands after the description. */
  descriptionNode?: ReactNode
  descriptionLinks?: DescriptionLink[]
  onDescriptionLinkClicked?: (anchorId: string) => void
  icon?: ComponentType<{ color: string; intent: Intent }>
  primaryActionProps?: ButtonProps
  secondaryActionProps?: ButtonProps
  containerStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

const Action = ({ intent, ...button }: Omit<ButtonProps, 'intent'> & { intent: Intent }) => {
  const theme = useTheme()
  const color = themed(theme, intent, 'ButtonColor')
  const isSolid = (button.appearance ?? 'solid') === 'solid'
  return (
    <Button
      {...button}
      // Buttons have fewer intents. The colours of the others are all set here.
      intent={intent as ButtonProps['intent']}
      size="small"
      width="none"
      style={[button.style, { borderColor: color }, isSolid && { backgroundColor: color }]}
      labelStyle={[button.labelStyle, !isSolid && { color: themed(theme, intent, 'FontColor') }]}
    />
  )
}

const LinkItem = ({
  text,
  style,
  onPress,
}: {
  text: ZeltoIntlMessage
  style: TextStyle
  onPress: () => void
}) => (
  <SimpleBulletedListItem>
    <Text {...textPress(onPress)} style={[style, { flexShrink: 1, textDecorationLine: 'underline' }]}>
      {useMessageText(text)}
    </Text>
  </SimpleBulletedListItem>
)

/** A notice in a box. Screen readers announce it when it tells of an error. */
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
  const titleText = useMessageText(title, titleVariables)
  const descriptionText = useMessageText(description)
  const isError = intent === 'danger'
  const announced = useAnnounced(
    isError ? [titleText, announcement ?? descriptionText].map(plainText).join('\n').trim() : undefined,
  )
  const descriptionLook = textStyle(theme, intent, 'Description')
  return (
    <View
      style={[
        {
          backgroundColor: themed(theme, intent, 'BackgroundColor'),
          borderColor: themed(theme, intent, 'BorderColor'),
          borderWidth: themed(theme, intent, 'BorderWidth') ?? theme.calloutBaseBorderWidth,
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
            <Icon color={themed(theme, intent, 'FontColor')} intent={intent} />
          </Flex>
        )}
        <FlexItem grow={1} shrink={1}>
          <Flex direction="column" align="flex-start" gap={1.5}>
            <View accessibilityRole={isError ? announced.accessibilityRole : undefined}>
              {!!titleText && <Text style={textStyle(theme, titleIntent, 'Title')}>{titleText}</Text>}
              {!!descriptionText && (
                <Text
                  // A browser would announce each change.
                  aria-live={announcement === undefined ? undefined : 'off'}
                  style={[descriptionLook, descriptionStyle]}
                >
                  {descriptionText}
                </Text>
              )}
              {descriptionNode}
              {descriptionLinks.map(({ text, anchorId }) => (
                <LinkItem
                  key={anchorId}
                  text={text}
                  style={descriptionLook}
                  onPress={() => onDescriptionLinkClicked?.(anchorId)}
                />
              ))}
            </View>
            {(primaryActionProps || secondaryActionProps) && (
              <Flex gap={1} wrap="wrap">
                {primaryActionProps && <Action {...primaryActionProps} intent={intent} />}
                {secondaryActionProps && (
                  <Action {...secondaryActionProps} intent={intent} appearance="outline" />
                )}
              </Flex>
            )}
          </Flex>
        </FlexItem>
      </Flex>
    </View>
  )
}
