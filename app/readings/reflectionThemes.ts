// The names of the questions that the programme asks about a reading.

/** Asks whether the patient has symptoms of low glucose. */
export const REFLECTION_THEME = 'reflection_hypoglycemia'
/** Asks whether the patient has symptoms of low blood pressure. */
export const REFLECTION_THEME_LOW = 'reflection_low_blood_pressure'
/** Asks whether the patient has symptoms of high blood pressure. */
export const REFLECTION_THEME_HIGH = 'reflection_high_blood_pressure'

/** The questions to which the app can send an answer. */
export const REFLECTION_THEMES = [REFLECTION_THEME, REFLECTION_THEME_LOW, REFLECTION_THEME_HIGH]
