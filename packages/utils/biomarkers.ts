import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from './messages'

/** The lowest and the highest values that a meter can measure. Beyond them it shows LO or HI. */
const GLUCOSE_RANGE = { min: 20, max: 600 }
const KETONE_RANGE = { min: 0.1, max: 8 }

/** A value as the meter shows it: LO, HI or the value itself. A text that isn't a number stays as it is. */
export const formatReadingValue = <Value extends number | string>(
  value: Value,
  kind: 'glucose' | 'ketone',
) => {
  const { min, max } = kind === 'glucose' ? GLUCOSE_RANGE : KETONE_RANGE
  // `Number` reads an empty text as 0, which would show as LO.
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
