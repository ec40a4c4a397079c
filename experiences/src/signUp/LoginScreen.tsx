/*
 * Shows the login form and passes its values to onLogIn. The form starts from empty defaults with
 * initialValues laid over them, and validateLogin checks what is typed. A submit, by the button or
 * by Enter in the password field, goes through attempt, which cleans the address first. If onLogIn
 * rejects, the error from useAttempt appears above the button. What follows a successful login is
 * left to the caller.
 */
import { Button } from '@zelto/components/buttons/Button'
import { SendButton } from '@zelto/components/buttons/SendButton'
import { CheckboxField } from '@zelto/components/choices/choiceFields'
import { Form, SubmitContext } from '@zelto/components/forms/Form'
import { InputField } from '@zelto/components/forms/InputField'
import { Divider } from '@zelto/components/layout/layout'
import { ErrorNotice } from '@zelto/components/notices/ErrorNotice'
import { TessorRun } from '@zelto/components/text/tessorText'
import { BodySpaced, Heading2 } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { textPress } from '@zelto/platform/textPress'
import { messages } from '@zelto/translations/enrollment'
import { useAnimation } from '@zelto/ui-kit/core/useAnimation'
import { noop } from '@zelto/utils/noop'
import { tID } from '@zelto/utils/testId'
import { trimEmail } from '@zelto/utils/validation'
import { useContext, useRef } from 'react'
import { useFormState } from 'react-hook-form'
import { Animated, StyleSheet, type TextInput, View } from 'react-native'
import { validateLogin } from './stepErrors'
import { type LoginValues } from './stepValues'
import { useAttempt } from './useAttempt'

const FADE_MS = 150

/**
 * The row holds the checkbox and the link for a forgotten password at opposite ends. Where they
 * don't fit side by side, the link wraps below.
 */
const styles = StyleSheet.create({
  page: { gap: 24 },
  heading: { textAlign: 'center' },
  form: { gap: 24 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
  },
})

/**
 * Has to be rendered inside the form, because useFormState and SubmitContext read from the form
 * around them. LoginScreen creates that form and so can't call these hooks for it.
 */
const LoginFields = () => {
  // Changes during the request would be lost.
  const editable = !useFormState().isSubmitting
  // Enter in the email field moves the focus here. With submitBehavior "submit" that field doesn't
  // blur first, so the keyboard stays open on the way.
  const password = useRef<TextInput>(null)
  // Lets Enter in the password field submit the form without a press on the button.
  const submit = useContext(SubmitContext)
  return (
    <>
      <InputField
        isLarge
        editable={editable}
        name="email"
        labelMessage={messages.email}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        textContentType="emailAddress"
        keyboardType="email-address"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => password.current?.focus()}
        testID={tID('login-email-input')}
      />
      <InputField
        isLarge
        editable={editable}
        name="password"
        inputRef={password}
        labelMessage={messages.password}
        secureTextEntry
        autoComplete="current-password"
        textContentType="password"
        returnKeyType="go"
        onSubmitEditing={submit}
        testID={tID('login-password-input')}
      />
    </>
  )
}

/** A link to the sign-up, for people who don't have an account yet. */
const EnrollPrompt = ({ onEnrollNow }: { onEnrollNow: () => void }) => {
  // Hooks can't be called conditionally or in callbacks, so the text is looked up here and then
  // placed inside the link.
  const enrollNow = useMessageText(messages.enrollNow)
  const enrollButton = (
    <TessorRun
      {...textPress(onEnrollNow)}
      color="secondary"
      textDecorationLine="underline"
      testID={tID('login-enrollNow-button')}
    >
      {enrollNow}
    </TessorRun>
  )
  // The link goes into the sentence as the value enrollButton, so each translation decides where
  // it stands. The spread makes a new object and leaves the shared message as it is.
  return <BodySpaced message={{ ...messages.dontHaveAccount, values: { enrollButton } }} />
}

interface Props {
  /**
   * May hold just some of the values. With only an email given, the password stays empty and
   * rememberMe stays false. A key that is present but undefined would still replace its default.
   */
  initialValues?: Partial<LoginValues>
  /** Logs the person in. Rejects with the message to show if that fails. */
  onLogIn: (values: LoginValues) => Promise<unknown>
  onForgotPassword: () => void
  /**
   * If it is left out, the prompt is still shown, and pressing its link does nothing.
   */
  onEnrollNow?: () => void
}

/** The login on the website of the enrollment portal. The app has a screen of its own for it. */
export const LoginScreen = ({ initialValues, onLogIn, onForgotPassword, onEnrollNow = noop }: Props) => {
  const { error, attempt } = useAttempt((values: LoginValues) =>
    onLogIn({ ...values, email: trimEmail(values.email) }),
  )
  // Fades in the form alone. The heading stands outside the animated view and is visible at once.
  const fadeIn = useAnimation({
    initial: { opacity: 0 },
    animate: { opacity: 1 },
    transition: { duration: FADE_MS },
  })
  return (
    <View style={styles.page}>
      <Heading2 message={messages.signIntoAccount} style={styles.heading} />
      <Animated.View style={fadeIn}>
        <Form
          initialValues={{ email: '', password: '', rememberMe: false, ...initialValues }}
          validate={validateLogin}
          onSubmit={attempt}
          style={styles.form}
        >
          <LoginFields />
          <View style={styles.row}>
            <CheckboxField
              name="rememberMe"
              labelMessage={messages.rememberMe}
              testID={tID('login-rememberMe-checkbox')}
            />
            <Button
              appearance="link"
              intent="secondary"
              labelMessage={messages.forgotPassword}
              onPress={onForgotPassword}
            />
          </View>
          {error && <ErrorNotice description={error} />}
          <SendButton labelMessage={messages.logIn} testID={tID('login-login-button')} />
          <Divider />
          <EnrollPrompt onEnrollNow={onEnrollNow} />
        </Form>
      </Animated.View>
    </View>
  )
}
