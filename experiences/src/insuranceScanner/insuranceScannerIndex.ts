// What websites can import from the insurance scanner.

export {
  InsuranceHeading2,
  InsuranceHeading3,
  InsuranceHeading4,
  InsuranceHeadingContainer,
  InsuranceStyledBlueBox,
} from './deviceStyles'
export { InsuranceScannerExperience } from './InsuranceScannerExperience'
export { Stage } from './Stage'
