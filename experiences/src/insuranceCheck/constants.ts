import { STATUS_URL } from '../insurance/codeSystems'

/** The code system of an insurer's verdict, which is "Eligible" or something else. */
export const ELIGIBILTY_STATUS_URI = STATUS_URL
export const ELIGIBLE = 'Eligible'

/** The use of a legal name. */
export const OFFICIAL_USE = 'OFFICIAL'
