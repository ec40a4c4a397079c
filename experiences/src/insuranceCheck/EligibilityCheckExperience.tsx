import { withZelto } from '@zelto/components/context/ZeltoContext'
import { type CheckProps, type NewerProps } from './CheckProps'
import { InsuranceCheck } from './InsuranceCheck'

// Websites use these for pages of their own that look the same.
export { InsuranceHeading2, InsuranceHeading3, InsuranceHeading4 } from './parts/headings'
export { Column as InsuranceHeadingContainer } from './parts/Screen'

/** The old version does nothing with these, although some websites give them to both versions. */
const IGNORED: Record<keyof NewerProps, undefined> = {
  trackGenericEvent: undefined,
  aobAccepted: undefined,
  planName: undefined,
  deploymentName: undefined,
  hardcodedUser: undefined,
  hardcodedEligResponses: undefined,
}

/** The old version of the insurance check, for a website that passes everything itself. */
export const EligibilityCheck = (props: CheckProps) => <InsuranceCheck {...props} {...IGNORED} isOldVersion />

/** The same with the client and the applicant's id from `ZeltoContext`. */
export const EligibilityCheckExperience = withZelto(EligibilityCheck)
