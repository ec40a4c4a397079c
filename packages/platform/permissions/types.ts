/** What an app may use only with the person's permission. */
export type Facility = 'camera' | 'photoLibrary' | 'files'

/** Says why the app asks. Only Android shows it, before it asks a second time. iOS has the reasons in app.json. */
export interface Rationale {
  title: string
  message: string
  buttonPositive: string
}

/**
 * - limited: the app sees a part of the photo library
 * - refused: the person has just said no, or has said no for good before and was therefore not asked by Android
 * - blocked: the person said no before, and only the system's settings can change that
 * - unavailable: the device doesn't have it
 */
export type PermissionAnswer = 'granted' | 'limited' | 'refused' | 'blocked' | 'unavailable'

/** Finds out whether the app may use something, and asks the person if that isn't decided yet. */
export type AskPermission = (facility: Facility, rationale?: Rationale) => Promise<PermissionAnswer>
