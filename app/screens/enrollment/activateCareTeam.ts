import { epPost } from '../../actions/enrollmentClient'
import { sessionCheck } from '../../actions/sessionCheck'
import { retryTemporaryFailures } from '../../api/retryTemporaryFailures'
import { type AsyncAction } from '../../store/actions'
import { setSanityLastRefreshedAt } from '../../store/creators/appState'

/**
 * Has the back end assign a care team to the applicant, and with it the first cards on Today. A request that has failed for
 * the moment is retried, but the promise resolves after the first attempt, so that nobody has to wait on a bad connection.
 * Today loads its cards again once an attempt has succeeded.
 */
export const activateCareTeam = (): AsyncAction<Promise<void>> => (dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  return new Promise(resolve => {
    void retryTemporaryFailures(async () => {
      try {
        if (!isSameSession()) return
        await epPost('/activate-care-team')
        if (isSameSession()) dispatch(setSanityLastRefreshedAt(Date.now()))
      } finally {
        resolve()
      }
    })
  })
}
