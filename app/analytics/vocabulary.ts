/** The verb of an event's name; what was touched or seen follows it. */
export enum Interaction {
  Click = 'Clicked',
  CheckedOff = 'Checked Off',
  Submitted = 'Submitted',
  Viewed = 'Viewed',
}

export enum AuthEvent {
  OpenedApp = 'Opened app',
  LoggedIn = 'Logged in',
  LoggedOut = 'Logged out',
}

/** The only element on Login. Nearly all others are in `elements.ts`. */
export const PRIVACY_POLICY_BUTTON = 'Privacy Policy Button'

export const ANALYTICS_SUCCESS = 'success'
export const ANALYTICS_FAIL = 'fail'

/** Screens that are reported under another name than their own key. */
export const URL_MAP: Partial<Record<string, string>> = {
  'action-details': 'action_detail',
  symptoms: 'daily_log',
  glucose_measurement: 'glucose',
  weight_measurement: 'weight',
  blood_pressure_measurement: 'blood_pressure',
  ketone_measurement: 'ketones',
  history: 'my_history',
  weekly_summary: 'weekly-summary',
  care_plan: 'care-plan',
  auto_login: 'auto_login',
  loading_patient_data: 'loading_patient_data',
}
