import { withZelto } from '@zelto/components/context/ZeltoContext'
import { type CheckProps, type V1Props } from './CheckProps'
import { InsuranceCheck } from './InsuranceCheck'

// Websites use these for their own pages, which look the same.
export { InsuranceHeading2, InsuranceHeading3, InsuranceHeading4 } from './parts/headings'
export { Column as InsuranceHeadingContainer } from './parts/Screen'

/** Some websites pass the same properties to both versions. V1 must ignore those that only V2 has. */
const IGNORED: Record<Exclude<keyof CheckProps, keyof V1Props>, undefined> = {
  trackGenericEvent: undefined,
  aobAccepted: undefined,
  planName: undefined,
  deploymentName: undefined,
  hardcodedUser: undefined,
  hardcodedEligResponses: undefined,
}

/** V1 of the insurance check, for websites that pass all properties themselves. */
export const EligibilityCheck = (props: V1Props) => <InsuranceCheck {...props} {...IGNORED} isV1 />

/** V1 of the insurance check. The client and the applicant's id come from `ZeltoContext`. */
export const EligibilityCheckExperience = withZelto(EligibilityCheck)
