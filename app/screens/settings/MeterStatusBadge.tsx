/*
 * Draws a small pill with an icon and a text in matching colours, picked from a table by a single
 * boolean. It keeps no state, so it changes only when its prop does.
 */
import { MeterNotPairedIcon, MeterPairedIcon } from '@zelto/icons/openIcons/meter'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { StyleSheet, View } from 'react-native'

/**
 * React Native doesn't shrink children by default. With flexShrink, a long text wraps within the
 * badge's maximum width instead of running out of it.
 */
const styles = StyleSheet.create({
  badge: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space[3],
    paddingHorizontal: Space[4],
    paddingVertical: Space[2],
    borderRadius: Space[4],
  },
  text: { flexShrink: 1 },
})

/**
 * The text takes the name of a colour and the icon its value, so the name is stored and looked up
 * in Colors for the icon. "as const" keeps the names as literal types for that lookup.
 */
const LOOKS = {
  paired: {
    Icon: MeterPairedIcon,
    message: messages.meterStatusPaired,
    color: 'hydrogenGreen700',
    background: Colors.hydrogenGreen100,
  },
  notPaired: {
    Icon: MeterNotPairedIcon,
    message: messages.meterStatusNotPaired,
    color: 'ironRed700',
    background: Colors.ironRed100,
  },
} as const

/** A coloured badge that says whether a blood meter is paired. */
export const MeterStatusBadge = ({ isPaired }: { isPaired: boolean }) => {
  const { Icon, message, color, background } = LOOKS[isPaired ? 'paired' : 'notPaired']
  return (
    <View style={[styles.badge, { backgroundColor: background }]}>
      <Icon stroke={Colors[color]} />
      <AppText size={5} color={color} message={message} style={styles.text} testID={tID('meter-status')} />
    </View>
  )
}
