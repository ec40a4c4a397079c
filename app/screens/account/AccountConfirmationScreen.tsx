import { type ScreenProps } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { validateAccountConfirmationToken } from '../../actions/session/confirmAccount'
import AppButton from '../../components/buttons/AppButton'
import ErrorBox from '../../components/notices/ErrorBox'
import { appSwitchToLink } from '../../navigation/appSwitchToLink'
import { useMainScreen } from '../../navigation/screenTracking'
import { alertError } from '../../store/creators/alerts'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectWebsiteURL } from '../../store/slices/config'
import { RememberMe } from '../login/RememberMe'
import { AccountPage } from './AccountPage'
import { Consent } from './Consent'
import { CreatePasswordForm } from './CreatePasswordForm'
import { PasswordRules } from './PasswordRules'
import { useActivation } from './useActivation'
import { useBackToLogin } from './useBackToLogin'
import { validatePassword } from './validatePassword'

const styles = StyleSheet.create({
  logo: { alignItems: 'center' },
  passwords: { gap: Space[3] },
  links: { flexDirection: 'row', gap: Space[3] },
  link: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
})

/**
 * The screen for people whose account was created for them. They choose a password, which activates the account, and are logged
 * in. The `token` is part of the link that has brought them here.
 */
const AccountConfirmationScreen = ({ componentId, token = '' }: ScreenProps & { token?: string }) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  // New patients accept what stands on this website. Everybody else is shown `PRIVACY_POLICY_URL`.
  const website = useSelector(selectWebsiteURL)
  const [password, setPassword] = useState('')
  const [confirmation, setConfirmation] = useState('')
  const [acceptsTerms, setAcceptsTerms] = useState(false)
  const [acceptsTexting, setAcceptsTexting] = useState(false)
  const { activate, isSending, isPasswordLocked, error } = useActivation()
  const goBackToLogin = useBackToLogin()

  const leaveInvalidLink = useEffectEvent(goBackToLogin)
  useEffect(() => {
    void dispatch(validateAccountConfirmationToken(token)).then(isValid => {
      // Undefined means that the link couldn't be checked, so it may still work. If it is invalid, Login shows the reason.
      const isInvalid = isValid === false
      if (isInvalid) leaveInvalidLink()
    })
  }, [dispatch, token])

  const submit = () => {
    const problem =
      validatePassword(password, confirmation) ||
      (!acceptsTerms && messages.TERMS_NOT_ACCEPTED_ERROR) ||
      (!acceptsTexting && messages.TEXTING_NOT_ACCEPTED_ERROR)
    if (problem) dispatch(alertError(intlFormatMessage(problem)))
    else
      void activate({
        token,
        tos_account: acceptsTerms,
        tos_text: acceptsTexting,
        pwd: password,
        pwd_verify: confirmation,
      })
  }
  return (
    <AccountPage>
      <View style={styles.logo}>
        <FontIcon name="icon-zelto-logo" size={Sizes.LOGO_SIZE} color={Colors.oxygenBlue500} />
      </View>
      <View style={styles.passwords}>
        <AppText type="h2" message={messages.createYourPassword} />
        <CreatePasswordForm
          {...{ password, confirmation, setPassword, setConfirmation }}
          isLocked={isPasswordLocked}
        />
        <PasswordRules />
      </View>
      <Consent message={messages.acceptTerms} isAccepted={acceptsTerms} onChange={setAcceptsTerms}>
        <View style={styles.links}>
          <AppButton
            type="secondary"
            labelMessage={messages.terms}
            style={styles.link}
            onPress={() => void appSwitchToLink(`${website}/terms`)}
          />
          <AppButton
            type="secondary"
            labelMessage={messages.privacyPolicyLink}
            style={styles.link}
            onPress={() => void appSwitchToLink(`${website}/privacy`)}
          />
        </View>
      </Consent>
      <Consent message={messages.acceptTexting} isAccepted={acceptsTexting} onChange={setAcceptsTexting}>
        <AppText message={messages.textingDetails} />
      </Consent>
      <ErrorBox error={error} style={{ marginTop: 0 }} />
      {/* The checkbox fills its parent. Without this View, it would take all the free height of the page. */}
      <View>
        <RememberMe labelProps={{ allowFontScaling: false }} />
      </View>
      <AppButton labelMessage={messages.createPassword} isLoading={isSending} onPress={submit} />
    </AccountPage>
  )
}
AccountConfirmationScreen.options = { topBar: { title: { text: messages.accountConfirmation } } }

export default AccountConfirmationScreen
