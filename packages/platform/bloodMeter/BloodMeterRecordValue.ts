import { BloodMeterUnit, type MeterCode, type UnitName } from './codes'
import * as displayableGlucose from './displayableGlucose'
import { DynamicValue } from './DynamicValue'
import type { RawMeterRecord } from './types'

/** What the blood meter has measured, in the unit of the meter. Glucose can also be read in the unit that a person has chosen. */
export interface BloodMeterRecordValue extends displayableGlucose.DisplayableGlucose {
  /** In `initialUnit`. */
  value: number
  /** The unit that the meter has reported. */
  initialUnit: MeterCode
}

type RawValue = RawMeterRecord['value']

const createValue = (value: number, initialUnit: MeterCode<UnitName>): BloodMeterRecordValue => ({
  value,
  initialUnit,
  ...displayableGlucose.createDisplayableValues(new DynamicValue(value, initialUnit.name)),
})

/** Creates the values of blood meter records, and reads glucose in the unit that a person has chosen. */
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

  ...displayableGlucose,
}
