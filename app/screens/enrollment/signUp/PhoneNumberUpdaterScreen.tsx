import { PhoneNumberUpdater } from '@zelto/experiences/signUp/PhoneNumberUpdater'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { formatResponse } from '@zelto/utils/keyCase'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { epPatch, epPost } from '../../../actions/enrollmentClient'
import { orApiError } from '../../../actions/orApiError'
import { sessionCheck } from '../../../actions/sessionCheck'
import { useMainScreen } from '../../../navigation/screenTracking'
import { useDraft } from '../../../storage/useDraft'
import { currentStore } from '../../../store/currentStore'
import { AccountPage } from '../../account/AccountPage'
import { useEnrollmentContext } from '../EnrollmentContext'

const digitsOf = (phone: string) => phone.replace(/\D/g, '')

/**
 * Lets an applicant correct their phone number before they confirm it with a code. `mobile` is the number that the previous
 * screen shows.
 */
const PhoneNumberUpdaterScreen = ({ componentId, mobile = '' }: ScreenProps & { mobile?: string }) => {
  useMainScreen(componentId)
  const { setUser } = useEnrollmentContext()
  const close = useCloseScreen()
  // If the change fails, the screen opens with the number that the person had typed, also after a new login.
  const { draft, saveDraft } = useDraft('applicantPhone', mobile)
  const update = async ({ phoneNumber }: { phoneNumber: string }) => {
    const isSameSession = sessionCheck(currentStore().getState)
    saveDraft(phoneNumber)
    // Sent even if the number is the same as `mobile`. If the response to an earlier change got lost, the back end has another
    // one.
    const answer = await epPatch('/users/self', { primaryPhone: phoneNumber })
    setUser?.({ primaryPhone: phoneNumber, ...formatResponse<ApplicantUser>(answer) })
    saveDraft(undefined)
    // The code would go to whoever has logged in since.
    if (!isSameSession()) return
    // The back end sends a code by itself only if the number is new.
    if (digitsOf(phoneNumber) === digitsOf(mobile)) await epPost('/auth/phone/verify/start')
    close()
  }
  return (
    <AccountPage>
      <PhoneNumberUpdater
        isMobile
        existingPhoneNumber={draft ?? mobile}
        onUpdate={values => orApiError(update(values))}
      />
    </AccountPage>
  )
}
PhoneNumberUpdaterScreen.options = { topBar: { visible: false } }

export default PhoneNumberUpdaterScreen
