import { type EnrollmentData } from '../../store/slices/enrollment'
import { applicantStanding } from './applicantStanding'
import { nextStep } from './nextStep'

/** Whether a step has to be done, or read, before the tabs make sense. Who isn't qualified may go on all the same. */
export const isHeldBack = (data: EnrollmentData) =>
  (!data.earlyQualification?.isComplete || applicantStanding(data).getIsSpecialStatus()) && !!nextStep(data)
