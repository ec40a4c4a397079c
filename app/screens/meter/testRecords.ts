import { SHOWN_DATE } from '@zelto/components/forms/maskedInputs'
import { type RawMeterRecord } from '@zelto/platform/bloodMeter/types'
import { parseDate } from '@zelto/utils/dates'

/**
 * The meter's codes for the two kinds of readings. Most codes differ between iOS and Android, but 5 is a kind of ketone
 * reading on both (`codes.ts` in `packages/platform/bloodMeter`).
 */
export const SAMPLE_CODES = { glucose: '0', ketones: '5' }

/** What a developer enters to make up readings. All but `count` only matter for readings that aren't random. */
export interface TestReadings {
  count: string
  isRandom: boolean
  sampleCode: string
  value: string
  date: string
}

const isGlucose = (code: string | number) => String(code) === SAMPLE_CODES.glucose

/** A number between 0 and `max`. Small numbers are more likely, as with real readings. */
const randomValue = (max: number) =>
  [1, 2, 3].reduce(sum => sum + (Math.random() * Math.random() * max) / 3, 0)

/** A time since 1970. Recent times are more likely, but very old readings are tested, too. */
const randomTime = () => Math.round((1 - Math.random() * Math.random()) * Date.now())

const randomReading = () => {
  const sampleCode = Number(Math.random() > 0.5 ? SAMPLE_CODES.ketones : SAMPLE_CODES.glucose)
  return {
    sampleCode,
    timestamp: randomTime(),
    value: isGlucose(sampleCode) ? Math.round(randomValue(600)) : randomValue(10),
  }
}

const typedReading = ({ sampleCode, value, date }: TestReadings) => ({
  sampleCode: parseInt(sampleCode, 10),
  timestamp: +parseDate(date, SHOWN_DATE, new Date()),
  value: isGlucose(sampleCode) ? parseInt(value, 10) : parseFloat(value),
})

/**
 * Makes up readings in the form in which the blood meter sends them. Wrong entries aren't refused, so that developers can test
 * how a sync copes with them. Without a valid count, there are no readings.
 */
export const makeTestRecords = (typed: TestReadings): RawMeterRecord[] =>
  Array.from({ length: parseInt(typed.count, 10) || 0 }, () => {
    const { value, ...reading } = typed.isRandom ? randomReading() : typedReading(typed)
    return {
      ...reading,
      prandialCode: -1,
      value: {
        value,
        isInfinity: false,
        initialUnitCode: -1,
        displayableValueMmol: '',
        displayableValueMgdl: '',
      },
    }
  })
