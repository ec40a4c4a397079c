import { withZelto } from '@zelto/components/context/ZeltoContext'
import { type CheckProps, type OldVersionProps } from './CheckProps'
import { InsuranceCheck } from './InsuranceCheck'

// Websites use these for their own pages, which look the same.
export { InsuranceHeading2, InsuranceHeading3, InsuranceHeading4 } from './parts/headings'
export { Column as InsuranceHeadingContainer } from './parts/Screen'

/** Some websites pass the same properties to both versions. The old one must ignore those that only the new one has. */
const IGNORED: Record<Exclude<keyof CheckProps, keyof OldVersionProps>, undefined> = {
  trackGenericEvent: undefined,
  aobAccepted: undefined,
  planName: undefined,
  deploymentName: undefined,
  hardcodedUser: undefined,
  hardcodedEligResponses: undefined,
}

/** The old version of the insurance check, for websites that pass all properties themselves. */
export const EligibilityCheck = (props: OldVersionProps) => (
  <InsuranceCheck {...props} {...IGNORED} isOldVersion />
)

/** The old version of the insurance check. The client and the applicant's id come from `ZeltoContext`. */
export const EligibilityCheckExperience = withZelto(EligibilityCheck)
