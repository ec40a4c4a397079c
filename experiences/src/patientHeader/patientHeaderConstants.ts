import { TRAITS } from '../patientFlags/traits'

export { STATE_OPTIONS } from '../addresses/stateOptions'

export const ACTIVE_FLAG_STATUS = 'ACTIVE'

export const DEFAULT_FLAG_TYPE = 'Other'
export const DEFAULT_FLAG_COLOR = 'purple'

/** Traits that `FLAG_DISPLAY_TO_TYPE_MAPPING` leaves out. They get the default type, so they look like all other traits. */
const UNTYPED_TRAITS = ['Halal', 'Kosher', 'Time Restricted Eating']

/** The types of flags, by the names of the flags. "DMOC" and "BMOC" stand for medications of concern. */
export const FLAG_DISPLAY_TO_TYPE_MAPPING: Partial<Record<string, string>> = {
  DMOC: 'Medications of Concern',
  BMOC: 'Medications of Concern',
  Deactivated: 'Deactivated',
  'In Release': 'Release',
  ...Object.fromEntries(
    TRAITS.filter(trait => !UNTYPED_TRAITS.includes(trait)).map(trait => [trait, 'Other']),
  ),
}

export const FLAG_TYPE_TO_COLOR_MAPPING: Partial<Record<string, 'red' | 'orange' | 'purple'>> = {
  'Medications of Concern': 'red',
  Deactivated: 'orange',
  Release: 'orange',
  Other: 'purple',
}

export const FLAG_TYPE_DISPLAY_ORDER = ['Medications of Concern', 'Deactivated', 'Release', 'Other']

/** The factor of the BMI's formula if the weight is in pounds and the height in inches. */
export const BMI_CONVERSION_FACTOR = 703

/** The number of grams in an ounce. */
export const GRAM_TO_OZ_CONVERSION_DIVISOR = 28.3495
