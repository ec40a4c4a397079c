import { differenceInDays } from '@zelto/utils/days'
import { type EmergencyContact, type PatientUser } from '@zelto/wire/patientUser'
import { type AccountType } from '@zelto/wire/session'
import { createSelector } from 'reselect'
import { createReducer } from '../createReducer'
import { loginSuccess } from '../creators/auth'
import { getUserTrackingSuccess } from '../creators/carePlan'
import {
  editUserProfileFailure,
  editUserProfileGoalFailure,
  editUserProfileGoalRequest,
  editUserProfileGoalSuccess,
  editUserProfileRequest,
  editUserProfileSuccessGQL,
  editUserProfileSuccessJSON,
  getUserProfileFailure,
  getUserProfileRequest,
  getUserProfileSuccessGQL,
  getUserProfileSuccessJSON,
  setAccountType,
  setZeltoId,
  uploadUserPhotoFailure,
  uploadUserPhotoRequest,
  uploadUserPhotoSuccess,
} from '../creators/user'
import { FetchingStatus } from '../fetchingStatus'
import { PlanDefinitionName } from '../plans'
import { type RootState } from '../rootReducer'
import { parseUserProfileGQL, parseUserProfileJSON } from '../userProfile'

/**
 * The person who is logged in, and their profile. An applicant only has `zeltoId` and `accountType`. The optional fields come
 * from the GraphQL profile alone (`userProfile.ts`).
 */
export interface UserSliceState {
  userId: number | null
  /** The progress of the last load of the profile. `isFetching` is true while its status is "loading". */
  fetchStatus: FetchingStatus
  isFetching: boolean
  /** Whether an edit of the profile or a new photo is being saved. An edit of the goal has `isUpdatingGoal` instead. */
  isUpdating: boolean
  isUpdatingGoal: boolean
  email: string | null
  fullName: string | null
  /** The last ten digits. */
  phone: string | null
  initials: string | null
  goal: string | null
  /** A new phone number that the person hasn't confirmed yet. */
  pendingPhone: string | null
  daysOnZelto: number | null
  photoUrl: string | null
  participantFeatures: unknown
  participantType: string | null
  participantSubtype: string | null
  coach: { fullName: string | null; photoUrl: string | null } | null
  hasCompletedZeltoBasics: boolean | null
  hasZeltoMeterDevice: boolean | null
  /** The day on which the treatment began, such as "2026-03-02". Named as in the REST profile, like the next one. */
  adapted_on: string | null
  registered_on: string | null
  /** Only for the analytics service (`analyticsUser.ts`). Always empty, since no profile has this field. */
  experiment_names: string[] | null
  zeltoId: string | null
  permanentCoachId: number | null
  accountType: AccountType | null

  nickname?: string | null
  emergencyContact?: Partial<EmergencyContact>
  currentPlanDefinition?: PatientUser['currentPlanDefinition']
  /** The care plan that the person had when its parts were last loaded. */
  loadedPlan?: string
  timezone?: string | null
  preferredLanguage?: string | null
  billableCondition?: string | null
  /**
   * The version of the profile. Each edit sends the version that it is based on, and its answer has a new one
   * (`editUserProfileSuccessGQL`). Absent after a failed edit: the back end may have made the change all the same, so
   * `saveProfileEdit` loads the profile before the next edit.
   */
  versionId?: string
}

export const initialUserState: UserSliceState = {
  userId: null,
  fetchStatus: FetchingStatus.IDLE,
  isFetching: false,
  isUpdating: false,
  isUpdatingGoal: false,
  email: null,
  fullName: null,
  phone: null,
  initials: null,
  goal: null,
  pendingPhone: null,
  daysOnZelto: 1,
  photoUrl: null,
  participantFeatures: null,
  participantType: null,
  participantSubtype: null,
  coach: { fullName: null, photoUrl: null },
  hasCompletedZeltoBasics: null,
  hasZeltoMeterDevice: null,
  adapted_on: null,
  registered_on: null,
  experiment_names: null,
  zeltoId: null,
  permanentCoachId: null,
  accountType: null,
}

const profileLoaded = { isFetching: false, fetchStatus: FetchingStatus.LOADED }

export const user = createReducer(initialUserState, mergeOn => {
  mergeOn(loginSuccess, ({ userId, zeltoId, accountType }, state) => ({
    userId: userId || state.userId,
    zeltoId: zeltoId || state.zeltoId,
    accountType: accountType || state.accountType,
  }))

  mergeOn(getUserProfileRequest, () => ({ isFetching: true, fetchStatus: FetchingStatus.LOADING }))
  mergeOn(getUserProfileFailure, () => ({ isFetching: false, fetchStatus: FetchingStatus.ERROR }))
  mergeOn(getUserProfileSuccessJSON, ({ userProfile }) => ({
    ...parseUserProfileJSON(userProfile),
    ...profileLoaded,
  }))
  mergeOn(getUserProfileSuccessGQL, ({ userProfile }) => ({
    ...parseUserProfileGQL(userProfile),
    ...profileLoaded,
  }))

  mergeOn([editUserProfileRequest, uploadUserPhotoRequest], () => ({ isUpdating: true }))
  mergeOn(editUserProfileFailure, () => ({ isUpdating: false, versionId: undefined }))
  mergeOn([uploadUserPhotoFailure, uploadUserPhotoSuccess], () => ({ isUpdating: false }))
  mergeOn(editUserProfileSuccessJSON, ({ userProfile }) => ({
    ...parseUserProfileJSON(userProfile),
    isUpdating: false,
  }))
  mergeOn(editUserProfileSuccessGQL, ({ userProfile }) => ({
    ...parseUserProfileGQL(userProfile),
    isUpdating: false,
  }))

  // An edit of the goal has its own progress. Its answer is merged like those of other edits, by `editUserProfileSuccessGQL`,
  // which brings the new `versionId`.
  mergeOn(editUserProfileGoalRequest, () => ({ isUpdatingGoal: true }))
  mergeOn(editUserProfileGoalFailure, () => ({ isUpdatingGoal: false, versionId: undefined }))
  mergeOn(editUserProfileGoalSuccess, ({ goal }) => ({ goal, isUpdatingGoal: false }))

  // The parts of the care plan are loaded together. The tracking targets are one of them, so they stand for all.
  mergeOn(getUserTrackingSuccess, (_, { currentPlanDefinition }) => ({
    loadedPlan: currentPlanDefinition?.name?.value,
  }))

  mergeOn(setAccountType, ({ payload }) => ({ accountType: payload }))
  mergeOn(setZeltoId, ({ payload }) => ({ zeltoId: payload }))
})

export const selectUser = ({ user }: RootState) => user
export const selectUserId = ({ user }: RootState) => user.userId
export const selectZeltoId = ({ user }: RootState) => user.zeltoId
/**
 * The id of whoever is logged in: the user id of a patient, or the zeltoId of an applicant, who has no user id. Null after a
 * logout.
 */
export const selectPersonId = ({ user }: RootState) => user.userId || user.zeltoId
export const selectUserParticipantSubtype = ({ user }: RootState) => user.participantSubtype
export const selectParticipantType = ({ user }: RootState) => user.participantType
export const selectPreferredLanguage = ({ user }: RootState) => user.preferredLanguage || ''
export const selectUserFetchStatus = ({ user }: RootState) => user.fetchStatus
export const selectUserIsFetching = ({ user }: RootState) => user.isFetching
export const selectUserIsUpdating = ({ user }: RootState) => user.isUpdating
export const selectUserIsUpdatingGoal = ({ user }: RootState) => user.isUpdatingGoal
export const selectUserCoach = ({ user }: RootState) => user.coach
export const selectUserHasCompletedZeltoBasics = ({ user }: RootState) => user.hasCompletedZeltoBasics
export const selectUserHasZeltoMeterDevice = ({ user }: RootState) => user.hasZeltoMeterDevice ?? false
export const selectDaysOnZelto = ({ user }: RootState) => user.daysOnZelto
export const selectCurrentPlanDefinitionName = ({ user }: RootState) =>
  user.currentPlanDefinition?.name?.value
export const selectBillableCondition = ({ user }: RootState) => user.billableCondition
export const selectAccountType = ({ user }: RootState) => user.accountType

/** The number of whole days since the treatment began. Negative if it begins later. */
export const selectAdaptationDaysFromUserProfile = ({ adapted_on }: UserSliceState) =>
  // `adapted_on` is a day such as "2026-03-02", which `Date` reads as midnight in UTC.
  adapted_on ? differenceInDays(new Date(), new Date(adapted_on)) : undefined

/** Patients on one of the plans for diabetes management have no resource center. */
export const selectHasResourceCenter = createSelector(
  selectCurrentPlanDefinitionName,
  plan =>
    plan !== PlanDefinitionName.DiabetesManagement &&
    plan !== PlanDefinitionName.DiabetesManagementNonClinical,
)
