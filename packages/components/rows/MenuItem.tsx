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
  /** Whether `subtitleValue` is small and pale. */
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
  /** Lets the row begin at the left edge. */
  noIndent?: boolean
  /** Makes the row lower. */
  smallPadding?: boolean
  /** Leaves out the line below the row. */
  omitBorder?: boolean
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
  const iconSpace = smallPadding ? theme.menuItemSmallSpacingHeadingAlignment : theme.standardSpacingMedium
  return (
    <PressTarget
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.row,
        {
          marginLeft: noIndent ? 0 : theme.standardSpacingMedium,
          paddingVertical: smallPadding ? theme.standardSpacingSmallMedium : theme.standardSpacingMedium,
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
          { paddingLeft: icon ? iconSpace : 0, paddingRight: theme.standardSpacingSmall },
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
