import { withZelto } from '@zelto/components/context/ZeltoContext'
import { type CheckProps, type NewerProps } from './CheckProps'
import { InsuranceCheck } from './InsuranceCheck'
import { version1 } from './versions'

// Websites use these for pages of their own that look the same.
export { InsuranceHeading2, InsuranceHeading3, InsuranceHeading4 } from './parts/headings'
export { Column as InsuranceHeadingContainer } from './parts/Screen'

/** For hosts that pass the same to both versions. */
const WITHOUT_NEWER: Record<keyof NewerProps, undefined> = {
  trackGenericEvent: undefined,
  aobAccepted: undefined,
  planName: undefined,
  deploymentName: undefined,
  hardcodedUser: undefined,
  hardcodedEligResponses: undefined,
}

/** The first version of the check, for a host that passes everything itself. */
export const EligibilityCheck = (props: CheckProps) => (
  <InsuranceCheck {...props} {...WITHOUT_NEWER} version={version1} />
)

export const EligibilityCheckExperience = withZelto(EligibilityCheck)
