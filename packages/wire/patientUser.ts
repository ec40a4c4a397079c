export type PlanDefinitionName = 'reversal' | 'diabetes-management' | 'diabetes-management-non-clinical'

export interface EmergencyContact {
  id: string
  relationship: string | null
  primaryMobilePhone: string | null
  fullName: string | null
}

/** The patient's profile at the GraphQL endpoint. Dates are days ("2026-03-02"). */
export interface PatientUser {
  userId: number
  zeltoId: string
  name: string | null
  nickname: string | null
  personalGoal: string | null
  primaryMobilePhone: string | null
  primaryEmail: string | null
  emergencyContact: EmergencyContact | null
  currentPlanDefinition: { name: { value: PlanDefinitionName } } | null
  timezone: string | null
  /** "en" or "es" */
  preferredLanguage: string | null
  billableCondition: string | null
  /** Each edit sends the version that it is based on, and gets a new one. */
  versionId: string
  daysOnZelto: number | null
  coach: { fullName: string | null; photoUrl: string | null } | null
  permanentCoachId: number | null
  adaptedOn: string | null
  participantSubtype: string | null
  participantType: string | null
  participantFeatures: string[] | null
  /** A new number that still waits for its confirmation. */
  pendingPhone: string | null
  registeredOn: string | null
  hasCompletedZeltoBasics: boolean | null
  hasZeltoMeterDevice: boolean | null
  /** A path of the website. */
  photoUrl: string | null
}

/** The fields that the mutation updatePatientProfile changes, one at a time. */
export type EditableField =
  | 'primaryMobilePhone'
  | 'personalGoal'
  | 'nickname'
  | 'timezone'
  | 'preferredLanguage'

/**
 * Mutation updatePatientProfile. If the profile has another version by now, it is refused with "There was a problem with
 * the request: StatusCode.FAILED_PRECONDITION".
 */
export type ProfileEdit = Pick<PatientUser, 'zeltoId' | 'versionId'> &
  Partial<Pick<PatientUser, EditableField>>
export interface ProfileEditAnswer {
  updatePatientProfile: { patientUser: ProfileEdit | null } | null
}

/** Mutation upsertEmergencyContact. Without an `id` it creates the contact. */
export type EmergencyContactEdit = Omit<EmergencyContact, 'id'> & { id?: string; zeltoId: string }
export interface EmergencyContactEditAnswer {
  upsertEmergencyContact: { emergencyContact: EmergencyContact | null } | null
}
