import { Chiclet } from '@zelto/components/labels/Chiclet'
import { Base, BodySpaced, Heading2, Heading4 } from '@zelto/components/text/textFamily'
import { Shadows } from '@zelto/theme/shadows'
import { useIsLowWindow } from '@zelto/theme/useIsLowWindow'
import { color } from '@zelto/tokens/color'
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
  band: {
    gap: 12,
    paddingHorizontal: 20,
    paddingTop: 20,
    paddingBottom: 24,
    borderBottomLeftRadius: 28,
    borderBottomRightRadius: 28,
  },
  compactBand: { paddingTop: 10, paddingBottom: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
  icon: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
  },
  white: { color: color.white },
  title: { fontWeight: '700', textAlign: 'center', color: color.white },
  reading: { gap: 4 },
  value: { fontSize: 64, lineHeight: 68, fontWeight: '700', color: color.white },
  compactValue: { fontSize: 48, lineHeight: 52 },
  chip: { fontWeight: '700', textTransform: 'uppercase' },
  time: { fontSize: 17, textAlign: 'center', textTransform: 'uppercase', color: color.white },
})

// These texts grow less than those below them. So with a phone's largest letters, the question about the reading and what to do
// about it are in view, too.
const MAX_VALUE_SCALE = 1.1
const MAX_TITLE_SCALE = 1.3

/** A reading that was too low or too high, as the back end sends it. */
export interface BiomarkerReading {
  /** "blood_glucose" for glucose, or "blood_pressure". Any other text counts as ketones. */
  type: string
  /** Of a blood pressure the upper number. */
  value: number
  /** The lower number of a blood pressure. */
  diastolic?: number
  /** A timestamp in milliseconds, or a text in the ISO or the HTTP format ("Mon, 09 Mar 2026 06:59:00 GMT"). */
  occurred_on: number | string
  /** Whether the reading was too high or too low. Undefined if it was neither, but has led to a question all the same. */
  status?: 'high' | 'low'
}

const biomarkerOf = (type: BiomarkerReading['type'] | undefined) => {
  if (type === 'blood_pressure') return 'blood pressure'
  return type === 'blood_glucose' ? 'glucose' : 'ketone'
}

const UNITS = {
  glucose: messages['mg/dl'],
  ketone: messages['mmol/L'],
  'blood pressure': messages['mm Hg'],
}

const formatValue = ({ type, value, diastolic }: BiomarkerReading) => {
  const biomarker = biomarkerOf(type)
  return biomarker === 'blood pressure' ? `${value}/${diastolic}` : formatReadingValue(value, biomarker)
}

/** Formats a time as "Today  -  7:05AM", or as "03/07  -  7:05AM" if it was before yesterday. */
const formatDayAndTime = (time: BiomarkerReading['occurred_on'], language: string, today: number) => {
  const date = typeof time === 'string' ? parseTime(time) : new Date(time)
  const day = nearDayName(date, today) ?? formatDate(date, 'MM/dd', language)
  return `${day}  -  ${formatDate(date, 'h:mma')}`
}

const Reading = ({ isCompact, ...reading }: BiomarkerReading & { isCompact: boolean }) => {
  const { occurred_on, status } = reading
  const language = textLanguage(useIntl())
  const today = useToday()
  return (
    <View accessible style={styles.reading}>
      <View style={styles.row}>
        <Heading2
          maxFontSizeMultiplier={MAX_VALUE_SCALE}
          style={[styles.value, isCompact && styles.compactValue]}
        >
          {formatValue(reading)}
        </Heading2>
        {status && (
          <Chiclet
            color="red"
            label={status === 'high' ? messages.high : messages.low}
            labelStyle={styles.chip}
          />
        )}
      </View>
      <Base maxFontSizeMultiplier={MAX_TITLE_SCALE} style={styles.time}>
        {formatDayAndTime(occurred_on, language, today)}
      </Base>
    </View>
  )
}

interface BandProps {
  /** Of the same biomarker. */
  readings: BiomarkerReading[]
  /** Whether the page tells the patient to call 911. */
  isEmergency?: boolean
}

/** Red is for low readings and emergencies, orange for high readings. */
export const getBandColor = ({ readings, isEmergency = false }: BandProps) => {
  const has = (wanted: BiomarkerReading['status']) => readings.some(({ status }) => status === wanted)
  if (isEmergency || has('low')) return color.ironRed700
  return has('high') ? color.phosphorousOrange700 : color.oxygenBlue700
}

/**
 * Shows readings on a coloured band, with "High" or "Low" beside those that have a `status`. Above them is the name of the
 * biomarker, unless `omitTitle` is set.
 */
export const ReadingsBand = ({ omitTitle = false, ...band }: BandProps & { omitTitle?: boolean }) => {
  const bandColor = getBandColor(band)
  // So that what to do about the readings is in view below them.
  const isCompact = useIsLowWindow() || band.readings.length > 1
  const biomarker = biomarkerOf(band.readings[0]?.type)
  const { title, LargeIcon } = biomarkerLooks[biomarker]
  return (
    <View
      style={[
        styles.band,
        isCompact && styles.compactBand,
        { backgroundColor: bandColor, boxShadow: Shadows.band(bandColor) },
      ]}
    >
      {!omitTitle && (
        <View style={styles.row}>
          <View style={styles.icon}>
            <LargeIcon />
          </View>
          <Heading4 message={title} maxFontSizeMultiplier={MAX_TITLE_SCALE} style={styles.title} />
          <BodySpaced
            message={UNITS[biomarker]}
            maxFontSizeMultiplier={MAX_TITLE_SCALE}
            style={styles.white}
          />
        </View>
      )}
      {band.readings.map((reading, index) => (
        <Reading key={index} {...reading} isCompact={isCompact} />
      ))}
    </View>
  )
}

/** The same for a single reading. */
export const BiomarkerHeader = ({ omitTitle, ...reading }: BiomarkerReading & { omitTitle?: boolean }) => (
  <ReadingsBand {...{ omitTitle }} readings={[reading]} />
)
