import { type ApplicantAccountRequest } from '@zelto/wire/enrollment'
import { headersFor } from '../api/headers'
import { authSuccess } from '../store/creators/auth'
import { setEnrollmentUser } from '../store/creators/enrollment'
import { setAccountType } from '../store/creators/user'
import { currentStore } from '../store/currentStore'
import { selectAuthToken } from '../store/slices/auth'
import { selectEnrollmentURL } from '../store/slices/config'
import { checkAndUpdatePrefix as addApiPrefix, sendToPortal } from './portalRequest'
import { clearCookiesOfOthers } from './session/clearCookiesOfOthers'
import { switchToPerson } from './session/switchToPerson'

export const USERS_ENDPOINT = addApiPrefix('/users')

/**
 * The sign-up of an applicant: creates their account in the enrollment portal ("ep"), and logs them in to it. All later logins
 * go through the Login screen (`handleLogin`). Rejects if the portal refuses the account, and also if no response says whether it
 * was created.
 */
export const epLogin = async (body: ApplicantAccountRequest): Promise<unknown> => {
  const { dispatch, getState } = currentStore()
  const tokenBefore = selectAuthToken(getState())
  const email = body.user.primary_email
  await clearCookiesOfOthers(email)

  let token = null as string | null
  const answer = await sendToPortal(
    selectEnrollmentURL(getState()) + USERS_ENDPOINT,
    { method: 'POST', headers: headersFor(body), body: JSON.stringify(body) },
    headers => {
      token = headers.get('x-zelto-token')
    },
  ).catch(failure => {
    // The headers arrive first. If they contain a token, the account exists, even if the rest of the response was lost.
    if (!token) throw failure
  })
  if (!token) throw new Error('The answer to the new account holds no token')
  // During the request the person may have gone back to Login, where somebody else has logged in.
  if (selectAuthToken(getState()) !== tokenBefore) throw new Error('Somebody else has logged in')

  // Removes the data of the person who has used the phone before, so it comes before anything of the new account is stored.
  await dispatch(switchToPerson({ email }))
  dispatch(setAccountType('applicant'))
  // Sets the language of the app until the portal's record of the applicant is loaded.
  dispatch(setEnrollmentUser({ communication: [{ preferred: true, languageCode: body.language }] }))
  dispatch(authSuccess(token))
  return answer
}
