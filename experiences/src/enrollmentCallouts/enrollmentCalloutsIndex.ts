// The callouts under the names by which websites import them. "HP" is the visit to a health provider, and "FMA" the final
// medical approval.

export { useCallInfo } from '../scheduling/useCallInfo'
export { CalendlyCallout } from './CalendlyCallout'
export {
  BasicInfoCallout,
  EligibilityCallout,
  FinalApprovalCallout as FMACallout,
  LabsCallout,
  RoviviHistoryCallout,
  ZeltoCalVisitCallout as HPCallout,
} from './callouts'
export { EnrollmentCallouts } from './EnrollmentCallouts'
