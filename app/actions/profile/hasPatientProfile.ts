import { gql } from '@zelto/utils/graphql'
import { queryGraphQL } from '@zelto/utils/graphqlRequests'
import { isRecord } from '@zelto/utils/values'
import { type PatientUser } from '@zelto/wire/patientUser'
import { errorStatus } from '../../api/apiError'
import { CARE_PLAN_ENDPOINT } from '../../api/endpoints'
import { graphqlClient } from '../../api/graphqlClient'
import { headers } from '../../api/headers'
import { sendFetch } from '../../api/sendFetch'
import { renewTokens } from '../../api/tokenRefresh'
import { type AsyncAction } from '../../store/actions'
import { selectAuthToken, selectRefreshToken } from '../../store/slices/auth'
import { selectWebsiteURL } from '../../store/slices/config'
import { selectEnrollmentData } from '../../store/slices/enrollment'

const FETCH_PATIENT_ID = gql`
  query FetchPatientId {
    patientUser {
      zeltoId
      currentPlanDefinition {
        name {
          value
        }
      }
    }
  }
`

/** The access token with which the person was no patient yet. */
let refusedToken: string | undefined

/**
 * Whether the API of patients answers the person. The old token has the rights of an applicant, so it is renewed first.
 * Gives undefined if the renewal is refused, which ends the session, or if there is no refresh token, as after the sign-up.
 */
export const isTreated = (): AsyncAction<Promise<boolean | undefined>> => async (_dispatch, getState) => {
  refusedToken = undefined
  const refreshToken = selectRefreshToken(getState())
  if (!refreshToken) return undefined
  const renewal = await renewTokens(refreshToken)
  if (renewal.outcome === 'refused') return undefined
  if (renewal.outcome !== 'renewed') return false
  const { token } = renewal
  const websiteURL = selectWebsiteURL(getState())
  try {
    // The client of this API would take a refusal for the end of the session.
    const carePlan = await sendFetch(
      websiteURL + CARE_PLAN_ENDPOINT,
      { method: 'GET', credentials: 'include', headers: headers(token) },
      websiteURL,
    )
    if (isRecord(carePlan)) return true
  } catch (thrown) {
    // Nobody has answered.
    if (!errorStatus(thrown)) return false
  }
  refusedToken = token
  return false
}

/**
 * Whether the back end takes the applicant for a patient. A record without a care plan is none of a patient: their tabs
 * depend on the plan. But the plan may stand before the treatment begins. Gives false if that can't be found out.
 */
export const hasPatientProfile = (): AsyncAction<Promise<boolean>> => async (dispatch, getState) => {
  // Nobody is treated before that.
  if (!selectEnrollmentData(getState()).roviviHistory?.isComplete) return false
  // This is asked at each return to the app, and a renewal whose answer is lost ends the session.
  if (refusedToken && selectAuthToken(getState()) === refusedToken) return false
  try {
    const data = await queryGraphQL<{ patientUser: Pick<PatientUser, 'currentPlanDefinition'> | null }>(
      graphqlClient,
      { query: FETCH_PATIENT_ID, failureText: 'No answer about the profile' },
    )
    return !!data?.patientUser?.currentPlanDefinition?.name?.value && !!(await dispatch(isTreated()))
  } catch {
    return false
  }
}
