import { captureException } from '@zelto/platform/crashReporter'
import { FULL_LOADING_USER_DATA_ROOT } from '../../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { writeStoredCredentials } from '../../storage/credentialEntries'
import { type AsyncAction } from '../../store/actions'
import { setAccountType } from '../../store/creators/user'

/** The app takes the person for a patient, also after its next start. */
export const becomePatient = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  dispatch(setAccountType('patient'))
  // Wherever they are by now: a patient would find nothing in the tabs of an applicant.
  void setRootWithPropsAndUpdateNavigationService(FULL_LOADING_USER_DATA_ROOT)
  if (!getState().appPreferences.credentialsSaved) return
  await writeStoredCredentials({ accountType: 'patient' }).catch(captureException)
}
