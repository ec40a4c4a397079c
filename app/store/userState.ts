import { type EmergencyContact, type PatientUser } from '@zelto/wire/patientUser'
import { type AccountType } from '@zelto/wire/session'
import { type FetchingStatus } from './fetchingStatus'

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
  /** Only set by the REST profile. The app shows none of them: avatars have initials of their own. */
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
  /** The name of the care plan whose contents are in the store. Differs from `currentPlanDefinition` after a change of the plan. */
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
