import { transitionApplicantToPatient } from '../../../actions/profile/transitionApplicantToPatient'
import { sessionCheck } from '../../../actions/sessionCheck'
import { FULL_LOADING_USER_DATA_ROOT } from '../../../navigation/layouts'
import { navigateTo } from '../../../navigation/router'
import { LOADING_USER_DATA_SCREEN_ID } from '../../../navigation/screenIds'
import { setRootWithPropsAndUpdateNavigationService } from '../../../navigation/setRoot'
import { type AsyncAction } from '../../../store/actions'

/**
 * Makes the applicant a patient. The loading screen of patients follows in any case, since it offers to try again. `close`
 * closes the screen that has asked for it.
 */
export const startTreatment =
  (close: () => void): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const isPatient = await dispatch(transitionApplicantToPatient())
    if (!isSameSession()) return
    // A patient would find nothing in the tabs of an applicant.
    if (isPatient) void setRootWithPropsAndUpdateNavigationService(FULL_LOADING_USER_DATA_ROOT)
    else {
      // The way back leads to the card.
      close()
      navigateTo({ id: LOADING_USER_DATA_SCREEN_ID })
    }
  }
