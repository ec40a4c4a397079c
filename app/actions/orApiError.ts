import { messages } from '@zelto/translations/messages'
import { reportProgramError } from '../api/apiError'

/** Waits for a call. If it fails, rejects with a general error message that can be shown, instead of the original error. */
export const orApiError = async <Answer>(call: Promise<Answer>) => {
  try {
    return await call
  } catch (thrown) {
    reportProgramError(thrown)
    throw messages.apiError
  }
}
