import { BloodMeterUnit, type MeterCode, type UnitName } from './codes'
import { DynamicValue } from './DynamicValue'
import type { RawMeterRecord } from './types'

interface ValueWithUnit {
  value: number
  unit: string
}

/**
 * The measured value in both units that people may have chosen for glucose. Other readings have these values, too, but converted as
 * if they were glucose: for them only `value` is right.
 */
interface DisplayableValues {
  displayableValueMmol?: ValueWithUnit
  displayableValueMgdl?: ValueWithUnit
}

/** What the blood meter has measured. */
export interface BloodMeterRecordValue extends DisplayableValues {
  /** In `initialUnit`. */
  value: number
  /** The unit that the meter has reported. */
  initialUnit: MeterCode
}

type RawValue = RawMeterRecord['value']

const createDisplayableValues = ({ inMmol, inMgdl }: DynamicValue) => ({
  displayableValueMmol: { value: inMmol, unit: BloodMeterUnit.mmol },
  displayableValueMgdl: { value: inMgdl, unit: BloodMeterUnit.mgdl },
})

const createValue = (value: number, initialUnit: MeterCode<UnitName>): BloodMeterRecordValue => ({
  value,
  initialUnit,
  ...createDisplayableValues(new DynamicValue(value, initialUnit.name)),
})

/** Creates the values of blood meter records, and reads them in the unit that a person has chosen. */
export const BloodMeterRecordValue = {
  /** For a value that the meter has sent. */
  fromEvent: ({ value, initialUnitCode, isInfinity }: RawValue) =>
    createValue(isInfinity ? Infinity : value, BloodMeterUnit.fromCode(initialUnitCode)),

  /** For a value that a person has typed. */
  fromManualEntry: ({ value, initialUnitCode }: Pick<RawValue, 'value' | 'initialUnitCode'>) =>
    createValue(value, BloodMeterUnit.fromCode(initialUnitCode)),

  /** For a calculated value. `withDisplayables` is false for one that can't be converted, such as a ratio. */
  fromValueAndUnit: (value: number, unit: UnitName, withDisplayables = true): BloodMeterRecordValue => {
    const initialUnit = BloodMeterUnit.fromType(unit)
    return withDisplayables ? createValue(value, initialUnit) : { value, initialUnit }
  },

  createDisplayableValues,

  /** Parses a text such as "5.5 mmol/L" into the number and the unit. */
  convertDisplayableValue: (text: string) => {
    const [value, unit] = text.split(' ')
    return { value: Number(value), unit }
  },

  /** Returns the number in "mmol/L" or "mg/dL", and undefined for any other unit. */
  getValueForUnit: (values: DisplayableValues, unit: string) => {
    if (unit === BloodMeterUnit.mmol) return values.displayableValueMmol?.value
    if (unit === BloodMeterUnit.mgdl) return values.displayableValueMgdl?.value
  },

  /** Like `getValueForUnit`, for the older unit names "mmoll" and "mgdl". Returns the number together with its unit. */
  getForLegacyUnit: (values: DisplayableValues, legacyUnit: string) => {
    if (legacyUnit === 'mmoll') return values.displayableValueMmol
    if (legacyUnit === 'mgdl') return values.displayableValueMgdl
  },
}
