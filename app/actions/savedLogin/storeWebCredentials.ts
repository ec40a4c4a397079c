import { captureException } from '@zelto/platform/crashReporter'
import { isIOS } from '@zelto/platform/name'
import { webCredentials } from '@zelto/platform/webCredentials'
import { PATIENT_WEBSITE_URL } from '../../settings'

const WEB_CREDENTIALS_DOMAIN = new URL(PATIENT_WEBSITE_URL).host

/** Saves a login in iOS, which then also offers it on the patients' website. Does nothing on Android. Never rejects. */
export const storeWebCredentials = async (username: string, password: string) => {
  if (!username || !password || !isIOS()) return
  await webCredentials.save(WEB_CREDENTIALS_DOMAIN, { username, password }).catch(captureException)
}
