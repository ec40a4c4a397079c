/**
 * The lowest and highest values that a reading may have. Above a `WARNING` value, the patient has to confirm the reading.
 * Some messages contain these names as placeholders.
 */
export const READING_LIMITS = {
  // In pounds. A weight must lie between these two. All other readings may also be equal to their limits.
  MIN_WEIGHT: 50,
  MAX_WEIGHT: 600,
  // In mg/dl.
  MIN_GLUCOSE_VALUE: 10,
  MAX_GLUCOSE_VALUE: 600,
  // In mmol/L.
  MAX_KETONE_VALUE: 9,
  WARNING_KETONE_VALUE: 6,
  WARNING_KETONE_DELTA_VALUE: 1,
  // In mm Hg.
  MIN_SYSTOLIC_BP_VALUE: 40,
  MAX_SYSTOLIC_BP_VALUE: 350,
  MIN_DIASTOLIC_BP_VALUE: 20,
  MAX_DIASTOLIC_BP_VALUE: 240,
  MAX_OTHER_SYMPTOMS_LENGTH: 3000,
}

/** In mg/dl. A higher number is a mistake, and says nothing about somebody's glucose. Some people type 999 if their meter shows "HI". */
export const HIGHEST_TYPED_GLUCOSE = 999
