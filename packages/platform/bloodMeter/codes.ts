import { isIOS } from '../name'

/** A code of the meter and its name, as far as this platform knows them. */
export interface MeterCode<Name = string> {
  code?: number | string
  name?: Name
}

/** For each name its code on iOS and its code on Android, if there is one. */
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

const column = isIOS() ? 0 : 1

const codeTable = <Name extends string>(codes: Codes<Name>) => {
  const names = Object.keys(codes) as Name[]
  return {
    /** Has no name if this platform doesn't know the code. */
    fromCode: (code: number) => ({ code, name: names.find(name => codes[name][column] === code) }),
    /** Gives the code as a text, or none if this platform doesn't have it. */
    fromType: (type: string) => {
      const name = names.find(known => known === type)
      return { code: name && codes[name][column]?.toString(), name }
    },
  }
}

const samples = codeTable<SampleName>(SAMPLES)
const units = codeTable<UnitName>(UNITS)
const prandialStates = codeTable<PrandialName>(PRANDIAL_STATES)

/** What the meter has measured. */
export const BloodMeterSample = { ...samples, fromName: samples.fromType }

export const BloodMeterUnit = {
  ...units,
  mgdl: 'mg/dL',
  mmol: 'mmol/L',
  gdl: 'g/dL',
  percent: '%',
  none: 'none',
} as const

/** Whether the reading was taken before a meal, after one, or neither is known. */
export const BloodMeterPrandial = {
  fromCode: prandialStates.fromCode,
  /** Gives the code as a number: NaN if there is none. */
  fromName: (type: string) => {
    const { code, name } = prandialStates.fromType(type)
    return { code: Number(code), name }
  },
}
