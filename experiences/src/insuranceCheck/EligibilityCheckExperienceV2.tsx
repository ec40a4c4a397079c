import { withZelto } from '@zelto/components/context/ZeltoContext'
import { type CheckProps } from './CheckProps'
import { InsuranceCheck } from './InsuranceCheck'

// Websites use these for their own pages, which look the same.
export { WideView as StyledView } from './parts/Frame'
export { InsuranceHeading2, InsuranceHeading3, InsuranceHeading4 } from './parts/headings'
export { Column as InsuranceHeadingContainer } from './parts/Screen'

/** V2 of the insurance check, for websites that pass all properties themselves. */
export const EligibilityCheck = (props: CheckProps) => <InsuranceCheck {...props} isV1={false} />

/** V2 of the insurance check. The client and the applicant's id come from `ZeltoContext`. */
export const EligibilityCheckExperienceV2 = withZelto(EligibilityCheck)
