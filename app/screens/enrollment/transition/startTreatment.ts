import { transitionApplicantToPatient } from '../../../actions/profile/transitionApplicantToPatient'
import { sessionCheck } from '../../../actions/sessionCheck'
import { navigateTo } from '../../../navigation/router'
import { LOADING_USER_DATA_SCREEN_ID } from '../../../navigation/screenIds'
import { type AsyncAction } from '../../../store/actions'

/**
 * Makes the applicant a patient. The loading screen of patients follows in any case, since it offers to try again. `close`
 * closes the screen that has asked for it.
 */
export const startTreatment =
  (close: () => void): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    if ((await dispatch(transitionApplicantToPatient())) || !isSameSession()) return
    // The way back leads to the card.
    close()
    navigateTo({ id: LOADING_USER_DATA_SCREEN_ID })
  }
