/*
 * Collects the first answers of the sign-up, posts them to the back end and then opens the page
 * that creates the account. Nothing here stores the answers: they travel on as properties of that
 * next page. The addresses of the terms and the privacy page are built from the website URL in the
 * store.
 */
import { LeadCaptureScreen } from '@zelto/experiences/signUp/LeadCaptureScreen'
import { type LeadValues } from '@zelto/experiences/signUp/stepValues'
import { type ScreenProps } from '@zelto/platform/navigation'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { type LeadRecord } from '@zelto/wire/enrollment'
import { epPost } from '../../../actions/enrollmentClient'
import { orApiError } from '../../../actions/orApiError'
import { appSwitchToLink } from '../../../navigation/appSwitchToLink'
import {
  navigateToLeadAccountCreation,
  navigateToTopLoggedOutStack,
} from '../../../navigation/loggedOutStack'
import { useMainScreen } from '../../../navigation/screenTracking'
import { useSelector } from '../../../store/hooks'
import { selectWebsiteURL } from '../../../store/slices/config'
import { AccountPage } from '../../account/AccountPage'

/** The first page of the sign-up: asks for the name and email address, and whether the person accepts the terms. */
const LeadCaptureContainer = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const website = useSelector(selectWebsiteURL)
  const isUnmounted = useIsUnmounted()
  // `agreeTerms` is split off because the request carries only the fields of `LeadRecord`. It is
  // put back for the next page. If the request rejects, the function ends there, so that page
  // doesn't open and `onContinue` gets the rejection.
  const sendLead = async ({ agreeTerms, ...lead }: LeadValues) => {
    await orApiError(epPost('/leads', lead satisfies LeadRecord))
    // The person may have gone back to the login while this was being sent.
    if (!isUnmounted()) void navigateToLeadAccountCreation({ ...lead, agreeTerms })
  }
  return (
    <AccountPage>
      <LeadCaptureScreen
        isMobile
        onTermsPress={() => void appSwitchToLink(`${website}/tos`)}
        onPrivacyPress={() => void appSwitchToLink(`${website}/privacy`)}
        onContinue={sendLead}
        onGoToLogIn={() => void navigateToTopLoggedOutStack()}
      />
    </AccountPage>
  )
}
LeadCaptureContainer.options = { topBar: { visible: false } }

export default LeadCaptureContainer
