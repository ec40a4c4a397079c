// The keys of the programme's responses to a reading, and to what the patient has answered to a question about the reading.
// Each key belongs to a page that the app shows.

/** Asks about the meal before a glucose reading. */
export const REFLECTION_RESPONSE_KEY = 'reflection_response_glucose_post_meal'
/** Whether the app can show a response. All pages need a text of the programme, except for the one about meals. */
export const hasSomethingToShow = ({ key, content }: { key: string; content?: string }) =>
  !!content || key === REFLECTION_RESPONSE_KEY

// About low glucose. "DMOC" stands for patients who take a medication of concern.
export const REFLECTION_RESPONSE_KEY_DMOC = 'static_response_hypoglycemia_reflection_dmoc'
export const REFLECTION_RESPONSE_KEY_DMOC_SYMPTOMS = 'static_response_hypoglycemia_reflection_dmoc_symptoms'
export const REFLECTION_RESPONSE_KEY_NON_DMOC = 'static_response_hypoglycemia_reflection_non_dmoc'
export const REFLECTION_RESPONSE_KEY_NON_DMOC_SYMPTOMS =
  'static_response_hypoglycemia_reflection_non_dmoc_symptoms'
export const REFLECTION_RESPONSE_KEY_DMOC_GLUCOSE_UNDER_50 = 'static_response_glucose_under_50'
export const REFLECTION_RESPONSE_KEY_DMOC_GLUCOSE_FROM_50_TO_UNDER_70 =
  'static_response_glucose_from_50_to_under_70'
export const REFLECTION_RESPONSE_KEY_DM_UNDER_80 = 'static_response_glucose_under_80_for_dm'

// About low or high blood pressure.
export const REFLECTION_RESPONSE_LOW_WITH_NO_SYMPTOMS =
  'static_response_low_blood_pressure_reflection_no_symptoms'
export const REFLECTION_RESPONSE_LOW_WITH_SYMPTOMS = 'static_response_low_blood_pressure_reflection_symptoms'
export const REFLECTION_RESPONSE_HIGH_WITH_NO_SYMPTOMS =
  'static_response_high_blood_pressure_reflection_no_symptoms'
export const REFLECTION_RESPONSE_HIGH_WITH_SYMPTOMS =
  'static_response_high_blood_pressure_reflection_symptoms'
/** The beginning of further keys about blood pressure. */
export const STARTS_WITH_REFLECTION_RESPONSE_FOR_ABNORMAL_BLOOD_PRESSURE = 'static_response_blood_pressure'

// Why ketones may be low.
export const REFLECTION_RESPONSE_KETONES_MORNING_TESTING =
  'static_response_low_ketone_morning_testing_reflection_symptoms'
export const REFLECTION_RESPONSE_KETONES_ILLNESS = 'static_response_low_ketone_illness_reflection_symptoms'
export const REFLECTION_RESPONSE_KETONES_NEW_MEDICATIONS =
  'static_response_low_ketone_new_medications_reflection_symptoms'
export const REFLECTION_RESPONSE_KETONES_TOO_MANY_CARBS =
  'static_response_low_ketone_too_many_carbs_reflection_symptoms'
export const REFLECTION_RESPONSE_KETONES_TOO_MUCH_PROTEIN =
  'static_response_low_ketone_too_much_protein_reflection_symptoms'
export const REFLECTION_RESPONSE_KETONES_SELECTED_NONE =
  'static_response_low_ketone_selected_none_reflection_symptoms'
