/*
 * Lists whatever the icon index exports, so a new icon appears here without a change to this page.
 * The name of an export decides its group: badges get a sample of their own, and icons counted as
 * sizeless are left out of the coloured one.
 */
import { Caption } from '@zelto/components/text/textFamily'
import { type LegacyIcon } from '@zelto/icons/LegacyIconProps'
import * as index from '@zelto/icons/svgIconsIndex'
import { designTokens } from '@zelto/tokens/designTokens'
import { StyleSheet, View } from 'react-native'
import { IconPicture, isSizeless } from '../IconPicture'
import { type Page } from '../Page'

const styles = StyleSheet.create({
  icon: { alignItems: 'center', gap: 4, minWidth: 104, padding: 4 },
})

/**
 * Pairs each export name with its component, so the index may export nothing but icons.
 */
const members: [string, LegacyIcon][] = Object.entries(index)
const isBadge = (name: string) => name.startsWith('Achievement')

export const icons: Page = {
  title: 'Icons',
  // Only texts grow with the font.
  largestFont: 1,
  samples: {
    'Without properties': () =>
      members
        .filter(([name]) => !isBadge(name))
        .map(([name, Icon]) => (
          <View key={name} style={styles.icon}>
            <IconPicture name={name} Icon={Icon} />
            <Caption>{name}</Caption>
          </View>
        )),
    'In a colour, where they take one': () =>
      members
        .filter(([name]) => !isBadge(name) && !isSizeless(name))
        .map(([name, Icon]) => <Icon key={name} color={designTokens.primitives.color.ironRed500} />),
    // Badges are drawn at a fixed 110 by 88, a ratio of 5 to 4.
    Badges: () =>
      members
        .filter(([name]) => isBadge(name))
        .map(([name, Icon]) => <Icon key={name} width={110} height={88} />),
  },
}
