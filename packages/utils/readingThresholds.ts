// The values at which guidance begins, for typed readings and those of the meter alike. Texts name some of them, too: whoever
// changes one looks for its number in the catalogs.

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
/** In mmol/L. Above it the patient has to get to an emergency room. */
export const KETONES_911_THRESHOLD = 5
