import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** On a narrow phone, titles and icons are smaller, because long Spanish words wouldn't fit beside the icon. */
const isNarrow = Sizes.isWindowSm()

const styles = StyleSheet.create({
  section: {
    gap: Space[7],
    paddingTop: Space[5],
    paddingBottom: Space[6],
    paddingHorizontal: Sizes.GUTTER_SIZE_LARGE,
    marginBottom: Sizes.SECTION_MARGIN_BOTTOM,
    borderTopWidth: Sizes.SECTION_BORDER_TOP_WIDTH,
    backgroundColor: Colors.white,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Space[4] },
  title: { ...FontWeight.semibold, flexShrink: 1, fontSize: FontSize[isNarrow ? 7 : 9] },
})

interface Props {
  title: MessageDescriptor
  description: MessageDescriptor
  /** The name of a `FontIcon`. */
  icon: string
  /** The colour of the icon, and of the line above the section. */
  color: string
  children: ReactNode
}

/** The frame of a section of the weekly summary, with its title. */
export const SummarySection = ({ title, description, icon, color, children }: Props) => (
  <View style={[styles.section, { borderTopColor: color }]}>
    <View>
      <View style={styles.header}>
        <AppText
          accessibilityRole="header"
          maxFontSizeMultiplier={1.3}
          message={title}
          style={styles.title}
        />
        <View aria-hidden>
          <FontIcon name={icon} size={isNarrow ? 24 : 40} color={color} />
        </View>
      </View>
      <AppText color="carbonGray600" message={description} />
    </View>
    {children}
  </View>
)
