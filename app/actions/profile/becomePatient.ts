import { captureException } from '@zelto/platform/crashReporter'
import { FULL_LOADING_USER_DATA_ROOT } from '../../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { writeStoredCredentials } from '../../storage/credentialEntries'
import { type AsyncAction } from '../../store/actions'
import { setAccountType } from '../../store/creators/user'

/**
 * Changes the account type in the app from an applicant's to a patient's, and opens the loading screen of patients. Also
 * updates the saved login, so that the next start of the app opens the patients' screens.
 */
export const becomePatient = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  dispatch(setAccountType('patient'))
  // On any screen, because the tabs of applicants show nothing to a patient.
  void setRootWithPropsAndUpdateNavigationService(FULL_LOADING_USER_DATA_ROOT)
  if (!getState().appPreferences.credentialsSaved) return
  await writeStoredCredentials({ accountType: 'patient' }).catch(captureException)
}
