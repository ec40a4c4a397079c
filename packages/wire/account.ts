/** POST /api/v1/password/forgot sends a mail with a link, whose last part is the token. */
export interface ForgotPasswordRequest {
  email: string
}

/** POST /api/v1/password/reset. The message of the answer is for the person. */
export interface ResetPasswordRequest {
  reset_token: string
  new_password: string
  new_password_confirmation: string
}
export interface ResetPasswordAnswer {
  message: string
}

/** POST /api/v1/account/confirm/:token. GET on the same path is refused with 410 once the link has been used. */
export interface ActivationRequest {
  token: string
  /** Whether the terms, and text messages, are accepted. */
  tos_account: boolean
  tos_text: boolean
  pwd: string
  pwd_verify: string
}
export interface ActivationAnswer {
  message: { email: string }
}

/** POST /user/transition makes the applicant who sends it a patient. */
export interface TransitionRequest {
  zelto_id: string
}
