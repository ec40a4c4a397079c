import { BloodMeterUnit, type MeterCode, type UnitName } from './codes'
import { DynamicValue } from './DynamicValue'
import type { RawMeterRecord } from './types'

interface ValueWithUnit<Unit = string> {
  value: number
  unit: Unit
}

/** The same value in both units that people may have chosen for glucose. */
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

type RawValue = Pick<RawMeterRecord['value'], 'value' | 'initialUnitCode'>

const createDisplayableValues = ({ inMmol, inMgdl }: DynamicValue) => ({
  displayableValueMmol: { value: inMmol, unit: BloodMeterUnit.mmol },
  displayableValueMgdl: { value: inMgdl, unit: BloodMeterUnit.mgdl },
})

const fromUnitCode = (value: number, unitCode: number): BloodMeterRecordValue => {
  const initialUnit = BloodMeterUnit.fromCode(unitCode)
  return { value, initialUnit, ...createDisplayableValues(new DynamicValue(value, initialUnit.name)) }
}

/** Creates and reads the values of blood meter records. */
export const BloodMeterRecordValue = {
  /** For a value that the meter has sent. */
  fromEvent: ({ value, initialUnitCode, isInfinity }: RawValue & { isInfinity?: boolean }) =>
    fromUnitCode(isInfinity ? Infinity : value, initialUnitCode),

  /** For a value that a person has typed. */
  fromManualEntry: ({ value, initialUnitCode }: RawValue) => fromUnitCode(value, initialUnitCode),

  /** For a value in a unit that the app knows by its name. Without displayables, it is never shown in another unit. */
  fromValueAndUnit: (value: number, unit: UnitName, withDisplayables = true): BloodMeterRecordValue => ({
    value,
    initialUnit: BloodMeterUnit.fromType(unit),
    ...(withDisplayables && createDisplayableValues(new DynamicValue(value, unit))),
  }),

  createDisplayableValues,

  /** Splits a text such as "5.5 mmol/L" into the number and the unit. */
  convertDisplayableValue: (text: string) => {
    const [value, unit] = text.split(' ')
    return { value: Number(value), unit }
  },

  /** Finds the value in a unit by its older name, "mmoll" or "mgdl". */
  getForLegacyUnit: (values: DisplayableValues, unit: string) => {
    if (unit === 'mmoll') return values.displayableValueMmol
    if (unit === 'mgdl') return values.displayableValueMgdl
  },

  /** The number alone, for the unit "mmol/L" or "mg/dL". */
  getValueForUnit: (values: DisplayableValues, unit: string) => {
    if (unit === BloodMeterUnit.mmol) return values.displayableValueMmol?.value
    if (unit === BloodMeterUnit.mgdl) return values.displayableValueMgdl?.value
  },
}
