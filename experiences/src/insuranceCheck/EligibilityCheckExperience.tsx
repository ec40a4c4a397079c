import { withZelto } from '@zelto/components/context/ZeltoContext'
import { type CheckProps } from './CheckProps'
import { InsuranceCheck } from './InsuranceCheck'
import { version1 } from './versions'

export {
  InsuranceHeading2,
  InsuranceHeading3,
  InsuranceHeading4,
  InsuranceHeadingContainer,
} from './parts/headings'

/** The first version of the check, for a host that passes everything itself. */
export const EligibilityCheck = (props: CheckProps) => <InsuranceCheck {...props} version={version1} />

export const EligibilityCheckExperience = withZelto(EligibilityCheck)
