import { differenceInDays } from '@zelto/utils/days'
import { fieldMap } from '@zelto/utils/fieldMap'
import { type EmergencyContact, type PatientUser } from '@zelto/wire/patientUser'
import { type AccountType } from '@zelto/wire/session'
import { type UserProfile } from '@zelto/wire/userProfile'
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

/** The person who is logged in. Only the GraphQL profile has the optional fields. */
export interface UserSliceState {
  userId: number | null
  fetchStatus: FetchingStatus
  isFetching: boolean
  isUpdating: boolean
  isUpdatingGoal: boolean
  email: string | null
  fullName: string | null
  /** The last ten digits. */
  phone: string | null
  initials: string | null
  goal: string | null
  /** A new number that still waits for its confirmation. */
  pendingPhone: string | null
  daysOnZelto: number | null
  photoUrl: string | null
  participantFeatures: unknown
  participantType: string | null
  participantSubtype: string | null
  coach: { fullName: string | null; photoUrl: string | null } | null
  hasCompletedZeltoBasics: boolean | null
  hasZeltoMeterDevice: boolean | null
  // Analytics know these three by these names.
  adapted_on: string | null
  registered_on: string | null
  experiment_names: string[] | null
  zeltoId: string | null
  permanentCoachId: number | null
  accountType: AccountType | null

  nickname?: string | null
  emergencyContact?: Partial<EmergencyContact>
  currentPlanDefinition?: PatientUser['currentPlanDefinition']
  /** The plan that was theirs when its parts were last loaded. */
  loadedPlan?: string
  timezone?: string | null
  preferredLanguage?: string | null
  billableCondition?: string | null
  /**
   * The version of the profile. Each edit sends the version that it is based on, and gets a new one. Absent after a failed
   * edit, which may have been made all the same.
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

const shortPhone = (phone: string | null | undefined) => (phone ?? '').replace(/\D/g, '').slice(-10)

const initialsOf = (name: string | null | undefined) =>
  name
    ? name
        .split(/\s+/)
        .map(word => word.slice(0, 1))
        .join('')
    : null

const profileFields = fieldMap<UserProfile>()({
  userId: 'id',
  fullName: 'fullname',
  pendingPhone: 'pending_phone',
  daysOnZelto: 'days_on_zelto',
  email: 'email',
  goal: 'goal',
  photoUrl: 'photoUrl',
  participantFeatures: 'participant_features',
  participantType: 'participant_type',
  participantSubtype: 'participant_subtype',
  hasCompletedZeltoBasics: 'has_completed_zelto_basics',
  hasZeltoMeterDevice: 'has_zeltometer_device',
  adapted_on: 'adapted_on',
  registered_on: 'registered_on',
  zeltoId: 'zelto_id',
  permanentCoachId: 'permanent_coach_id',
})

/** Fields that the REST profile lacks become undefined. */
export const parseUserProfileJSON = (profile: UserProfile) =>
  ({
    ...profileFields.read(profile),
    initials: initialsOf(profile.fullname),
    phone: shortPhone(profile.phone),
    coach: {
      fullName: profile.coach?.fullname ?? null,
      photoUrl: profile.coach?.photo_url ?? null,
    },
    experiment_names: [],
  }) as Partial<UserSliceState>

/** The fields of the GraphQL profile that have another name in this slice. */
const RENAMED: Partial<Record<string, keyof UserSliceState>> = {
  name: 'fullName',
  primaryEmail: 'email',
  personalGoal: 'goal',
  primaryMobilePhone: 'phone',
  adaptedOn: 'adapted_on',
  registeredOn: 'registered_on',
}

/** Sets only the fields that the profile has, since the answer to an edit has just the edited ones. */
export const parseUserProfileGQL = (profile: Partial<PatientUser>): Partial<UserSliceState> => {
  const parsed = Object.fromEntries(
    Object.entries(profile).map(([name, value]) => [RENAMED[name] ?? name, value]),
  ) as Partial<UserSliceState>
  if ('primaryMobilePhone' in profile) parsed.phone = shortPhone(profile.primaryMobilePhone)
  if ('emergencyContact' in profile)
    parsed.emergencyContact = {
      ...profile.emergencyContact,
      primaryMobilePhone: shortPhone(profile.emergencyContact?.primaryMobilePhone),
    }
  return parsed
}

const loaded = { isFetching: false, fetchStatus: FetchingStatus.LOADED }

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
    ...loaded,
  }))
  mergeOn(getUserProfileSuccessGQL, ({ userProfile }) => ({ ...parseUserProfileGQL(userProfile), ...loaded }))

  mergeOn([editUserProfileRequest, uploadUserPhotoRequest], () => ({ isUpdating: true }))
  mergeOn(editUserProfileFailure, () => ({ isUpdating: false, versionId: undefined }))
  mergeOn(uploadUserPhotoFailure, () => ({ isUpdating: false }))
  mergeOn(uploadUserPhotoSuccess, () => ({ isUpdating: false }))
  mergeOn(editUserProfileSuccessJSON, ({ userProfile }) => ({
    ...parseUserProfileJSON(userProfile),
    isUpdating: false,
  }))
  mergeOn(editUserProfileSuccessGQL, ({ userProfile }) => ({
    ...parseUserProfileGQL(userProfile),
    isUpdating: false,
  }))

  mergeOn(editUserProfileGoalRequest, () => ({ isUpdatingGoal: true }))
  mergeOn(editUserProfileGoalFailure, () => ({ isUpdatingGoal: false, versionId: undefined }))
  mergeOn(editUserProfileGoalSuccess, ({ goal }) => ({ goal, isUpdatingGoal: false }))

  mergeOn(getUserTrackingSuccess, (_, { currentPlanDefinition }) => ({
    loadedPlan: currentPlanDefinition?.name?.value,
  }))

  mergeOn(setAccountType, ({ payload }) => ({ accountType: payload }))
  mergeOn(setZeltoId, ({ payload }) => ({ zeltoId: payload }))
})

export const selectUser = ({ user }: RootState) => user
export const selectUserId = ({ user }: RootState) => user.userId
export const selectZeltoId = ({ user }: RootState) => user.zeltoId
/** Of anybody who is logged in: applicants have no user id. */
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

/** Whole days since the treatment began; below zero while it lies ahead. */
export const selectAdaptationDaysFromUserProfile = ({ adapted_on }: UserSliceState) =>
  // `Date` reads a day without a time as midnight in UTC.
  adapted_on ? differenceInDays(new Date(), new Date(adapted_on)) : undefined

export const selectHasResourceCenter = createSelector(
  selectCurrentPlanDefinitionName,
  plan =>
    plan !== PlanDefinitionName.DiabetesManagement &&
    plan !== PlanDefinitionName.DiabetesManagementNonClinical,
)

export const selectAnalyticsUserProperties = (state: RootState) => {
  const { user } = state
  return {
    adaptation_date: user.adapted_on,
    adaptation_days: selectAdaptationDaysFromUserProfile(user),
    experiment_names: user.experiment_names,
    participant_type: user.participantType,
    participant_subtype: user.participantSubtype,
    product: 'pa',
    registration_date: user.registered_on,
    registration_days: user.daysOnZelto,
    user_id: String(user.userId),
    zelto_id: user.zeltoId,
    permanent_coach_id: user.permanentCoachId,
    plan_definition: selectCurrentPlanDefinitionName(state),
    preferred_language: user.preferredLanguage,
  }
}
