import { epPost } from '../../actions/enrollmentClient'
import { sessionCheck } from '../../actions/sessionCheck'
import { retryTemporaryFailures } from '../../api/retryTemporaryFailures'
import { type AsyncAction } from '../../store/actions'
import { setSanityLastRefreshedAt } from '../../store/creators/appState'

/**
 * Has the applicant get a care team, and the first cards with it. Resolves after the first try, so that a bad line doesn't
 * hold anybody up: Today loads the cards anew as soon as a later one has worked.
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
