/*
 * Confirms an applicant's phone number with a code, and offers to send the code again or to
 * correct the number. The number comes from the enrollment context first and from the screen's
 * properties otherwise.
 */
import { SMSVerification } from '@zelto/experiences/signUp/SMSVerification'
import { type ScreenProps } from '@zelto/platform/navigation'
import { confirmPhone } from '../../../actions/confirmPhone'
import { epPost } from '../../../actions/enrollmentClient'
import { orApiError } from '../../../actions/orApiError'
import {
  navigateToPhoneNumberUpdater,
  navigateToTopEnrollmentStack,
} from '../../../navigation/enrollmentStack'
import { useMainScreen } from '../../../navigation/screenTracking'
import { useDispatch } from '../../../store/hooks'
import { AccountPage } from '../../account/AccountPage'
import { useEnrollmentContext } from '../EnrollmentContext'

/** Asks an applicant for the code that the back end has sent to their phone. */
const SmsVerificationScreen = ({ componentId, mobile }: ScreenProps & { mobile?: string }) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  const { user, setUser } = useEnrollmentContext()
  // The person may have corrected the number since this screen was opened with `mobile`.
  const phone = user?.primaryPhone ?? mobile
  // The order matters: if the code isn't confirmed and the first call rejects, the applicant stays
  // on this screen and `phoneVerified` isn't set.
  const confirm = async (code: { verificationCode: string }) => {
    await dispatch(confirmPhone(code))
    await navigateToTopEnrollmentStack()
    setUser?.({ phoneVerified: true })
  }
  // For "212-555-0100", `phoneEnding` is "0100". Without a number it is undefined. The whole
  // number goes to the updater, which compares it with the new one.
  return (
    <AccountPage>
      <SMSVerification
        isMobile
        phoneEnding={phone?.slice(-4)}
        onContinue={confirm}
        onResendCode={() => orApiError(epPost('/auth/phone/verify/start'))}
        onGoToUpdatePhone={() => void navigateToPhoneNumberUpdater({ mobile: phone })}
      />
    </AccountPage>
  )
}
SmsVerificationScreen.options = { topBar: { visible: false } }

export default SmsVerificationScreen
