import { Card } from '@zelto/components/cards/Card'
import { IconTile, TILE_ICON_COLOR } from '@zelto/components/labels/IconTile'
import { Heading4 } from '@zelto/components/text/textFamily'
import { type LegacyIcon } from '@zelto/icons/LegacyIconProps'
import { CalendarCheck, Clock2 } from '@zelto/icons/svgIconsIndex'
import { createElement } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

const styles = StyleSheet.create({
  card: { gap: 16, padding: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flexShrink: 1, fontWeight: '600' },
})

/** A line with an icon in front of it. */
const Line = ({ icon, text }: { icon: LegacyIcon; text: string }) => (
  <View style={styles.row}>
    <IconTile size="large">{createElement(icon, { color: TILE_ICON_COLOR })}</IconTile>
    <Heading4 style={styles.text}>{text}</Heading4>
  </View>
)

interface Props {
  /** Shown as it is, like `time`: the server has formatted it. */
  date?: string
  time?: string
  style?: StyleProp<ViewStyle>
}

/** The date and the time of an appointment, each with an icon. */
export const DateTimeConfirmation = ({ date, time, style }: Props) => (
  <Card style={[styles.card, style]}>
    {!!date && <Line icon={CalendarCheck} text={date} />}
    {!!time && <Line icon={Clock2} text={time} />}
  </Card>
)
