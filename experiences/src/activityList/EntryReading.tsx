import { useTheme } from '@zelto/components/styled'
import { Base } from '@zelto/components/text/textFamily'
import { StyleSheet, View } from 'react-native'
import { type ActivityEntry } from './ActivityEntry'
import { isPersonalNote, isSymptom, kindOf } from './entryKinds'
import { useEntryLabel } from './useEntryLabel'

/** The height of a line, as a multiple of the font size. For texts that may need several lines. */
export const LINE_HEIGHT = 1.2

const styles = StyleSheet.create({
  reading: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  // As wide as the widest drawing, so that all labels begin at the same place. Some icons have empty space around it, which lies outside.
  icon: { width: 24, alignItems: 'center' },
  texts: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
  value: { maxWidth: '100%', fontWeight: '600' },
})

/**
 * What was measured or logged: an icon, "Fasting BG", "104" and "mg/dl". A note has no value here: its text is shown below.
 */
export const EntryReading = ({ entry }: { entry: ActivityEntry }) => {
  const theme = useTheme()
  const label = useEntryLabel(entry)
  const { type, value, unitType } = entry
  const kind = kindOf(type)

  // By design, the label and the value have each other's colour of the theme.
  const labelColor = theme.activitiesValueTextFontColor
  const valueColor = theme.activitiesTypeTextFontColor
  return (
    <View style={styles.reading}>
      {kind && (
        <View style={styles.icon}>
          <View style={kind.iconStyle}>
            <kind.Icon />
          </View>
        </View>
      )}
      <View style={styles.texts}>
        <Base style={{ fontSize: theme.activitiesTypeTextFontSize, color: labelColor }}>{label}</Base>
        {!isPersonalNote(type) && (
          <Base
            // The value of a symptom log has long words, which have to fit on a narrow phone.
            maxFontSizeMultiplier={isSymptom(type) ? 1.25 : undefined}
            style={[
              styles.value,
              {
                fontSize: theme.activitiesValueTextFontSize,
                lineHeight: theme.activitiesValueTextFontSize * LINE_HEIGHT,
                color: valueColor,
              },
            ]}
          >
            {value}
          </Base>
        )}
        <Base
          style={{ fontSize: theme.activitiesUnitTextFontSize, color: theme.activitiesUnitTextFontColor }}
        >
          {unitType}
        </Base>
      </View>
    </View>
  )
}
