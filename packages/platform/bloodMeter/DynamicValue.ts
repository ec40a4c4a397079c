import type { UnitName } from './codes'

/** Milligrams per decilitre of glucose in a millimole per litre. */
export const MMOL_TO_MG_MULTIPLIER = 18

/** A value with its unit, which can be given in others. Its default unit is its own. */
export class DynamicValue {
  readonly inDefault: number
  readonly unit?: UnitName

  constructor(value: number, unit?: UnitName) {
    this.inDefault = value
    this.unit = unit
  }

  /** Converts between the two units of glucose. Values in other units stay as they are. */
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
