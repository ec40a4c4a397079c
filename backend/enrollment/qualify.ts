import { DTP_DEPLOYMENT_KEY } from '@zelto/experiences/contentIds'
import type { AllEnrollmentStatuses } from '@zelto/wire/enrollment'
import { deploymentFor } from './deployments'

/** Decides whether an applicant can be treated and who pays, as soon as the first questions have been answered. */
export const qualify = (enrollment: AllEnrollmentStatuses) => {
  const task = enrollment.tasks!.earlyQualification!
  const { diabetesDiagnosis, isComplete } = task
  if (!isComplete) return
  const deployment = deploymentFor(task)
  const isDisqualified = diabetesDiagnosis === 'type1'
  const isCovered = diabetesDiagnosis === 'type2' || deployment.deploymentKey === DTP_DEPLOYMENT_KEY
  enrollment.status = {
    enrollmentIndicator: isDisqualified ? 'red' : 'green',
    disqualifications: isDisqualified ? [{ disqualificationId: 'type_1_diabetes' }] : [],
  }
  enrollment.opsTasks = { ...enrollment.opsTasks, deployment }
  task.employerId = deployment.deploymentKey
  // People who can't be treated for medical reasons are told so by `status`. This field is only about the employer's rules.
  task.employerEligibilityQualification = isCovered || isDisqualified ? 'qualified' : 'not_qualified'
}
