/*
 * Builds the slice of the patient's medications from the three actions of a load: request, success
 * and failure. The parser passes an answer on unchanged, except that undefined becomes null, and
 * the selectors read the result back.
 */
import { createCarePlanReducer } from '../createCarePlanReducer'
import {
  getUserMedicationsFailure,
  getUserMedicationsRequest,
  getUserMedicationsSuccess,
} from '../creators/carePlan'
import { type RootState } from '../rootReducer'

export const userMedications = createCarePlanReducer(
  {
    request: getUserMedicationsRequest,
    success: getUserMedicationsSuccess,
    failure: getUserMedicationsFailure,
  },
  medications => medications ?? null,
)

export const getUserMedications = ({ userMedications }: RootState) => userMedications.data
export const getUserMedicationsIsFetching = ({ userMedications }: RootState) => userMedications.isFetching
export const getUserMedicationsError = ({ userMedications }: RootState) => userMedications.error
