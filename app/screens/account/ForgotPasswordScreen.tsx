import { type ScreenProps } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'
import { forgotPassword } from '../../actions/session/password'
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

/** Has a link sent for setting a new password. */
const ForgotPasswordScreen = ({ componentId, email: typed = '' }: ScreenProps & { email?: string }) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  const [email, setEmail] = useState(typed)
  const { isSending, error, send } = useSending(useSelector(selectForgotPasswordError))
  const goBackToLogin = useBackToLogin()
  const keepEmail = () => dispatch(setAuthEmail(email))
  const sendLink = () => {
    // In a browser the field keeps the focus when Enter is pressed.
    keepEmail()
    // Phones put a space behind an address that they suggest. What went wrong is in the store.
    void send(() => dispatch(forgotPassword(email.trim())).then(goBackToLogin, () => {}))
  }
  return (
    <AccountPage>
      <AppText message={messages.resetLinkInstructions} />
      <PATextInput
        labelMessage={messages.email}
        value={email}
        onChangeText={setEmail}
        onBlur={keepEmail}
        autoComplete="username"
        autoCorrect={false}
        keyboardType="email-address"
        textContentType="username"
        returnKeyType="go"
        onSubmitEditing={sendLink}
      />
      <ErrorBox error={error} style={{ marginTop: 0 }} />
      <AppButton labelMessage={messages.sendResetLink} isLoading={isSending} onPress={sendLink} />
    </AccountPage>
  )
}
ForgotPasswordScreen.options = { topBar: { title: { text: messages.loginForgotPassword } } }

export default ForgotPasswordScreen
