import { LeadAccountCreationScreen } from '@zelto/experiences/signUp/LeadAccountCreationScreen'
import { type AccountValues, type LeadValues } from '@zelto/experiences/signUp/stepValues'
import { incomingLinks } from '@zelto/platform/incomingLinks'
import { type ScreenProps } from '@zelto/platform/navigation'
import { createApplicant } from '../../../actions/createApplicant'
import { FULL_LOGGED_IN_EP_ROOT } from '../../../navigation/layouts'
import { navigateToTopLoggedOutStack } from '../../../navigation/loggedOutStack'
import { useMainScreen } from '../../../navigation/screenTracking'
import { setRootWithPropsAndUpdateNavigationService } from '../../../navigation/setRoot'
import { AccountPage } from '../../account/AccountPage'

/**
 * The second page of the sign-up: asks for the date of birth, a phone number and a password, and creates the account. The other
 * properties (`lead`) are the answers of the first page.
 */
const LeadAccountCreationContainer = ({ componentId, ...lead }: ScreenProps & LeadValues) => {
  useMainScreen(componentId)
  const createAccount = async (values: AccountValues) => {
    await createApplicant(lead, values)
    // A link may have opened the sign-up. In a browser, a reload would follow that link again, although the account exists by
    // now.
    incomingLinks.forgetInitialLink()
    void setRootWithPropsAndUpdateNavigationService(FULL_LOGGED_IN_EP_ROOT)
  }
  return (
    <AccountPage>
      <LeadAccountCreationScreen
        isMobile
        onContinue={createAccount}
        onGoToLogIn={() => void navigateToTopLoggedOutStack()}
      />
    </AccountPage>
  )
}
LeadAccountCreationContainer.options = { topBar: { visible: false } }

export default LeadAccountCreationContainer
