import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { useState } from 'react'
import { resetPassword } from '../../actions/session/resetPassword'
import AppButton from '../../components/buttons/AppButton'
import ErrorBox from '../../components/notices/ErrorBox'
import { useMainScreen } from '../../navigation/screenTracking'
import { alertError } from '../../store/creators/alerts'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectResetPasswordError } from '../../store/slices/auth'
import { AccountPage } from './AccountPage'
import { CreatePasswordForm } from './CreatePasswordForm'
import { PasswordRules } from './PasswordRules'
import { useBackToLogin } from './useBackToLogin'
import { useSending } from './useSending'
import { validatePassword } from './validatePassword'

/** The screen that sets a new password. The `token` is part of the link in the e-mail that "Forgot Password" has sent. */
const ResetPasswordScreen = ({ componentId, token = '' }: ScreenProps & { token?: string }) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  const [password, setPassword] = useState('')
  const [confirmation, setConfirmation] = useState('')
  const { isSending, error, send } = useSending(useSelector(selectResetPasswordError))
  const goBackToLogin = useBackToLogin()

  const reset = async () => {
    const form = { reset_token: token, new_password: password, new_password_confirmation: confirmation }
    if (await dispatch(resetPassword(form))) goBackToLogin()
  }
  const submit = () => {
    const problem = validatePassword(password, confirmation)
    if (problem) dispatch(alertError(intlFormatMessage(problem)))
    else void send(reset)
  }
  return (
    <AccountPage>
      <CreatePasswordForm {...{ password, confirmation, setPassword, setConfirmation }} />
      <PasswordRules />
      <ErrorBox error={error} style={{ marginTop: 0 }} />
      <AppButton labelMessage={messages.resetPassword} isLoading={isSending} onPress={submit} />
    </AccountPage>
  )
}
ResetPasswordScreen.options = { topBar: { title: { text: messages.resetPassword } } }

export default ResetPasswordScreen
