import { transitionApplicantToPatient } from '../../../actions/profile/transitionApplicantToPatient'
import { sessionCheck } from '../../../actions/sessionCheck'
import { navigateTo } from '../../../navigation/router'
import { LOADING_USER_DATA_SCREEN_ID } from '../../../navigation/screenIds'
import { type AsyncAction } from '../../../store/actions'

/**
 * Makes the applicant a patient, and opens the patients' loading screen, also after a failure: that screen has a button to try
 * again. `close` has to close the screen that calls this.
 */
export const startTreatment =
  (close: () => void): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const isPatient = await dispatch(transitionApplicantToPatient())
    // After a success, the loading screen has already replaced all screens of applicants.
    if (isPatient || !isSameSession()) return
    // Closed first, so that "Back" leads to Today, where the card that starts the treatment is.
    close()
    navigateTo({ id: LOADING_USER_DATA_SCREEN_ID })
  }
