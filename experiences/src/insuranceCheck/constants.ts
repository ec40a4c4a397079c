import { STATUS_URL } from '../insurance/codeSystems'

/** Under this address an insurer's response has its outcome. The name is spelled like this elsewhere, too. */
export const ELIGIBILTY_STATUS_URI = STATUS_URL
export const ELIGIBLE = 'Eligible'

/** The use of a legal name. */
export const OFFICIAL_USE = 'OFFICIAL'
