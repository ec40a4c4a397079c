import { type EnrollmentContextValue } from '@zelto/experiences/contexts/EnrollmentContext'
import { type StoreAction } from '../../store/actions'
import {
  setEnrollmentEarlyQualification,
  setEnrollmentOpsTasks,
  setEnrollmentRoviviHistory,
  setEnrollmentStatus,
  setEnrollmentSteps,
  setEnrollmentUser,
} from '../../store/creators/enrollment'

/**
 * Returns functions that update the applicant's records in the store. Fields that the new record lacks keep their values. The portal
 * calls the basic information "early qualification", the health history "Rovivi history", and the tasks of its own staff "ops
 * tasks".
 */
export const createRecordSetters = (
  dispatch: (action: StoreAction) => void,
): Partial<EnrollmentContextValue> => ({
  setUser: user => dispatch(setEnrollmentUser(user ?? undefined)),
  setEarlyQualification: task => dispatch(setEnrollmentEarlyQualification(task ?? undefined)),
  setRoviviHistory: task => dispatch(setEnrollmentRoviviHistory(task ?? undefined)),
  setOpsTasks: tasks => dispatch(setEnrollmentOpsTasks(tasks ?? undefined)),
  setEnrollmentStatus: status => dispatch(setEnrollmentStatus(status ?? undefined)),
  setSteps: steps => dispatch(setEnrollmentSteps(steps)),
})
