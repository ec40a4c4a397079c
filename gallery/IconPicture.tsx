import { type LegacyIcon } from '@zelto/icons/LegacyIconProps'
import { designTokens } from '@zelto/tokens/designTokens'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  place: { width: 28, height: 14 },
  dark: { backgroundColor: designTokens.primitives.color.carbonGray700, padding: 8, borderRadius: 6 },
})

/** Whether an icon has no size of its own, but fills its place. */
export const isSizeless = (name: string) => ['ChevronDownSmall', 'TooltipArrowIcon'].includes(name)

// White by default.
const isForDarkGround = (name: string) =>
  [
    'CloseSymbol',
    'PlayIcon',
    'LargePlayIcon',
    'SearchIcon',
    'SyncIcon',
    'IconCalendar',
    'ZeltoLogo',
  ].includes(name)

/** An icon as it is without properties, on a ground on which it is seen. */
export const IconPicture = ({ name, Icon }: { name: string; Icon: LegacyIcon }) => (
  <View style={[isForDarkGround(name) && styles.dark, isSizeless(name) && styles.place]}>
    <Icon />
  </View>
)
