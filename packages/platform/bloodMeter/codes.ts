// The vendor's native module sends codes for what was measured, for units and for meals. They differ between iOS and
// Android.

import { isIOS } from '../name'

/** A code of the meter together with its name. One of them is missing if this platform doesn't know the other. */
export interface MeterCode<Name = string> {
  code?: number | string
  name?: Name
}

/** For each name the code on iOS, and the one on Android if there is one. */
type Codes<Name extends string> = Record<Name, readonly [ios: number, android?: number]>

const SAMPLES = {
  glucose: [0, 0],
  glucoseGKI: [1, 2],
  glucoseQualityControl: [2, 4],
  glucoseGKIQualityControl: [3],
  ketone: [4, 1],
  ketoneGKI: [5, 3],
  ketoneQualityControl: [6, 5],
  ketoneGKIQualityControl: [7],
  GKI: [8, 6],
  error: [9],
  hematocrit: [10, 7],
  hemoglobin: [11, 8],
} as const

const UNITS = {
  'mg/dL': [0, 1],
  'mmol/L': [1, 0],
  'g/dL': [2, 3],
  '%': [3, 2],
  none: [4],
} as const

const PRANDIAL_STATES = { pre: [0, 2], post: [1, 1], general: [2, 0] } as const

export type SampleName = keyof typeof SAMPLES
export type UnitName = keyof typeof UNITS
export type PrandialName = keyof typeof PRANDIAL_STATES

const platformIndex = isIOS() ? 0 : 1

const createLookup = <Name extends string>(codes: Codes<Name>) => {
  const names = Object.keys(codes) as Name[]
  return {
    /** Returns the code with its name. An unknown code has none. */
    fromCode: (code: number) => ({ code, name: names.find(name => codes[name][platformIndex] === code) }),
    /** Returns the name with its code, as a text. If this platform has no such code, it is undefined. */
    fromType: (type: string) => {
      const name = names.find(each => each === type)
      return { code: name && codes[name][platformIndex]?.toString(), name }
    },
  }
}

const samples = createLookup<SampleName>(SAMPLES)
const units = createLookup<UnitName>(UNITS)
const prandialStates = createLookup<PrandialName>(PRANDIAL_STATES)

/** What the meter has measured. GKI is the glucose-ketone index. */
export const BloodMeterSample = { ...samples, fromName: samples.fromType }

/** The unit of a value. */
export const BloodMeterUnit = {
  ...units,
  mgdl: 'mg/dL',
  mmol: 'mmol/L',
  gdl: 'g/dL',
  percent: '%',
  none: 'none',
} as const

/** Whether a reading was taken before a meal ("pre") or after one ("post"). "general" if neither is known. */
export const BloodMeterPrandial = {
  fromCode: prandialStates.fromCode,
  /** Returns the name with its code as a number, or with NaN if there is no such name. */
  fromName: (type: string) => {
    const { code, name } = prandialStates.fromType(type)
    return { code: Number(code), name }
  },
}
