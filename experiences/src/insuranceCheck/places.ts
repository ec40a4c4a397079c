// The places where a website can show the insurance check. The website passes one of them as `epLocation` ("ep" is the
// enrollment portal).

/** The overview of the last steps, after the application. */
export const IN_FINAL_STEPS = 'finalSteps'
/** A page of its own, for people who aren't in the middle of an application. */
export const ON_ITS_OWN = 'standAlone'
/** The health history ("HH"), a part of the application. */
export const IN_HEALTH_HISTORY = 'hhApplication'
/** The basic information ("BI"), with which the application begins. */
export const IN_BASIC_INFORMATION = 'biApplication'

export type Place =
  | typeof IN_FINAL_STEPS
  | typeof ON_ITS_OWN
  | typeof IN_HEALTH_HISTORY
  | typeof IN_BASIC_INFORMATION

/** Whether people reach this place only after they have completed the application. */
export const isAfterApplication = (place: Place | undefined) =>
  place === IN_FINAL_STEPS || place === ON_ITS_OWN
