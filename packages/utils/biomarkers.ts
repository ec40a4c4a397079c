import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from './messages'

// The values that the meters can measure. Beyond them they show HI or LO.
const METER_RANGES = { glucose: [20, 600], ketones: [0.1, 8] } as const

/** A glucose or ketone reading as the meter shows it. A text that is no number comes back as it is. */
export const formatReadingValue = <Value extends number | string>(value: Value, kind: string) => {
  const [min, max] = METER_RANGES[kind === 'glucose' ? 'glucose' : 'ketones']
  const number = String(value).trim() ? Number(value) : NaN
  if (number > max) return intlFormatMessage(messages.HI)
  if (number < min) return intlFormatMessage(messages.LO)
  return value
}

export interface BiomarkerObservation {
  /** Date and time. */
  effective: string
  value: { value: number | string }
}

const timeOf = ({ effective }: BiomarkerObservation) => new Date(effective).getTime()

/** Times are compared to the second; of equal ones the first in the list is taken. */
export const getMostRecentBiomarker = <Observation extends BiomarkerObservation>(
  list: Observation[] | null | undefined,
) => {
  const seconds = (list ?? []).map(observation => Math.floor(timeOf(observation) / 1000))
  const latest = Math.max(...seconds.filter(Number.isFinite))
  return list?.[seconds.indexOf(latest)] ?? null
}

/** Both ends belong to the range. */
export const getBiomarkersInDateRange = <Observation extends BiomarkerObservation>(
  list: Observation[],
  start: Date,
  end = new Date(),
) => list.filter(observation => timeOf(observation) >= +start && timeOf(observation) <= +end)

export const getAvgBiomarkerObservationValue = (list: BiomarkerObservation[]) =>
  list.reduce((sum, { value }) => sum + Number(value.value), 0) / list.length
