import { ArrowRight } from '@zelto/icons/svgIcons'
import { type MessageDescriptor } from '@zelto/translations/message'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTheme } from '../styled'
import { MenuItemText, type MenuItemTextLook, MenuItemTextBold } from './menuItemTexts'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
})

interface SubtitleProps extends MenuItemTextLook {
  /** The current value, shown below the title. */
  subtitleValue?: string
  /** Makes the `subtitleValue` small and pale. */
  lightSubtitleValue?: boolean
  /** Shown in place of a missing `subtitleValue`, such as "Add a phone number". */
  subtitleDefaultAction?: MessageDescriptor
}

const Subtitle = ({
  subtitleValue,
  lightSubtitleValue,
  subtitleDefaultAction,
  ...textLook
}: SubtitleProps) => {
  const { textLinkColor } = useTheme()
  if (subtitleValue)
    return (
      <MenuItemText {...textLook} lightSubtitleValue={lightSubtitleValue}>
        {subtitleValue}
      </MenuItemText>
    )
  if (!subtitleDefaultAction) return null
  return (
    <MenuItemTextBold
      {...textLook}
      message={subtitleDefaultAction}
      style={!textLook.hasStrike && { color: textLinkColor }}
    />
  )
}

interface Props extends SubtitleProps {
  /** A string is shown as it is. */
  title: MessageDescriptor | string
  /** Shown below the title and the subtitle. */
  subElement?: ReactNode
  /** Shown before the texts. */
  icon?: ReactNode
  onPress?: () => void
  disabled?: boolean
  /** Leaves out the margin before the row. */
  noIndent?: boolean
  /** Makes the row less high, and leaves less space after the icon. */
  smallPadding?: boolean
  /** Leaves out the line below the row. */
  omitBorder?: boolean
  /** Gives the arrow the colour of buttons. By default it is grey. */
  colorfulArrow?: boolean
}

/** A row with a title, a value below it and an arrow, which opens something: a part of the profile, for example. */
export const MenuItem = ({
  title,
  subElement,
  icon,
  onPress,
  disabled,
  noIndent,
  smallPadding,
  omitBorder,
  colorfulArrow,
  ...subtitle
}: Props) => {
  const theme = useTheme()
  const { hasStrike, textSize } = subtitle
  const space = smallPadding
    ? {
        aboveAndBelow: theme.standardSpacingSmallMedium,
        afterIcon: theme.menuItemSmallSpacingHeadingAlignment,
      }
    : { aboveAndBelow: theme.standardSpacingMedium, afterIcon: theme.standardSpacingMedium }
  return (
    <PressTarget
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.row,
        {
          marginLeft: noIndent ? 0 : theme.standardSpacingMedium,
          paddingVertical: space.aboveAndBelow,
          paddingRight: theme.standardSpacingMedium,
          borderBottomWidth: omitBorder ? 0 : theme.dividerDefaultThickness,
          borderBottomColor: theme.dividerColor,
        },
      ]}
    >
      {icon}
      <View
        style={[
          styles.texts,
          { paddingLeft: icon ? space.afterIcon : 0, paddingRight: theme.standardSpacingSmall },
        ]}
      >
        <MenuItemTextBold hasStrike={hasStrike} textSize={textSize} message={title} />
        <Subtitle {...subtitle} />
        {subElement}
      </View>
      <ArrowRight color={colorfulArrow ? theme.buttonSecondaryBackgroundColor : undefined} />
    </PressTarget>
  )
}
