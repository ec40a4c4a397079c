import { withZelto } from '@zelto/components/context/ZeltoContext'
import { type CheckProps, type NewerProps } from './CheckProps'
import { InsuranceCheck } from './InsuranceCheck'
import { version2 } from './versions'

// Websites use these for pages of their own that look the same.
export { WideView as StyledView } from './parts/Frame'
export { InsuranceHeading2, InsuranceHeading3, InsuranceHeading4 } from './parts/headings'
export { Column as InsuranceHeadingContainer } from './parts/Screen'

/** The second version of the check, for a host that passes everything itself. */
export const EligibilityCheck = (props: CheckProps & NewerProps) => (
  <InsuranceCheck {...props} version={version2} />
)

export const EligibilityCheckExperienceV2 = withZelto(EligibilityCheck)
