/** What the website answers with when it refuses a call. */
export interface ErrorBody {
  message: string
}

/** A login's refusal keeps its text one level deeper. */
export interface LoginErrorBody {
  message: { error: string }
}

/** What the enrollment portal answers with. */
export interface EnrollmentErrorBody {
  error: { message: string }
}
