import { TRAITS } from '../patientFlags/traits'

export { STATE_OPTIONS } from '../addresses/stateOptions'

export const ACTIVE_FLAG_STATUS = 'ACTIVE'

export const DEFAULT_FLAG_TYPE = 'Other'
export const DEFAULT_FLAG_COLOR = 'purple'

/** These have no type. */
const UNTYPED = ['Halal', 'Kosher', 'Time Restricted Eating']

/** The type of a flag, by its name. */
export const FLAG_DISPLAY_TO_TYPE_MAPPING: Partial<Record<string, string>> = {
  DMOC: 'Medications of Concern',
  BMOC: 'Medications of Concern',
  Deactivated: 'Deactivated',
  'In Release': 'Release',
  ...Object.fromEntries(TRAITS.filter(trait => !UNTYPED.includes(trait)).map(trait => [trait, 'Other'])),
}

export const FLAG_TYPE_TO_COLOR_MAPPING: Partial<Record<string, 'red' | 'orange' | 'purple'>> = {
  'Medications of Concern': 'red',
  Deactivated: 'orange',
  Release: 'orange',
  Other: 'purple',
}

export const FLAG_TYPE_DISPLAY_ORDER = ['Medications of Concern', 'Deactivated', 'Release', 'Other']

/** For pounds and inches. */
export const BMI_CONVERSION_FACTOR = 703

/** The grams of an ounce. */
export const GRAM_TO_OZ_CONVERSION_DIVISOR = 28.3495
