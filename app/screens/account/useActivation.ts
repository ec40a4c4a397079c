import { type ActivationRequest } from '@zelto/wire/account'
import { useState } from 'react'
import { activateAccount } from '../../actions/session/confirmAccount'
import { handleLogin, logFailedLogin } from '../../actions/session/handleLogin'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectAccountActivationError, selectAuthError } from '../../store/slices/auth'
import { useSending } from './useSending'

/**
 * Activates an account and logs in. After the activation the link is used up, so another try only logs in, with the
 * password that was sent.
 */
export const useActivation = () => {
  const dispatch = useDispatch()
  const [activeEmail, setActiveEmail] = useState<string>()
  const activationError = useSelector(selectAccountActivationError)
  const loginError = useSelector(selectAuthError)
  const { isSending, error, send } = useSending(activationError ?? loginError)
  const activate = (form: ActivationRequest) =>
    send(async () => {
      const email = activeEmail ?? (await dispatch(activateAccount(form)))
      if (!email) return logFailedLogin()
      setActiveEmail(email)
      await dispatch(handleLogin(email, form.pwd))
    })
  // Also while it is sent: what is typed meanwhile wouldn't be the account's password.
  const isPasswordFixed = isSending || !!activeEmail
  return { activate, isSending, isPasswordFixed, error }
}
