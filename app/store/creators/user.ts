import { type PatientUser } from '@zelto/wire/patientUser'
import { type AccountType } from '@zelto/wire/session'
import { type UserProfile } from '@zelto/wire/userProfile'
import { setter } from '../actions'
import { ActionType } from '../actionTypes'

export const getUserProfileRequest = () => ({ type: ActionType.FETCH_USER_PROFILE_REQUEST })
export const getUserProfileSuccessGQL = (userProfile: Partial<PatientUser>) => ({
  type: ActionType.FETCH_USER_PROFILE_SUCCESS_GQL,
  userProfile,
})
export const getUserProfileSuccessJSON = (userProfile: UserProfile) => ({
  type: ActionType.FETCH_USER_PROFILE_SUCCESS_JSON,
  userProfile,
})
export const getUserProfileFailure = (error: string) => ({
  type: ActionType.FETCH_USER_PROFILE_FAILURE,
  error,
})

export const setAccountType = setter<AccountType>(ActionType.SET_ACCOUNT_TYPE)
export const setZeltoId = setter<string>(ActionType.SET_ZELTO_ID)
