import { askGraphQL } from '@zelto/utils/askGraphQL'
import { gql } from '@zelto/utils/graphql'
import { type PatientUser } from '@zelto/wire/patientUser'
import { graphqlClient } from '../../api/graphqlClient'
import { type AsyncAction } from '../../store/actions'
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

/**
 * Whether the back end takes the applicant for a patient. A record without a care plan is none of a patient: their tabs
 * depend on the plan. Gives false if that can't be found out.
 */
export const hasPatientProfile = (): AsyncAction<Promise<boolean>> => async (_dispatch, getState) => {
  // Nobody is treated before that.
  if (!selectEnrollmentData(getState()).roviviHistory?.isComplete) return false
  try {
    const data = await askGraphQL<{ patientUser: Pick<PatientUser, 'currentPlanDefinition'> | null }>(
      graphqlClient,
      FETCH_PATIENT_ID,
      {},
      'No answer about the profile',
    )
    return !!data?.patientUser?.currentPlanDefinition
  } catch {
    return false
  }
}
