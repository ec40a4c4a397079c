import { Heading4 } from '@zelto/components/text/textFamily'
import { CalendarCheck, Clock2 } from '@zelto/icons/svgIconsIndex'
import { createElement } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flexShrink: 1, fontWeight: '600' },
})

interface Props {
  /** Both are shown as they are. */
  date?: string
  time?: string
  style?: StyleProp<ViewStyle>
}

/** When an appointment is. */
export const DateTimeConfirmation = ({ date, time, style }: Props) => (
  <View style={[styles.column, style]}>
    {(
      [
        [CalendarCheck, date],
        [Clock2, time],
      ] as const
    ).map(
      ([icon, text], index) =>
        text && (
          <View key={index} style={styles.row}>
            <View>{createElement(icon)}</View>
            <Heading4 style={styles.text}>{text}</Heading4>
          </View>
        ),
    )}
  </View>
)
