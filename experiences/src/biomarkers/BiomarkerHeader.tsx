import { Chiclet } from '@zelto/components/labels/Chiclet'
import { useTheme } from '@zelto/components/styled'
import { Base, BodySpaced, Heading2, Heading4 } from '@zelto/components/text/textFamily'
import { messages } from '@zelto/translations/messages'
import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { formatReadingValue } from '@zelto/utils/biomarkers'
import { formatDate } from '@zelto/utils/dates'
import { textLanguage } from '@zelto/utils/messages'
import { parseTime } from '@zelto/utils/parseTime'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { nearDayName } from '../activityList/activityDates'
import { biomarkerLooks } from './biomarkerLooks'

const styles = StyleSheet.create({
  header: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { fontWeight: '700', textAlign: 'center' },
  box: { gap: 8, padding: 16 },
  value: { fontSize: 32, lineHeight: 32 },
  chip: { fontWeight: '700', textTransform: 'uppercase' },
  time: { fontSize: 17, textAlign: 'center', textTransform: 'uppercase' },
})

/** The title grows less than the texts below it. So with a phone's largest letters, what to do about the reading is in view, too. */
const MAX_TITLE_SCALE = 1.3

/** A reading that was too low or too high, as the back end sends it. */
export interface BiomarkerReading {
  /** "blood_glucose" for glucose. Any other text counts as ketones. */
  type: string
  value: number
  /** A timestamp in milliseconds, or a text in the ISO or the HTTP format ("Mon, 09 Mar 2026 06:59:00 GMT"). */
  occurred_on: number | string
  /** Whether the reading was too high or too low. Undefined if it was neither, but has led to a question all the same. */
  status?: 'high' | 'low'
}

/** Formats a time as "Today  -  7:05AM", or as "03/07  -  7:05AM" if it was before yesterday. */
const formatDayAndTime = (time: BiomarkerReading['occurred_on'], language: string, today: number) => {
  const date = typeof time === 'string' ? parseTime(time) : new Date(time)
  const day = nearDayName(date, today) ?? formatDate(date, 'MM/dd', language)
  return `${day}  -  ${formatDate(date, 'h:mma')}`
}

/**
 * Shows a reading in a box, with "High" or "Low" beside it if it has a `status`. Above the box is the name of the biomarker,
 * unless `omitTitle` is set.
 */
export const BiomarkerHeader = ({
  type,
  value,
  occurred_on,
  status,
  omitTitle = false,
}: BiomarkerReading & { omitTitle?: boolean }) => {
  const theme = useTheme()
  const language = textLanguage(useIntl())
  const today = useToday()
  const biomarker = type === 'blood_glucose' ? 'glucose' : 'ketone'
  const { title, LargeIcon } = biomarkerLooks[biomarker]
  return (
    <View style={styles.header}>
      {!omitTitle && (
        <View style={styles.row}>
          <LargeIcon />
          <Heading4 message={title} maxFontSizeMultiplier={MAX_TITLE_SCALE} style={styles.title} />
          <BodySpaced
            message={biomarker === 'glucose' ? messages['mg/dl'] : messages['mmol/L']}
            maxFontSizeMultiplier={MAX_TITLE_SCALE}
          />
        </View>
      )}
      <View
        accessible
        style={[
          styles.box,
          {
            borderWidth: theme.calloutBaseBorderWidth,
            borderColor: theme.calloutDefaultBorderColor,
            borderRadius: theme.calloutBaseBorderRadius,
            backgroundColor: theme.calloutDefaultBackgroundColor,
          },
        ]}
      >
        <View style={styles.row}>
          <Heading2 style={styles.value}>{formatReadingValue(value, biomarker)}</Heading2>
          {status && (
            <Chiclet
              {...(status === 'high'
                ? { label: messages.high, color: 'red' }
                : { label: messages.low, color: 'purple' })}
              labelStyle={styles.chip}
            />
          )}
        </View>
        <Base style={styles.time}>{formatDayAndTime(occurred_on, language, today)}</Base>
      </View>
    </View>
  )
}
