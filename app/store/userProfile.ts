// The patient's profile comes from two APIs, which name its fields differently. Both are converted to the fields of the `user`
// slice. Two of those, `adapted_on` and `registered_on`, have the names of the REST API in the store, too.

import { fieldMap } from '@zelto/utils/fieldMap'
import { type PatientUser } from '@zelto/wire/patientUser'
import { type UserProfile } from '@zelto/wire/userProfile'
import { type UserSliceState } from './userState'

/** The last ten digits of a phone number, without the country code. */
const shortPhone = (phone: string | null | undefined) => (phone ?? '').replace(/\D/g, '').slice(-10)

const initialsOf = (name: string | null | undefined) =>
  name
    ? name
        .split(/\s+/)
        .map(word => word.slice(0, 1))
        .join('')
    : null

const restFields = fieldMap<UserProfile>()({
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

/** Converts a whole profile of the REST API. Fields that it lacks become undefined in the store. */
export const parseUserProfileJSON = (profile: UserProfile): Partial<UserSliceState> => ({
  ...restFields.read(profile),
  initials: initialsOf(profile.fullname),
  phone: shortPhone(profile.phone),
  coach: {
    fullName: profile.coach?.fullname ?? null,
    photoUrl: profile.coach?.photo_url ?? null,
  },
  // The analytics service expects a list, but no profile has one.
  experiment_names: [],
})

const graphqlFields = fieldMap<PatientUser>()({
  userId: 'userId',
  zeltoId: 'zeltoId',
  fullName: 'name',
  nickname: 'nickname',
  goal: 'personalGoal',
  email: 'primaryEmail',
  currentPlanDefinition: 'currentPlanDefinition',
  timezone: 'timezone',
  preferredLanguage: 'preferredLanguage',
  billableCondition: 'billableCondition',
  versionId: 'versionId',
  daysOnZelto: 'daysOnZelto',
  coach: 'coach',
  permanentCoachId: 'permanentCoachId',
  adapted_on: 'adaptedOn',
  participantSubtype: 'participantSubtype',
  participantType: 'participantType',
  participantFeatures: 'participantFeatures',
  pendingPhone: 'pendingPhone',
  registered_on: 'registeredOn',
  hasCompletedZeltoBasics: 'hasCompletedZeltoBasics',
  hasZeltoMeterDevice: 'hasZeltoMeterDevice',
  photoUrl: 'photoUrl',
})

const withoutUndefined = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Partial<Fields>

/**
 * Converts a profile of the GraphQL API. The answer to an edit has only the fields that were edited, so fields that are absent
 * stay as they are in the store.
 */
export const parseUserProfileGQL = (profile: Partial<PatientUser>): Partial<UserSliceState> => {
  const { primaryMobilePhone: phone, emergencyContact } = profile
  return {
    ...withoutUndefined(graphqlFields.read(profile as PatientUser)),
    ...(phone !== undefined && { phone: shortPhone(phone) }),
    ...(emergencyContact !== undefined && {
      emergencyContact: {
        ...emergencyContact,
        primaryMobilePhone: shortPhone(emergencyContact?.primaryMobilePhone),
      },
    }),
  }
}
