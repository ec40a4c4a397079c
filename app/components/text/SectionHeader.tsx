import { AppText } from '@zelto/theme/AppText'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Separator } from '@zelto/theme/Separator'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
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

interface Props {
  label?: string
  /** Shown instead of `label`. */
  labelMessage?: MessageDescriptor
  icon?: ReactNode
  /** Shown at the right end of the row, such as a button. */
  accessory?: ReactNode
  size?: 'Medium' | 'Small'
  /** Draws the title in the darkest grey, which is almost black, instead of dark blue. */
  blackLabel?: boolean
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
  size = 'Medium',
  blackLabel = false,
  showSeparator = true,
  bottomMargin = true,
  needsWrapper = false,
  style,
  textContainerStyle,
  textStyle,
}: Props) => {
  const isSmall = size === 'Small' || Sizes.isWindowSm()
  return (
    <View style={[bottomMargin && styles.margin, needsWrapper && styles.gutters]}>
      <View style={[styles.row, style]}>
        <View style={[styles.title, textContainerStyle]}>
          {/* Without a view around it, a browser would shrink the icon beside a long title. */}
          {icon && <View>{icon}</View>}
          <AppText
            accessibilityRole="header"
            color={blackLabel ? 'carbonGray900' : 'calciumBlue900'}
            message={labelMessage}
            style={[styles.text, { fontSize: FontSize[isSmall ? 7 : 8] }, textStyle]}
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
