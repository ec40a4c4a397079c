/*
 * Shows one of two versions of the insurance check to a logged-in applicant. Its properties come
 * from DEFAULTS and the query, and its callbacks for going on and skipping are answered with a
 * remark through say.
 */
import { EligibilityCheckExperience } from '@zelto/experiences/insuranceCheck/EligibilityCheckExperience'
import { EligibilityCheckExperienceV2 } from '@zelto/experiences/insuranceCheck/EligibilityCheckExperienceV2'
import { noop } from '@zelto/utils/noop'
import { View } from 'react-native'
import { EnrollmentPage } from './EnrollmentPage'
import { readProperties } from './readProperties'

const DEFAULTS = {
  version: '2',
  epLocation: 'finalSteps',
  deploymentKey: 'exampleworksv1',
  deploymentName: 'Example Works',
  structuredPayersEnabled: true,
  shouldUploadImage: true,
  shouldShowCorrectedInfo: true,
}
/**
 * The last three have no default, so they come from the query or not at all.
 */
const PROPERTIES = [...Object.keys(DEFAULTS), 'isDTP', 'aobAccepted', 'planName']

/** The insurance check, in the column that a portal has for it. */
export const InsurancePage = () => {
  // The later spread wins, so the query overrides a default. The version is taken out, as it
  // chooses the component and is no property of it.
  const { version, ...properties } = { ...DEFAULTS, ...readProperties(PROPERTIES) }
  // Just the string 1 picks the older component; another value gets V2.
  const Check = version === '1' ? EligibilityCheckExperience : EligibilityCheckExperienceV2
  return (
    <EnrollmentPage>
      {(_session, _client, say) => (
        <View style={{ width: '100%', maxWidth: 675, alignSelf: 'center', padding: 16 }}>
          <Check
            {...(properties as object)}
            trackPageViewed={noop}
            trackButtonClicked={noop}
            onContinue={() => say('The portal goes on to the next step.')}
            onSkip={() => say('The portal skips the insurance.')}
          />
        </View>
      )}
    </EnrollmentPage>
  )
}
