import { Card } from '@zelto/components/cards/Card'
import { FontSize } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { useRef, useState } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import { handleLogin } from '../../actions/session/handleLogin'
import AppButton from '../../components/buttons/AppButton'
import PATextInput from '../../components/inputs/PATextInput'
import RevealablePasswordInput from '../../components/inputs/RevealablePasswordInput'
import SpacedStack from '../../components/layout/SpacedStack'
import ErrorBox from '../../components/notices/ErrorBox'
import { navigateToForgotPassword } from '../../navigation/loggedOutStack'
import { setAuthEmail, setAuthPassword } from '../../store/creators/auth'
import { useDispatch, useSelector } from '../../store/hooks'
import {
  selectAuthEmail,
  selectAuthError,
  selectAuthPassword,
  selectIsLoggingIn,
  selectResetPasswordMessage,
  selectTokenValidationError,
} from '../../store/slices/auth'
import { RememberMe } from './RememberMe'

const styles = StyleSheet.create({
  card: { padding: Sizes.isWindowSm() ? Space[4] : Sizes.GUTTER_SIZE_LARGE },
  // "Remember me" and "Forgot Password" stand side by side, also on the narrowest phones.
  sideBySide: { fontSize: FontSize[Sizes.isWindowSm() ? 4 : 5] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: Space[3],
    marginBottom: Space[4],
  },
})

/**
 * The state of a text field that starts with a text from the store. When the store gets another text, such as a password that
 * was just reset, the field changes to it, unless the person has typed something else.
 */
const usePrefilledText = (storedText: string) => {
  const [text, setText] = useState(storedText)
  const [lastStoredText, setLastStoredText] = useState(storedText)
  if (storedText !== lastStoredText) {
    setLastStoredText(storedText)
    const hasTyped = text !== '' && text !== lastStoredText
    // A failed automatic login ends with a logout, which empties the store. The field must not lose its text by that.
    if (storedText && !hasTyped) setText(storedText)
  }
  return [text, setText] as const
}

/**
 * The form for e-mail address and password. Both are stored when the person leaves the field. If the app builds the screen anew, the form
 * starts with them. Below the fields it shows why the last login or link has failed.
 */
export const LoginForm = () => {
  const dispatch = useDispatch()
  const [email, setEmail] = usePrefilledText(useSelector(selectAuthEmail))
  const [password, setPassword] = usePrefilledText(useSelector(selectAuthPassword))
  const passwordInput = useRef<TextInput>(null)
  const isLoggingIn = useSelector(selectIsLoggingIn)
  const logIn = () => {
    if (!isLoggingIn) void dispatch(handleLogin(email, password))
  }
  return (
    <Card style={styles.card}>
      <SpacedStack>
        <PATextInput
          labelMessage={messages.email}
          testID={tID('login-email-input')}
          value={email}
          onChangeText={setEmail}
          onBlur={() => dispatch(setAuthEmail(email))}
          autoCapitalize="none"
          autoComplete="username"
          autoCorrect={false}
          keyboardType="email-address"
          textContentType="username"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => passwordInput.current?.focus()}
        />
        <RevealablePasswordInput
          labelMessage={messages.password}
          testID={tID('login-password-input')}
          withRef={passwordInput}
          value={password}
          onChangeText={setPassword}
          onBlur={() => dispatch(setAuthPassword(password))}
          autoComplete="current-password"
          textContentType="password"
          returnKeyType="go"
          onSubmitEditing={logIn}
        />
      </SpacedStack>
      <ErrorBox error={useSelector(selectAuthError)} />
      <ErrorBox error={useSelector(selectTokenValidationError)} />
      <ErrorBox error={useSelector(selectResetPasswordMessage)} />
      <View style={styles.row}>
        <RememberMe
          underlayColor={Theme.backgroundColor}
          labelProps={{ allowFontScaling: false, style: styles.sideBySide }}
        />
        <AppButton
          type="plainText"
          labelMessage={messages.loginForgotPassword}
          allowFontScaling={false}
          labelStyle={styles.sideBySide}
          onPress={() => void navigateToForgotPassword({ email })}
        />
      </View>
      <AppButton
        labelMessage={messages.logIn}
        testID={tID('login-login-button')}
        isLoading={isLoggingIn}
        onPress={logIn}
      />
    </Card>
  )
}
