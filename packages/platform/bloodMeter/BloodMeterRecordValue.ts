import { BloodMeterUnit, type MeterCode, type UnitName } from './codes'
import { DynamicValue } from './DynamicValue'
import type { RawMeterRecord } from './types'

interface DisplayableValue<Unit = string> {
  value: number
  unit: Unit
}

interface DisplayableValues {
  displayableValueMmol?: DisplayableValue
  displayableValueMgdl?: DisplayableValue
}

/** A reading with the unit that the meter has reported. */
export interface BloodMeterRecordValue extends DisplayableValues {
  value: number
  initialUnit: MeterCode
}

type RawValue = Pick<RawMeterRecord['value'], 'value' | 'initialUnitCode'> & { isInfinity?: boolean }

const createDisplayableValues = ({ inMmol, inMgdl }: DynamicValue) => ({
  displayableValueMmol: { value: inMmol, unit: BloodMeterUnit.mmol },
  displayableValueMgdl: { value: inMgdl, unit: BloodMeterUnit.mgdl },
})

const fromEvent = ({ value, initialUnitCode, isInfinity }: RawValue): BloodMeterRecordValue => {
  const initialUnit = BloodMeterUnit.fromCode(initialUnitCode)
  const dynamicValue = new DynamicValue(isInfinity ? Infinity : value, initialUnit.name)
  return {
    value: dynamicValue.inDefault,
    initialUnit,
    ...createDisplayableValues(dynamicValue),
  }
}

export const BloodMeterRecordValue = {
  fromEvent,
  fromManualEntry: ({ initialUnitCode, value }: Omit<RawValue, 'isInfinity'>) =>
    fromEvent({ initialUnitCode, value }),
  fromValueAndUnit: (value: number, unit: UnitName, withDisplayables = true): BloodMeterRecordValue => {
    const dynamicValue = new DynamicValue(value, unit)
    return {
      value: dynamicValue.in(unit),
      initialUnit: BloodMeterUnit.fromType(unit),
      ...(withDisplayables && createDisplayableValues(dynamicValue)),
    }
  },
  createDisplayableValues,
  /** Splits a text such as "5.5 mmol/L". */
  convertDisplayableValue: (text: string) => {
    const [value, unit] = text.split(' ')
    return { value: Number(value), unit }
  },
  getForLegacyUnit: (value: DisplayableValues, unit: string) => {
    if (unit === 'mmoll') return value.displayableValueMmol
    if (unit === 'mgdl') return value.displayableValueMgdl
  },
  getValueForUnit: (value: DisplayableValues, unit: string) => {
    if (unit === BloodMeterUnit.mmol) return value.displayableValueMmol?.value
    if (unit === BloodMeterUnit.mgdl) return value.displayableValueMgdl?.value
  },
}
