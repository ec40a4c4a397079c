import { Heading4 } from '@zelto/components/text/textFamily'
import { type LegacyIcon } from '@zelto/icons/LegacyIconProps'
import { CalendarCheck, Clock2 } from '@zelto/icons/svgIconsIndex'
import { createElement } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flexShrink: 1, fontWeight: '600' },
})

const Fact = ({ icon, text }: { icon: LegacyIcon; text: string }) => (
  <View style={styles.row}>
    <View>{createElement(icon)}</View>
    <Heading4 style={styles.text}>{text}</Heading4>
  </View>
)

interface Props {
  /** Both are shown as they are. */
  date?: string
  time?: string
  style?: StyleProp<ViewStyle>
}

/** When an appointment is. */
export const DateTimeConfirmation = ({ date, time, style }: Props) => (
  <View style={[styles.column, style]}>
    {!!date && <Fact icon={CalendarCheck} text={date} />}
    {!!time && <Fact icon={Clock2} text={time} />}
  </View>
)
