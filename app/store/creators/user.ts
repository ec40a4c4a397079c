/*
 * Builds the actions for the person's profile, photo, weight, language and account, and for the
 * change from applicant to patient. A profile can arrive in two forms, GQL and JSON, which have
 * separate success actions because their types differ; request and failure are shared by both.
 * Loading and editing the profile both follow this pattern.
 */
import { type PatientUser } from '@zelto/wire/patientUser'
import { type AccountType } from '@zelto/wire/session'
import { type UserProfile } from '@zelto/wire/userProfile'
import { ActionType } from '../actionTypes'
import { creator, setter } from '../creator'

/**
 * Partial: the profile may lack fields, so a reader can't count on any of them being there.
 */
const withProfileGQL = (userProfile: Partial<PatientUser>) => ({ userProfile })
/**
 * Unlike the GQL form, this one takes a whole `UserProfile`.
 */
const withProfileJSON = (userProfile: UserProfile) => ({ userProfile })
const withError = (error: string) => ({ error })

export const getUserProfileRequest = creator(ActionType.FETCH_USER_PROFILE_REQUEST)
export const getUserProfileSuccessGQL = creator(ActionType.FETCH_USER_PROFILE_SUCCESS_GQL, withProfileGQL)
export const getUserProfileSuccessJSON = creator(ActionType.FETCH_USER_PROFILE_SUCCESS_JSON, withProfileJSON)
export const getUserProfileFailure = creator(ActionType.FETCH_USER_PROFILE_FAILURE, withError)

/**
 * Carries no edited fields, so the store gets them with the success action, not before it.
 */
export const editUserProfileRequest = creator(ActionType.EDIT_USER_PROFILE_REQUEST)
export const editUserProfileSuccessGQL = creator(ActionType.EDIT_USER_PROFILE_SUCCESS_GQL, withProfileGQL)
export const editUserProfileSuccessJSON = creator(ActionType.EDIT_USER_PROFILE_SUCCESS_JSON, withProfileJSON)
export const editUserProfileFailure = creator(ActionType.EDIT_USER_PROFILE_FAILURE, withError)

export const editUserProfileGoalRequest = creator(ActionType.EDIT_USER_PROFILE_GOAL_REQUEST)
/**
 * Carries just the goal, not a profile as the other edits do.
 */
export const editUserProfileGoalSuccess = creator(
  ActionType.EDIT_USER_PROFILE_GOAL_SUCCESS,
  (goal: string) => ({ goal }),
)
export const editUserProfileGoalFailure = creator(ActionType.EDIT_USER_PROFILE_GOAL_FAILURE, withError)

export const uploadUserPhotoRequest = creator(ActionType.UPLOAD_USER_PHOTO_REQUEST)
/**
 * Carries nothing about the new photo, so the store can't learn its address from this action.
 */
export const uploadUserPhotoSuccess = creator(ActionType.UPLOAD_USER_PHOTO_SUCCESS)
export const uploadUserPhotoFailure = creator(ActionType.UPLOAD_USER_PHOTO_FAILURE, withError)

/** The weight is in pounds. Null if the patient has never entered one. */
export const receiveLatestWeight = creator(ActionType.RECEIVED_LATEST_WEIGHT, (weight: number | null) => ({
  weight,
}))

/** The person reads another language now. The store drops all texts that the back end has written in the earlier one. */
export const languageChanged = creator(ActionType.LANGUAGE_CHANGED)

export const setAccountType = setter<AccountType>(ActionType.SET_ACCOUNT_TYPE)
export const setZeltoId = setter<string>(ActionType.SET_ZELTO_ID)

// The steps in which an applicant becomes a patient. They don't change the store.
export const transitionApplicantRequest = creator(ActionType.TRANSITION_APPLICANT_REQUEST)
export const transitionApplicantSuccess = creator(ActionType.TRANSITION_APPLICANT_SUCCESS)
export const transitionApplicantFailed = creator(ActionType.TRANSITION_APPLICANT_FAILED, withError)
