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

/** In mg/dl. Glucose below it is low. */
export const GLUCOSE_DIABETIC_THRESHOLD_LOWER = 70
/** In mg/dl. Below it the app says what to do about low glucose even if the programme has nothing to say. */
export const GLUCOSE_VERY_LOW_THRESHOLD = 54
/** In mg/dl. Up to it the programme may say something about low glucose, depending on the medicines. */
export const GLUCOSE_NEARLY_LOW_THRESHOLD = 90
/** In mg/dl. Glucose above it is high. */
export const GLUCOSE_HIGH_THRESHOLD = 200
/** In mg/dl. Above it, the programme asks for a second measurement, and to go on with all medications. */
export const GLUCOSE_RECHECK_THRESHOLD = 300
/** In mg/dl. Glucose above it may be an emergency. */
export const GLUCOSE_EMERGENCY_THRESHOLD = 400

/** In mmol/L. From it on, guidance about ketones is as urgent as that about glucose above 400. */
export const KETONES_GUIDANCE_THRESHOLD = 1.5
/** In mmol/L. Above it the app says what to do if the programme doesn't respond. */
export const KETONES_EMERGENCY_THRESHOLD = 3
