import { messages } from '@zelto/translations/messages'
import { reportProgramError } from '../api/apiError'

/** For calls of which people only need to know that they have failed: rejects with the message to show. */
export const orApiError = async <Answer>(call: Promise<Answer>) => {
  try {
    return await call
  } catch (thrown) {
    reportProgramError(thrown)
    throw messages.apiError
  }
}
