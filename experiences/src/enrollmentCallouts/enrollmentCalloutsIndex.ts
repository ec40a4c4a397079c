export { useCallInfo } from '../scheduling/useCallInfo'
export {
  BasicInfoCallout,
  CalendlyCallout,
  EligibilityCallout,
  FMACallout,
  HPCallout,
  LabsCallout,
  RoviviHistoryCallout,
} from './callouts'
export { EnrollmentCallouts } from './EnrollmentCallouts'
