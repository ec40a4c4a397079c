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

/** What the enrollment portal knows of an applicant, in the portal's own words. Null until it is loaded. */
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

/** Answers of the portal may be incomplete, so each record is merged into the one that is loaded already. */
const data = createReducer(initialData, mergeOn => {
  mergeOn(loadEnrollmentStatusesSuccess, ({ payload: { tasks, status, opsTasks, user } }, loaded) => ({
    earlyQualification: { ...loaded.earlyQualification, ...tasks?.earlyQualification },
    enrollmentStatus: { ...loaded.enrollmentStatus, ...status },
    roviviHistory: { ...loaded.roviviHistory, ...tasks?.roviviHistory },
    opsTasks: { ...loaded.opsTasks, ...opsTasks },
    user: { ...loaded.user, ...user },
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

/** How far the applicant has come with each step of the enrollment. */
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
/** The language code that an applicant has chosen, "en" by default. */
export const selectEnrollmentPreferredLanguage = ({ enrollment }: RootState) =>
  enrollment.data.user?.communication?.find(({ preferred }) => preferred === true)?.languageCode || 'en'

/**
 * The language that the app shows: that of the patient's profile, or the one that an applicant has chosen. Otherwise English.
 */
export const selectShownLanguage = (state: RootState) =>
  selectPreferredLanguage(state) || selectEnrollmentPreferredLanguage(state)
