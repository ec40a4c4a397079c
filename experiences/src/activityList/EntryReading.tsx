import { useTheme } from '@zelto/components/styled'
import { Base } from '@zelto/components/text/textFamily'
import { StyleSheet, View } from 'react-native'
import { type ActivityEntry } from './ActivityEntry'
import { isPersonalNote, isSymptom, kindOf } from './entryKinds'
import { useEntryLabel } from './useEntryLabel'

/** The height of a line, as a multiple of the font size. For texts that may need several lines. */
export const LINE_HEIGHT = 1.2

/** As wide as the widest drawing, so that all labels begin at the same place. Some icons have empty space around it, which lies outside. */
const ICON_WIDTH = 24
const ICON_GAP = 12
/** Where all texts of an entry begin. */
export const TEXT_LEFT = ICON_WIDTH + ICON_GAP

const styles = StyleSheet.create({
  reading: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', columnGap: ICON_GAP },
  icon: { width: ICON_WIDTH, alignItems: 'center' },
  texts: { flexShrink: 1 },
  valueAndUnit: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
  value: { maxWidth: '100%', fontWeight: '600' },
})

/** The value of a reading, or what was written into a daily log. */
export const EntryValue = ({ entry: { type, value } }: { entry: ActivityEntry }) => {
  const theme = useTheme()
  return (
    <Base
      // The value of a daily log has long words, which have to fit on a narrow phone.
      maxFontSizeMultiplier={isSymptom(type) ? 1.25 : undefined}
      style={[
        styles.value,
        {
          fontSize: theme.activitiesValueTextFontSize,
          lineHeight: theme.activitiesValueTextFontSize * LINE_HEIGHT,
          // By design, the label and the value have each other's colour of the theme.
          color: theme.activitiesTypeTextFontColor,
        },
      ]}
    >
      {value}
    </Base>
  )
}

/**
 * What was measured or logged: an icon, and "Fasting BG" above "104 mg/dl". Notes and daily logs have only their label here, since
 * their text needs the whole width of the row.
 */
export const EntryReading = ({ entry }: { entry: ActivityEntry }) => {
  const theme = useTheme()
  const label = useEntryLabel(entry)
  const { type, unitType } = entry
  const kind = kindOf(type)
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
        <Base
          style={{ fontSize: theme.activitiesTypeTextFontSize, color: theme.activitiesValueTextFontColor }}
        >
          {label}
        </Base>
        {!isPersonalNote(type) && !isSymptom(type) && (
          <View style={styles.valueAndUnit}>
            <EntryValue entry={entry} />
            <Base
              style={{ fontSize: theme.activitiesUnitTextFontSize, color: theme.activitiesUnitTextFontColor }}
            >
              {unitType}
            </Base>
          </View>
        )}
      </View>
    </View>
  )
}
