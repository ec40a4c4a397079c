import { differenceInDays } from '@zelto/utils/days'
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
import { type UserSliceState } from '../userState'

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
  // The back end may have made the change although the edit has failed. So the version isn't known until the next load.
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

  // `currentPlanDefinition` is the person's plan by their profile, and `loadedPlan` the one whose contents are in the store. If the
  // care team changes the plan, the two differ until its contents are loaded again. All of them are loaded together with the
  // tracking targets.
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

/**
 * The number of whole days since the treatment began. Negative if it begins later. `adapted_on` is a day without a time, and counts
 * from midnight in UTC.
 */
export const selectAdaptationDaysFromUserProfile = ({ adapted_on }: UserSliceState) =>
  adapted_on ? differenceInDays(new Date(), new Date(adapted_on)) : undefined

/** Patients on one of the plans for diabetes management have no resource center. */
export const selectHasResourceCenter = createSelector(
  selectCurrentPlanDefinitionName,
  plan =>
    plan !== PlanDefinitionName.DiabetesManagement &&
    plan !== PlanDefinitionName.DiabetesManagementNonClinical,
)
