import { withZelto } from '@zelto/components/context/ZeltoContext'
import { type CheckProps, type NewerProps } from './CheckProps'
import { InsuranceCheck } from './InsuranceCheck'

// Websites use these for pages of their own that look the same.
export { WideView as StyledView } from './parts/Frame'
export { InsuranceHeading2, InsuranceHeading3, InsuranceHeading4 } from './parts/headings'
export { Column as InsuranceHeadingContainer } from './parts/Screen'

/** The new version of the insurance check, for a website that passes everything itself. */
export const EligibilityCheck = (props: CheckProps & NewerProps) => (
  <InsuranceCheck {...props} isOldVersion={false} />
)

/** The same with the client and the applicant's id from `ZeltoContext`. */
export const EligibilityCheckExperienceV2 = withZelto(EligibilityCheck)
