import { type ScreenProps } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { messages } from '@zelto/translations/messages'
import { trimEmail } from '@zelto/utils/validation'
import { useState } from 'react'
import { forgotPassword } from '../../actions/session/forgotPassword'
import { reportProgramError } from '../../api/apiError'
import AppButton from '../../components/buttons/AppButton'
import PATextInput from '../../components/inputs/PATextInput'
import ErrorBox from '../../components/notices/ErrorBox'
import { useMainScreen } from '../../navigation/screenTracking'
import { setAuthEmail } from '../../store/creators/auth'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectForgotPasswordError } from '../../store/slices/auth'
import { AccountPage } from './AccountPage'
import { useBackToLogin } from './useBackToLogin'
import { useSending } from './useSending'

/**
 * The screen that requests an e-mail with a link for a new password. `email` is what the person has typed into the login form.
 */
const ForgotPasswordScreen = ({
  componentId,
  email: emailFromLogin = '',
}: ScreenProps & { email?: string }) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  const [email, setEmail] = useState(emailFromLogin)
  const { isSending, error, send } = useSending(useSelector(selectForgotPasswordError))
  const goBackToLogin = useBackToLogin()

  /** Copies the address to the login form. */
  const fillLoginForm = () => dispatch(setAuthEmail(email))
  const requestLink = async () => {
    try {
      await dispatch(forgotPassword(trimEmail(email)))
      goBackToLogin()
    } catch (thrown) {
      // `forgotPassword` rejects with a text, which isn't reported. The store has it, too, and `useSending` takes it from there.
      reportProgramError(thrown)
    }
  }
  const submit = () => {
    // Not only when the field loses the focus: in a browser it keeps the focus when the person presses Enter.
    fillLoginForm()
    void send(requestLink)
  }
  return (
    <AccountPage>
      <AppText message={messages.resetLinkInstructions} />
      <PATextInput
        labelMessage={messages.email}
        value={email}
        onChangeText={setEmail}
        onBlur={fillLoginForm}
        autoComplete="username"
        autoCorrect={false}
        keyboardType="email-address"
        textContentType="username"
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <ErrorBox error={error} style={{ marginTop: 0 }} />
      <AppButton labelMessage={messages.sendResetLink} isLoading={isSending} onPress={submit} />
    </AccountPage>
  )
}
ForgotPasswordScreen.options = { topBar: { title: { text: messages.loginForgotPassword } } }

export default ForgotPasswordScreen
