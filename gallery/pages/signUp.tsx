/*
 * Shows the sign-up steps in their wide website layout, each with isMobile set to false where the
 * component takes it. Links and navigation do nothing, while the handlers that would submit
 * something reject, so a step stays in place and has an error to deal with.
 */
import { EmailVerified } from '@zelto/experiences/signUp/EmailVerified'
import { LeadAccountCreationScreen } from '@zelto/experiences/signUp/LeadAccountCreationScreen'
import { LeadCaptureScreen } from '@zelto/experiences/signUp/LeadCaptureScreen'
import { PhoneNumberUpdater } from '@zelto/experiences/signUp/PhoneNumberUpdater'
import { SMSVerification } from '@zelto/experiences/signUp/SMSVerification'
import { Verified } from '@zelto/experiences/signUp/Verified'
import { messages } from '@zelto/translations/messages'
import { noop } from '@zelto/utils/noop'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

const styles = StyleSheet.create({ wide: { width: '100%' } })

/**
 * Stretches a step over the full width of the sample; without it the width would depend on the
 * container around it.
 */
const Wide = ({ children }: { children: ReactNode }) => <View style={styles.wide}>{children}</View>

/**
 * Being async turns the throw into a rejected promise, so a screen that awaits the call can catch
 * it; a plain function would throw in the middle of the press handler. The rejected value is a
 * translation message and not an Error.
 */
const refuse = async () => {
  throw messages.apiError
}
/**
 * Differs from refuse only in the message, and is used for the step that creates the account.
 */
const refuseAccount = async () => {
  throw messages.genericUserApiError
}

/** As the websites show the steps. The app has the layout of phones. */
export const signUp: Page = {
  title: 'Sign-up',
  samples: {
    'LeadCaptureScreen: on a website': () => (
      <Wide>
        <LeadCaptureScreen
          isMobile={false}
          onTermsPress={noop}
          onPrivacyPress={noop}
          onContinue={refuse}
          onGoToLogIn={noop}
        />
      </Wide>
    ),
    'LeadAccountCreationScreen: on a website': () => (
      <Wide>
        <LeadAccountCreationScreen isMobile={false} onContinue={refuseAccount} onGoToLogIn={noop} />
      </Wide>
    ),
    'SMSVerification: on a website': () => (
      <Wide>
        <SMSVerification
          isMobile={false}
          phoneEnding="0132"
          onContinue={refuse}
          onResendCode={refuse}
          onGoToUpdatePhone={noop}
        />
      </Wide>
    ),
    'PhoneNumberUpdater: on a website': () => (
      <Wide>
        <PhoneNumberUpdater isMobile={false} existingPhoneNumber="415-555-0132" onUpdate={refuse} />
      </Wide>
    ),
    Verified: () => <Verified />,
    EmailVerified: () => <EmailVerified onContinue={noop} />,
  },
}
