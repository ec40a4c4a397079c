import { SHOWN_DATE } from '@zelto/components/forms/maskedInputs'
import { type RawMeterRecord } from '@zelto/platform/bloodMeter/types'
import { parseDate } from '@zelto/utils/dates'

/**
 * What the meter calls its samples on Android. There "5" are ketones of a control solution, which count as ketones like any
 * others.
 */
export const SAMPLE_CODES = { glucose: '0', ketones: '5' }

/** As they are typed. */
export interface TestReadings {
  count: string
  isRandom: boolean
  sampleCode: string
  value: string
  date: string
}

const isGlucose = (code: string | number) => String(code) === SAMPLE_CODES.glucose

/** Mostly small, but anything up to `most`. */
const randomValue = (most: number) =>
  [1, 2, 3].reduce(sum => sum + (Math.random() * Math.random() * most) / 3, 0)

/** Any time since 1970, so that very old readings are tried, too. */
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

/** Readings as a blood meter would give them. */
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
