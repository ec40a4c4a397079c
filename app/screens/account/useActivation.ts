import { type ActivationRequest } from '@zelto/wire/account'
import { useState } from 'react'
import { activateAccount } from '../../actions/session/confirmAccount'
import { handleLogin, logFailedLogin } from '../../actions/session/handleLogin'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectAccountActivationError, selectAuthError } from '../../store/slices/auth'
import { useSending } from './useSending'

/**
 * Activates an account with the password that the person has chosen, and then logs in. The link for the activation works only
 * once. So if only the login fails, the next call of `activate` just logs in.
 */
export const useActivation = () => {
  const dispatch = useDispatch()
  /** The e-mail address of the account, once that is activated. */
  const [activatedEmail, setActivatedEmail] = useState<string>()
  const activationError = useSelector(selectAccountActivationError)
  const loginError = useSelector(selectAuthError)
  const { isSending, error, send } = useSending(activatedEmail ? loginError : activationError)

  const activate = (form: ActivationRequest) =>
    send(async () => {
      const email = activatedEmail ?? (await dispatch(activateAccount(form)))
      // For analytics, somebody who can't activate their account couldn't log in.
      if (!email) return logFailedLogin()
      setActivatedEmail(email)
      await dispatch(handleLogin(email, form.pwd))
    })

  // The account gets the password that is sent first. Another one that is typed after that couldn't log in.
  const isPasswordLocked = isSending || !!activatedEmail
  return { activate, isSending, isPasswordLocked, error }
}
