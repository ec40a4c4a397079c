import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from './messages'

/** The lowest and the highest value that a meter can measure. Beyond them it shows LO or HI. */
const METER_RANGES = { glucose: [20, 600], ketones: [0.1, 8] } as const

/**
 * A value as the meter shows it. A text that isn't a number stays as it is. Meters measure only glucose and ketones, so every
 * `kind` but "glucose" stands for ketones.
 */
export const formatReadingValue = <Value extends number | string>(value: Value, kind: string) => {
  const [min, max] = METER_RANGES[kind === 'glucose' ? 'glucose' : 'ketones']
  const number = String(value).trim() ? Number(value) : NaN
  if (number > max) return intlFormatMessage(messages.HI)
  if (number < min) return intlFormatMessage(messages.LO)
  return value
}

/** A reading in a patient's medical record. */
export interface BiomarkerObservation {
  /** Date and time. */
  effective: string
  value: { value: number | string }
}

const timeOf = ({ effective }: BiomarkerObservation) => new Date(effective).getTime()
const secondOf = (observation: BiomarkerObservation) => Math.floor(timeOf(observation) / 1000)

/**
 * The latest observation, or null if none has a valid time. Fractions of a second don't count: observations of the same second
 * are equally recent, and the first of them in the list is returned.
 */
export const getMostRecentBiomarker = <Observation extends BiomarkerObservation>(
  list: Observation[] | null | undefined,
) => {
  const [mostRecent] = (list ?? [])
    .filter(observation => Number.isFinite(timeOf(observation)))
    .sort((one, other) => secondOf(other) - secondOf(one))
  return mostRecent ?? null
}

/** The observations from `start` to `end`, both included. */
export const getBiomarkersInDateRange = <Observation extends BiomarkerObservation>(
  list: Observation[],
  start: Date,
  end = new Date(),
) => list.filter(observation => timeOf(observation) >= +start && timeOf(observation) <= +end)

/** NaN for an empty list. */
export const getAvgBiomarkerObservationValue = (list: BiomarkerObservation[]) =>
  list.reduce((sum, { value }) => sum + Number(value.value), 0) / list.length
