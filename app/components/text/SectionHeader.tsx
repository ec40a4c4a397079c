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
  /** Wins over `label`. */
  labelMessage?: MessageDescriptor
  icon?: ReactNode
  /** Stands at the right end. */
  accessory?: ReactNode
  size?: 'Medium' | 'Small'
  /** Dark grey instead of dark blue. */
  blackLabel?: boolean
  /** The line under the title. */
  showSeparator?: boolean
  bottomMargin?: boolean
  /** Keeps the distance from the sides of a page. */
  needsWrapper?: boolean
  style?: StyleProp<ViewStyle>
  textContainerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** The title of a section of a page. */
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
  const fontSize = FontSize[size === 'Small' || Sizes.isWindowSm() ? 7 : 8]
  return (
    <View style={[bottomMargin && styles.margin, needsWrapper && styles.gutters]}>
      <View style={[styles.row, style]}>
        <View style={[styles.title, textContainerStyle]}>
          {/* In a browser the drawing alone would shrink beside a long text. */}
          {icon && <View>{icon}</View>}
          <AppText
            accessibilityRole="header"
            color={blackLabel ? 'carbonGray900' : 'calciumBlue900'}
            message={labelMessage}
            style={[styles.text, { fontSize }, textStyle]}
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
