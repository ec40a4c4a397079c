import { Caption } from '@zelto/components/text/textFamily'
import { type LegacyIconProps } from '@zelto/icons/LegacyIconProps'
import * as index from '@zelto/icons/svgIconsIndex'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

const { color } = designTokens.primitives
const styles = StyleSheet.create({
  icon: { alignItems: 'center', gap: 4, minWidth: 104, padding: 4 },
  place: { width: 28, height: 14 },
  dark: { backgroundColor: color.carbonGray700, padding: 8, borderRadius: 6 },
})

// They are as large as their place.
const isSizeless = (name: string) => ['ChevronDownSmall', 'TooltipArrowIcon'].includes(name)

const members = Object.entries(index) as [string, ComponentType<LegacyIconProps>][]
const isBadge = (name: string) => name.startsWith('Achievement')
// White by default.
const isForDarkGround = (name: string) =>
  ['CloseSymbol', 'PlayIcon', 'SearchIcon', 'SyncIcon', 'IconCalendar'].includes(name)

const draw = ([name, Icon]: (typeof members)[number]) => (
  <View key={name} style={styles.icon}>
    <View style={[isForDarkGround(name) && styles.dark, isSizeless(name) && styles.place]}>
      <Icon />
    </View>
    <Caption>{name}</Caption>
  </View>
)

export const icons: Page = {
  title: 'Icons',
  samples: {
    'Without properties': () => members.filter(([name]) => !isBadge(name)).map(draw),
    'In a colour, where they take one': () =>
      members
        .filter(([name]) => !isBadge(name) && !isSizeless(name))
        .map(([name, Icon]) => <Icon key={name} color={color.ironRed500} />),
    Badges: () =>
      members
        .filter(([name]) => isBadge(name))
        .map(([name, Icon]) => <Icon key={name} width={110} height={88} />),
  },
}
