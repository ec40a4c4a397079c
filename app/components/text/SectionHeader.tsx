import { IconTile } from '@zelto/components/labels/IconTile'
import { AppText } from '@zelto/theme/AppText'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Separator } from '@zelto/theme/Separator'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { useHasRoomForIcons } from '@zelto/theme/useHasRoomForIcons'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'

const styles = StyleSheet.create({
  margin: { marginBottom: Space[3] },
  gutters: { paddingHorizontal: Sizes.GUTTER_SIZE_LARGE },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Space[3] },
  title: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space[3],
    paddingTop: Space[5],
    paddingBottom: Space[4],
  },
  text: { ...FontWeight.semibold, flexShrink: 1, textAlign: 'left' },
})

/** On a narrow phone, long words of the largest titles wouldn't fit. */
const FONT_SIZES = { Small: FontSize[6], Medium: FontSize[7], Large: FontSize[Sizes.isWindowSm() ? 7 : 8] }

interface Props {
  label?: string
  /** Shown instead of `label`. */
  labelMessage?: MessageDescriptor
  icon?: ReactNode
  /** Shown at the right end of the row, such as a button. */
  accessory?: ReactNode
  /** "Small" below a title in the top bar, so that the title leads, "Medium" on Today, "Large" in the side menu. */
  size?: keyof typeof FONT_SIZES
  /** A line below the title. */
  showSeparator?: boolean
  bottomMargin?: boolean
  /** Adds the gutters of the page on both sides, for a parent that has none. */
  needsWrapper?: boolean
  /** Changes the row with the title and the accessory. The other two are for its parts. */
  style?: StyleProp<ViewStyle>
  /** Changes the part with the icon and the title. */
  textContainerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** The title of a section of a page: a row with the title on the left and an accessory on the right, and a line below it. */
const SectionHeader = ({
  label,
  labelMessage,
  icon,
  accessory,
  size = 'Small',
  showSeparator = true,
  bottomMargin = true,
  needsWrapper = false,
  style,
  textContainerStyle,
  textStyle,
}: Props) => {
  const hasIcon = useHasRoomForIcons() && icon
  return (
    <View style={[bottomMargin && styles.margin, needsWrapper && styles.gutters]}>
      <View style={[styles.row, style]}>
        <View style={[styles.title, textContainerStyle]}>
          {hasIcon && <IconTile>{icon}</IconTile>}
          <AppText
            accessibilityRole="header"
            color="calciumBlue900"
            message={labelMessage}
            style={[styles.text, { fontSize: FONT_SIZES[size] }, textStyle]}
          >
            {labelMessage ? undefined : label}
          </AppText>
        </View>
        {accessory}
      </View>
      {showSeparator && <Separator />}
    </View>
  )
}

export default SectionHeader
