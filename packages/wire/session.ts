export type AccountType = 'patient' | 'applicant'

/** POST /api/v1/login */
export interface LoginRequest {
  email: string
  password: string
}
export interface LoginResponse {
  user_id: number
  zelto_id: string
  /** Sent as it is in the header "Authorization", without a scheme in front of it. */
  token: string
  /** When the token ends, in whole seconds since the epoch. */
  expiration: number
  refresh_token: string
  no_auto_login: boolean
  account_type: AccountType
}

/** POST /api/v1/refresh_token. The answer spells `refreshToken` in another case than the login does. */
export interface RefreshRequest {
  refresh_token: string
}
export interface RefreshAnswer {
  token: string
  refreshToken: string
  expiration: number
}
