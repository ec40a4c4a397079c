import { calculateSteps } from '@zelto/experiences/contexts/enrollmentSteps'
import {
  type ApplicantUser,
  type EarlyQualificationTask,
  type EnrollmentStatusRecord,
  type OpsTasks,
  type RoviviHistoryTask,
} from '@zelto/wire/enrollment'
import { combineReducers } from 'redux'
import { createReducer } from '../createReducer'
import {
  loadEnrollmentStatusesSuccess,
  setEnrollmentEarlyQualification,
  setEnrollmentIsRetrieving,
  setEnrollmentOpsTasks,
  setEnrollmentRoviviHistory,
  setEnrollmentStatus,
  setEnrollmentSteps,
  setEnrollmentUser,
} from '../creators/enrollment'
import { type RootState } from '../rootReducer'
import { selectPreferredLanguage } from './user'

/** What the enrollment portal says of an applicant, as it was received. */
export interface EnrollmentData {
  earlyQualification: EarlyQualificationTask | null
  enrollmentStatus: EnrollmentStatusRecord | null
  roviviHistory: RoviviHistoryTask | null
  isRetrievingStatus: boolean
  opsTasks: OpsTasks | null
  user: ApplicantUser | null
}

const initialData: EnrollmentData = {
  earlyQualification: null,
  enrollmentStatus: null,
  roviviHistory: null,
  isRetrievingStatus: false,
  opsTasks: null,
  user: null,
}

const data = createReducer(initialData, mergeOn => {
  mergeOn(loadEnrollmentStatusesSuccess, ({ payload: { tasks, status, opsTasks, user } }, held) => ({
    earlyQualification: { ...held.earlyQualification, ...tasks?.earlyQualification },
    enrollmentStatus: { ...held.enrollmentStatus, ...status },
    roviviHistory: { ...held.roviviHistory, ...tasks?.roviviHistory },
    opsTasks: { ...held.opsTasks, ...opsTasks },
    user: { ...held.user, ...user },
  }))
  mergeOn(setEnrollmentEarlyQualification, ({ payload }, { earlyQualification }) => ({
    earlyQualification: payload ? { ...earlyQualification, ...payload } : earlyQualification,
  }))
  mergeOn(setEnrollmentStatus, ({ payload }, { enrollmentStatus }) => ({
    enrollmentStatus: { ...enrollmentStatus, ...payload },
  }))
  mergeOn(setEnrollmentRoviviHistory, ({ payload }, { roviviHistory }) => ({
    roviviHistory: { ...roviviHistory, ...payload },
  }))
  mergeOn(setEnrollmentOpsTasks, ({ payload }, { opsTasks }) => ({ opsTasks: { ...opsTasks, ...payload } }))
  mergeOn(setEnrollmentUser, ({ payload }, { user }) => ({ user: { ...user, ...payload } }))
  mergeOn(setEnrollmentIsRetrieving, ({ payload }) => ({ isRetrievingStatus: payload }))
})

const steps = createReducer(calculateSteps(), mergeOn => {
  mergeOn(setEnrollmentSteps, ({ payload }) => payload)
})

export const enrollment = combineReducers({ data, steps })

export const selectEnrollmentData = ({ enrollment }: RootState) => enrollment.data
export const selectEarlyQualification = ({ enrollment }: RootState) => enrollment.data.earlyQualification
export const selectRoviviHistory = ({ enrollment }: RootState) => enrollment.data.roviviHistory
export const selectOpsTasks = ({ enrollment }: RootState) => enrollment.data.opsTasks
export const selectEnrollmentStatus = ({ enrollment }: RootState) => enrollment.data.enrollmentStatus
export const selectEnrollmentUser = ({ enrollment }: RootState) => enrollment.data.user
export const selectEnrollmentIsRetrievingStatus = ({ enrollment }: RootState) =>
  enrollment.data.isRetrievingStatus
export const selectSteps = ({ enrollment }: RootState) => enrollment.steps
export const selectEnrollmentPreferredLanguage = ({ enrollment }: RootState) =>
  enrollment.data.user?.communication?.find(({ preferred }) => preferred === true)?.languageCode || 'en'

/** What the person who is logged in reads. Empty until that is known. */
export const selectShownLanguage = (state: RootState) =>
  selectPreferredLanguage(state) ||
  (selectEnrollmentUser(state) ? selectEnrollmentPreferredLanguage(state) : '')
