import { gql } from '@zelto/utils/graphql'
import { queryGraphQL } from '@zelto/utils/graphqlRequests'
import { type PatientUser } from '@zelto/wire/patientUser'
import { reportProgramError } from '../../api/apiError'
import { graphqlClient } from '../../api/graphqlClient'
import { type AsyncAction } from '../../store/actions'
import { selectRoviviHistory } from '../../store/slices/enrollment'
import { sessionCheck } from '../sessionCheck'
import { isPatientAccessDenied, tryPatientAccess } from './tryPatientAccess'

const FETCH_CARE_PLAN = gql`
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

type PlanResponse = { patientUser: Pick<PatientUser, 'currentPlanDefinition'> | null }

/** Whether the back end has a care plan for the person. Applicants may have a profile, too, but one without a plan. */
const hasCarePlan = async () => {
  const data = await queryGraphQL<PlanResponse>(graphqlClient, {
    query: FETCH_CARE_PLAN,
    failureText: 'No answer about the profile',
  })
  return !!data?.patientUser?.currentPlanDefinition?.name?.value
}

/**
 * Whether the back end treats the applicant as a patient by now. Returns false if that can't be found out. The care plan
 * alone isn't enough, because the back end may create it before the treatment begins.
 */
export const hasTreatmentStarted = (): AsyncAction<Promise<boolean>> => async (dispatch, getState) => {
  // `roviviHistory` is the applicant's health history. No treatment begins before it is complete.
  if (!selectRoviviHistory(getState())?.isComplete) return false
  // `tryPatientAccess` renews the tokens of the session, and if the response to that gets lost, the session ends. This function
  // is called at each return to the app, so it doesn't try the same token twice.
  if (isPatientAccessDenied(getState())) return false
  const isSameSession = sessionCheck(getState)
  try {
    return (await hasCarePlan()) && (await dispatch(tryPatientAccess())) === 'granted'
  } catch (thrown) {
    // A logout makes a running query fail, which is no error of the program.
    if (isSameSession()) reportProgramError(thrown)
    return false
  }
}
