import { type LeadRecord } from '@zelto/wire/enrollment'

export interface LeadValues extends LeadRecord {
  agreeTerms: boolean
}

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

/** Phones type ’ for the key that shows '. The portal takes only the latter in names. */
export const withPlainApostrophes = (name: string) => name.replaceAll('’', "'")
