/*
 * Builds the actions that put enrollment data into the store. The statuses arrive together in one
 * answer, while the user, the tasks, the single status and the steps each have an action of their
 * own. All are made with `setter`, so each takes a single value.
 */
import { type EnrollmentSteps } from '@zelto/experiences/contexts/enrollmentSteps'
import {
  type AllEnrollmentStatuses,
  type ApplicantUser,
  type EarlyQualificationTask,
  type EnrollmentStatusRecord,
  type OpsTasks,
  type RoviviHistoryTask,
} from '@zelto/wire/enrollment'
import { ActionType } from '../actionTypes'
import { setter } from '../creator'

export const loadEnrollmentStatusesSuccess = setter<AllEnrollmentStatuses>(
  ActionType.LOAD_ENROLLMENT_STATUSES_SUCCESS,
)

// These are merged into the records of the store: fields that aren't given stay.
export const setEnrollmentUser = setter<ApplicantUser | undefined>(ActionType.SET_ENROLLMENT_USER)
export const setEnrollmentOpsTasks = setter<OpsTasks | undefined>(ActionType.SET_ENROLLMENT_OPS_TASKS)
export const setEnrollmentRoviviHistory = setter<RoviviHistoryTask | undefined>(
  ActionType.SET_ENROLLMENT_ROVIVI_HISTORY,
)
export const setEnrollmentEarlyQualification = setter<EarlyQualificationTask | undefined>(
  ActionType.SET_ENROLLMENT_EARLY_QUALIFICATION,
)
export const setEnrollmentStatus = setter<EnrollmentStatusRecord | undefined>(
  ActionType.SET_ENROLLMENT_STATUS,
)
/**
 * Partial, so a caller can pass just the steps that have changed.
 */
export const setEnrollmentSteps = setter<Partial<EnrollmentSteps>>(ActionType.SET_ENROLLMENT_STEPS)

export const setEnrollmentIsRetrieving = setter<boolean>(ActionType.SET_ENROLLMENT_IS_RETRIEVING)
