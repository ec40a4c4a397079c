import { followLink } from '@zelto/platform/links/followLink'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { Text, type TextStyle } from 'react-native'
import { useTheme } from '../styled'
import { fontFamily } from '../text/typography'

type TileColor = Extract<keyof ThemeTokens, `linkTile${string}${'Background' | 'Text' | 'TextColor'}`>

interface Props {
  title: string
  /** The address that a press opens. Ignored if there is an `onTilePress`. */
  url?: string
  /** Names of theme tokens. */
  backgroundColor?: TileColor
  labelColor?: TileColor
  onTilePress?: () => void
}

/** A coloured button or link that fills its parent. */
export const LinkTile = ({
  title,
  url,
  backgroundColor = 'linkTileDefaultBackground',
  labelColor = 'linkTileDefaultTextColor',
  onTilePress,
}: Props) => {
  const theme = useTheme()
  const open = () => {
    if (onTilePress) onTilePress()
    else if (url) followLink(url)
  }
  return (
    <PressTarget
      accessibilityRole={url && !onTilePress ? 'link' : 'button'}
      onPress={open}
      style={{
        width: '100%',
        flexGrow: 1,
        padding: 5,
        borderRadius: theme.roundedContainerBorderRadius,
        backgroundColor: theme[backgroundColor],
      }}
    >
      <Text
        // Larger letters would break long words in the middle.
        maxFontSizeMultiplier={1.4}
        style={{
          margin: 10,
          color: theme[labelColor],
          fontFamily: fontFamily(theme, 'linkTile'),
          fontSize: theme.linkTileFontSize,
          fontWeight: theme.linkTileFontWeight as TextStyle['fontWeight'],
        }}
      >
        {title}
      </Text>
    </PressTarget>
  )
}
