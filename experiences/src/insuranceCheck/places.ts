// Where a website shows the check. It tells that by the property `epLocation` ("ep" is the enrollment portal).

/** On the overview of the last steps, once the application is complete. */
export const IN_FINAL_STEPS = 'finalSteps'
/** On a page of its own, for people who aren't in the middle of an application. */
export const ON_ITS_OWN = 'standAlone'
/** Within the health history ("HH"), a part of the application. */
export const IN_HEALTH_HISTORY = 'hhApplication'
/** Within the basic information ("BI"), with which the application begins. */
export const IN_BASIC_INFORMATION = 'biApplication'

export type Place =
  | typeof IN_FINAL_STEPS
  | typeof ON_ITS_OWN
  | typeof IN_HEALTH_HISTORY
  | typeof IN_BASIC_INFORMATION

/** Whether the application is complete where the check is shown. */
export const isAfterApplication = (place: Place | undefined) =>
  place === IN_FINAL_STEPS || place === ON_ITS_OWN
