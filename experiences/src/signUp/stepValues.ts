import { type LeadRecord } from '@zelto/wire/enrollment'

/** The values of the first step. */
export interface LeadValues extends LeadRecord {
  agreeTerms: boolean
}

/** The values of the second step. */
export interface AccountValues {
  /** "05/01/1970" */
  dateOfBirth: string
  mobile: string
  password: string
}

export interface LoginValues {
  email: string
  password: string
  rememberMe: boolean
}

/** Replaces each ’ by '. The keyboards of phones type ’, but the enrollment portal accepts only ' in names. */
export const withPlainApostrophes = (name: string) => name.replaceAll('’', "'")
