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
