import { BloodMeterUnit } from './codes'
import type { DynamicValue } from './DynamicValue'

interface ValueWithUnit {
  value: number
  unit: string
}

/** A glucose value in both units that people can choose. Other values, such as ketones, have another factor between the units. */
export interface DisplayableGlucose {
  displayableValueMmol?: ValueWithUnit
  displayableValueMgdl?: ValueWithUnit
}

export const createDisplayableValues = ({ inMmol, inMgdl }: DynamicValue) => ({
  displayableValueMmol: { value: inMmol, unit: BloodMeterUnit.mmol },
  displayableValueMgdl: { value: inMgdl, unit: BloodMeterUnit.mgdl },
})

/** Parses a text such as "5.5 mmol/L" into the number and the unit. */
export const convertDisplayableValue = (text: string) => {
  const [value, unit] = text.split(' ')
  return { value: Number(value), unit }
}

/** Returns the number in "mmol/L" or "mg/dL", and undefined for any other unit. */
export const getValueForUnit = (glucose: DisplayableGlucose, unit: string) => {
  if (unit === BloodMeterUnit.mmol) return glucose.displayableValueMmol?.value
  if (unit === BloodMeterUnit.mgdl) return glucose.displayableValueMgdl?.value
}

/** Like `getValueForUnit`, for the older unit names "mmoll" and "mgdl". Returns the number together with its unit. */
export const getForLegacyUnit = (glucose: DisplayableGlucose, legacyUnit: string) => {
  if (legacyUnit === 'mmoll') return glucose.displayableValueMmol
  if (legacyUnit === 'mgdl') return glucose.displayableValueMgdl
}
