import { isRecord } from '@zelto/utils/values'
import { errorStatus, reportProgramError } from '../../api/apiError'
import { CARE_PLAN_ENDPOINT } from '../../api/endpoints'
import { headers } from '../../api/headers'
import { sendFetch } from '../../api/sendFetch'
import { renewTokens } from '../../api/tokenRefresh'
import { type AsyncAction } from '../../store/actions'
import { type RootState } from '../../store/rootReducer'
import { selectAuthToken, selectRefreshToken } from '../../store/slices/auth'
import { selectWebsiteURL } from '../../store/slices/config'

/** The last access token that turned out to have no access to the patients' API. */
let deniedToken: string | undefined

/** Whether `tryPatientAccess` has already found that the current access token has no access to the patients' API. */
export const isPatientAccessDenied = (state: RootState) =>
  !!deniedToken && selectAuthToken(state) === deniedToken

/**
 * Whether the person has access to the patients' API:
 *
 * - `granted`: the patients' API has returned a care plan.
 * - `denied`: it has returned an error, or something else. An outage can be the cause, too, so each new token is tried once more.
 * - `unknown`: there was no response.
 * - `notRenewed`: the session has no refresh token, as after the sign-up, or the back end has refused to renew it.
 */
type PatientAccess = 'granted' | 'denied' | 'unknown' | 'notRenewed'

/**
 * Renews the session's tokens, and tries whether the new access token is that of a patient. The renewal is necessary because
 * a token that was issued to an applicant never gets the rights of a patient.
 */
export const tryPatientAccess = (): AsyncAction<Promise<PatientAccess>> => async (_dispatch, getState) => {
  deniedToken = undefined
  const refreshToken = selectRefreshToken(getState())
  if (!refreshToken) return 'notRenewed'
  const renewal = await renewTokens(refreshToken)
  if (renewal.outcome === 'refused') return 'notRenewed'
  if (renewal.outcome !== 'renewed') return 'unknown'

  const { token } = renewal
  const websiteURL = selectWebsiteURL(getState())
  try {
    // Not through `patientApi`, which would respond to a 401 by renewing the tokens once more.
    const carePlan = await sendFetch(
      websiteURL + CARE_PLAN_ENDPOINT,
      { method: 'GET', credentials: 'include', headers: headers(token) },
      websiteURL,
    )
    if (isRecord(carePlan)) return 'granted'
  } catch (thrown) {
    reportProgramError(thrown)
    const hasResponse = !!errorStatus(thrown)
    if (!hasResponse) return 'unknown'
  }
  deniedToken = token
  return 'denied'
}
