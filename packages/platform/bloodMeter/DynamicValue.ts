import type { UnitName } from './codes'

/** A concentration of glucose of 1 mmol/L is one of 18 mg/dL. */
export const MMOL_TO_MG_MULTIPLIER = 18

/**
 * A measured value that converts itself between mmol/L and mg/dL. Right only for glucose: ketones have another
 * multiplier.
 */
export class DynamicValue {
  /** The value in the unit that it was measured in. */
  readonly inDefault: number
  readonly unit?: UnitName

  constructor(value: number, unit?: UnitName) {
    this.inDefault = value
    this.unit = unit
  }

  /** Only converts between mmol/L and mg/dL. In any other case it returns the measured value. */
  in(unit?: UnitName) {
    if (this.unit === 'mmol/L' && unit === 'mg/dL') return this.inDefault * MMOL_TO_MG_MULTIPLIER
    if (this.unit === 'mg/dL' && unit === 'mmol/L') return this.inDefault / MMOL_TO_MG_MULTIPLIER
    return this.inDefault
  }

  get inMmol() {
    return this.in('mmol/L')
  }

  get inMgdl() {
    return this.in('mg/dL')
  }
}
