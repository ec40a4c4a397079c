import type { AllEnrollmentStatuses } from '@zelto/wire/enrollment'
import { deploymentFor, DIRECT_TO_PATIENT } from './deployments'

/** Decides whether an applicant can be treated and who pays, as soon as the first questions have been answered. */
export const qualify = (enrollment: AllEnrollmentStatuses) => {
  const task = enrollment.tasks!.earlyQualification!
  const { diabetesDiagnosis, isComplete } = task
  if (!isComplete) return
  const deployment = deploymentFor(task)
  const isDisqualified = diabetesDiagnosis === 'type1'
  // Employers pay only for the treatment of type 2 diabetes. People who pay for it themselves don't depend on such a rule.
  const meetsEmployerRules = diabetesDiagnosis === 'type2' || deployment === DIRECT_TO_PATIENT
  enrollment.status = {
    enrollmentIndicator: isDisqualified ? 'red' : 'green',
    disqualifications: isDisqualified ? [{ disqualificationId: 'type_1_diabetes' }] : [],
  }
  enrollment.opsTasks = { ...enrollment.opsTasks, deployment }
  task.employerId = deployment.deploymentKey
  // Whoever can't be treated for medical reasons is told only that, by `status`, and nothing about the employer's rules.
  task.employerEligibilityQualification = meetsEmployerRules || isDisqualified ? 'qualified' : 'not_qualified'
}
