/*
 * Shows the insurance card scanner to a logged-in applicant. The query supplies its options,
 * EnrollmentPage the user, and each callback reports through say what the portal would do next. A
 * user without an email address is passed on with an empty one.
 */
import { InsuranceScannerExperience } from '@zelto/experiences/insuranceScanner/InsuranceScannerExperience'
import { View } from 'react-native'
import { PAYORS } from '../../backend/insurance/payers'
import { EnrollmentPage } from './EnrollmentPage'
import { readProperties } from './readProperties'

/**
 * The names that are read from the query; another option has to be added here to reach the
 * scanner.
 */
const PROPERTIES = ['forceManualInput', 'isInRoviviHistory', 'hideInsuranceGroupId', 'isDtp']

const INSURERS = PAYORS.map(({ name }) => name!)

/** The scanner for insurance cards. The text message of the portal leads here, too. */
export const InsuranceCardPage = () => (
  <EnrollmentPage>
    {({ user }, _client, say) => (
      <View style={{ padding: 16 }}>
        <InsuranceScannerExperience
          {...readProperties(PROPERTIES)}
          user={{ email: user.primaryEmail ?? '' }}
          insurerOptions={INSURERS}
          onCompletion={() => say('The portal goes on to the next step.')}
          onSkipInsurance={() => say('The portal goes on, and notes that the insurance was skipped.')}
          onSwitchToManualInsurance={() => say('The portal notes that the data is typed.')}
          onEditInsuranceForm={() => say('The portal notes that the scan was corrected.')}
        />
      </View>
    )}
  </EnrollmentPage>
)
