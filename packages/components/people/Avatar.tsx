/*
 * Draws a circle of a fixed size that holds either a picture or initials. With an address, the
 * picture is tried first; when loading fails, a flag in the state brings in the initials, and the
 * caller hears of the error as well. The side of the circle also determines the size of the
 * letters.
 */
import { messages } from '@zelto/translations/messages'
import { type ComponentProps, useState } from 'react'
import { Image, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { fontFamily } from '../text/typography'
import { useMessageText } from '../text/useMessageText'

const SIDES = { xs: 24, sm: 36, md: 48, lg: 72, xl: 144 }

/**
 * Takes the first character of each word, however many there are. Spaces at the ends yield empty
 * words, which add nothing: " alpha  beta" splits into "", "alpha" and "beta" and gives "AB".
 */
const initialsOf = (name: string) =>
  name
    .split(/\s+/)
    .map(word => word.charAt(0).toUpperCase())
    .join('')

interface Props {
  /** Gives the initials, which are shown where there is no picture. */
  username?: string
  /**
   * An empty address counts as no picture.
   */
  imageUrl?: string
  /**
   * Called in addition to the change to initials, not instead of it.
   */
  onError?: ComponentProps<typeof Image>['onError']
  size?: keyof typeof SIDES
  /**
   * Applied last, so it can override the look of the circle. The letters still follow `size`, even
   * if a width is given here.
   */
  style?: StyleProp<ViewStyle>
}

/** The round picture of a person. */
export const Avatar = ({ username = '', imageUrl, onError, size = 'md', style }: Props) => {
  const theme = useTheme()
  const [hasFailed, setFailed] = useState(false)
  const label = useMessageText(messages.avatarLabel, { username })
  const side = SIDES[size]
  // Their number scales the font below: three letters give 3 / 3 = 1, four give 3 / 4 = 0.75.
  // Without letters, 3 / 0 is Infinity, which `Math.min` limits to 1.
  const initials = initialsOf(username)
  const hasPicture = !!imageUrl && !hasFailed
  return (
    <View
      style={[
        {
          width: side,
          height: side,
          borderRadius: side,
          borderWidth: 1,
          borderColor: theme.avatarBaseBorderColor,
          overflow: 'hidden',
        },
        !hasPicture && {
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: theme.avatarBaseBackgroundColor,
        },
        style,
      ]}
    >
      {hasPicture ? (
        <Image
          accessible
          accessibilityRole="image"
          accessibilityLabel={label}
          source={{ uri: imageUrl }}
          resizeMode="cover"
          onError={event => {
            setFailed(true)
            onError?.(event)
          }}
          style={{ width: '100%', height: '100%' }}
        />
      ) : (
        <Text
          selectable={false}
          // The circle has a fixed size.
          allowFontScaling={false}
          style={{
            color: theme.avatarBaseTextColor,
            fontFamily: fontFamily(theme, 'avatarBase'),
            fontWeight: theme.avatarBaseFontWeight as TextStyle['fontWeight'],
            fontSize:
              (side / theme.avatarBaseFontSizeDivisor) *
              theme.avatarBaseFontSizeMultiplier *
              // More than three letters need smaller ones to fit.
              Math.min(1, 3 / initials.length),
          }}
        >
          {initials}
        </Text>
      )}
    </View>
  )
}
