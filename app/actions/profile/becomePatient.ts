import { captureException } from '@zelto/platform/crashReporter'
import { writeStoredCredentials } from '../../storage/credentialEntries'
import { type AsyncAction } from '../../store/actions'
import { setAccountType } from '../../store/creators/user'

/** The app takes the person for a patient, also after its next start. */
export const becomePatient = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  dispatch(setAccountType('patient'))
  if (!getState().appPreferences.credentialsSaved) return
  await writeStoredCredentials({ accountType: 'patient' }).catch(captureException)
}
