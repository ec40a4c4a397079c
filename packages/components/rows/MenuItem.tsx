import { ArrowRight } from '@zelto/icons/svgIcons'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type MessageDescriptor } from '@zelto/translations/message'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ComponentProps, type ReactNode } from 'react'
import { type TextStyle, View } from 'react-native'
import { useTheme } from '../styled'
import { BodySpaced } from '../text/textFamily'

interface TextLook {
  /** Struck through and pale, for what is done. */
  hasStrike?: boolean
  textSize?: 'Small' | 'Large'
  /** Smaller and paler than the title. */
  lightSubtitleValue?: boolean
}

const textColor = (theme: ThemeTokens, { hasStrike, lightSubtitleValue }: TextLook) => {
  if (hasStrike) return theme.textColorDisabled
  return lightSubtitleValue ? theme.textColorSubtitle : theme.textBodySpacedColor
}

const fontSize = (theme: ThemeTokens, { textSize, lightSubtitleValue }: TextLook) => {
  if (lightSubtitleValue || textSize === 'Small') return theme.textBodySpacedSmallFontSize
  return textSize === 'Large' ? theme.textLabelLargeFontSize : theme.textBodySpacedFontSize
}

const textStyle = (theme: ThemeTokens, look: TextLook): TextStyle => ({
  color: textColor(theme, look),
  fontSize: fontSize(theme, look),
  textDecorationLine: look.hasStrike ? 'line-through' : 'none',
})

type TextProps = ComponentProps<typeof BodySpaced> & TextLook

export const MenuItemText = ({ hasStrike, textSize, lightSubtitleValue, style, ...rest }: TextProps) => (
  <BodySpaced {...rest} style={[textStyle(useTheme(), { hasStrike, textSize, lightSubtitleValue }), style]} />
)

export const MenuItemTextBold = ({ style, ...rest }: TextProps) => (
  <MenuItemText {...rest} style={[!rest.hasStrike && { fontWeight: 'bold' }, style]} />
)

interface Props extends TextLook {
  /** A plain text is shown as it is. */
  title: MessageDescriptor | string
  /** Stands under the title. */
  subtitleValue?: string
  /** Stands there while there is no value, and asks for one. */
  subtitleDefaultAction?: MessageDescriptor
  subElement?: ReactNode
  icon?: ReactNode
  onPress?: () => void
  disabled?: boolean
  noIndent?: boolean
  smallPadding?: boolean
  omitBorder?: boolean
  colorfulArrow?: boolean
}

/** A row that leads somewhere, as in a profile or in settings. */
export const MenuItem = ({
  title,
  subtitleValue,
  subtitleDefaultAction,
  subElement,
  icon,
  onPress,
  disabled,
  noIndent,
  smallPadding,
  omitBorder,
  colorfulArrow,
  hasStrike,
  textSize,
  lightSubtitleValue,
}: Props) => {
  const theme = useTheme()
  const look = { hasStrike, textSize }
  const iconSpace = smallPadding ? theme.menuItemSmallSpacingHeadingAlignment : theme.standardSpacingMedium
  return (
    <PressTarget
      disabled={disabled}
      onPress={onPress}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        marginLeft: noIndent ? 0 : theme.standardSpacingMedium,
        paddingVertical: smallPadding ? theme.standardSpacingSmallMedium : theme.standardSpacingMedium,
        paddingRight: theme.standardSpacingMedium,
        borderBottomWidth: omitBorder ? 0 : theme.dividerDefaultThickness,
        borderBottomColor: theme.dividerColor,
      }}
    >
      {icon}
      <View
        style={{
          flexGrow: 1,
          flexShrink: 1,
          flexBasis: 0,
          paddingLeft: icon ? iconSpace : 0,
          paddingRight: theme.standardSpacingSmall,
        }}
      >
        <MenuItemTextBold {...look} message={title} />
        {subtitleValue ? (
          <MenuItemText {...look} lightSubtitleValue={lightSubtitleValue}>
            {subtitleValue}
          </MenuItemText>
        ) : (
          subtitleDefaultAction && (
            <MenuItemTextBold
              {...look}
              message={subtitleDefaultAction}
              style={!hasStrike && { color: theme.textLinkColor }}
            />
          )
        )}
        {subElement}
      </View>
      <ArrowRight color={colorfulArrow ? theme.buttonSecondaryBackgroundColor : undefined} />
    </PressTarget>
  )
}
