// What the programme calls its questions about a reading.

/** Whether somebody with low glucose has symptoms. */
export const REFLECTION_THEME = 'reflection_hypoglycemia'
/** The same for low blood pressure. */
export const REFLECTION_THEME_LOW = 'reflection_low_blood_pressure'
/** And for high blood pressure. */
export const REFLECTION_THEME_HIGH = 'reflection_high_blood_pressure'

/** Those that the app can send answers to. */
export const REFLECTION_THEMES = [REFLECTION_THEME, REFLECTION_THEME_LOW, REFLECTION_THEME_HIGH]
