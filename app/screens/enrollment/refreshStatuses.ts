import { captureMessage } from '@zelto/platform/crashReporter'
import { loadEnrollmentStatuses } from '../../actions/loadEnrollmentStatuses'
import { type AsyncAction } from '../../store/actions'
import { selectEnrollmentData } from '../../store/slices/enrollment'

/** Loads anew what is known of the applicant, unless that is under way. `screen` names the one that goes on without it. */
export const refreshStatuses =
  (screen: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (selectEnrollmentData(getState()).isRetrievingStatus) return
    try {
      await dispatch(loadEnrollmentStatuses())
    } catch {
      captureMessage(`Status retrieval error in ${screen}`)
    }
  }
