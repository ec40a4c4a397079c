/*
 * Renders a rounded tag whose look comes from theme tokens, with an optional dismiss button after
 * the label. The colour name selects a pair of tokens, one for the font and one for the
 * background, and the close symbol takes the font colour too. The tag holds no state: a press only
 * calls `onDismiss`, and the caller has to stop rendering the tag.
 */
import { CloseSymbol } from '@zelto/icons/svgIcons'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { useId } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { IconButton } from '../buttons/IconButton'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'

/**
 * The values are the middle part of theme token names, so "green" leads to `chicletGreenFontColor`
 * and `chicletGreenBackgroundColor`. A new colour needs both tokens in the theme.
 */
const COLORS = { green: 'Green', orange: 'Orange', purple: 'Purple', red: 'Red', blue: 'Blue' } as const

interface Props {
  label: ZeltoIntlMessage
  color?: keyof typeof COLORS
  /** Adds a button that removes the tag. */
  onDismiss?: () => void
  /**
   * Merged after the tag's own styles, so it can override them, the background included.
   */
  style?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
}

/** A coloured tag. */
export const Chiclet = ({ label, color = 'purple', onDismiss, style, labelStyle }: Props) => {
  const theme = useTheme()
  const fontColor = theme[`chiclet${COLORS[color]}FontColor`]
  const padding = theme.chicletBasePaddingHorizontal
  // Links the dismiss button to this tag's label, so a screen reader can tell which tag the button
  // belongs to.
  const labelId = useId()
  // The button's padding of 12 is cancelled by its margin of -12: the area to press grows, but the
  // tag doesn't. Change both together.
  return (
    <View
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          borderRadius: theme.chicletBaseBorderRadius,
          paddingVertical: theme.chicletBasePaddingVertical,
          paddingHorizontal: padding,
          marginVertical: theme.chicletBaseMarginVertical,
          marginHorizontal: theme.chicletBaseMarginHorizontal,
          backgroundColor: theme[`chiclet${COLORS[color]}BackgroundColor`],
        },
        style,
      ]}
    >
      <Base
        nativeID={labelId}
        style={[
          {
            flexShrink: 1,
            color: fontColor,
            fontSize: theme.chicletBaseTextFontSize,
            lineHeight: theme.chicletBaseTextLineHeight,
            fontWeight: theme.chicletBaseTextFontWeight as TextStyle['fontWeight'],
          },
          labelStyle,
        ]}
      >
        {useMessageText(label)}
      </Base>
      {onDismiss && (
        <IconButton
          appearance="link"
          labelMessage={messages.dismiss}
          // Several tags may stand side by side.
          aria-describedby={labelId}
          onPress={onDismiss}
          icon={
            <CloseSymbol
              style={{
                color: fontColor,
                fontSize: 0.67 * theme.chicletBaseTextFontSize,
                paddingLeft: padding / 2,
                paddingRight: 0,
              }}
            />
          }
          // Larger for the finger than for the eye.
          style={{ paddingVertical: 12, paddingHorizontal: 12, margin: -12 }}
        />
      )}
    </View>
  )
}
