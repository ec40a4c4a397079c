import { captureMessage } from '@zelto/platform/crashReporter'
import { loadEnrollmentStatuses } from '../../actions/loadEnrollmentStatuses'
import { type AsyncAction } from '../../store/actions'
import { selectEnrollmentData } from '../../store/slices/enrollment'

/**
 * Loads the applicant's records again, unless they are loading already. A failure is only reported: the screen keeps the
 * records that it has. `screen` is its name for the report.
 */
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
