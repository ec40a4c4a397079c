// Edits of the person's own profile. Each function shows an alert with the result, and returns whether the edit was saved.

import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type DocumentNode } from '@zelto/utils/graphql'
import { intlFormatMessage } from '@zelto/utils/messages'
import { validatePhone } from '@zelto/utils/validation'
import { isDeepEqual } from '@zelto/utils/values'
import {
  type EmergencyContactEdit,
  type EmergencyContactEditAnswer,
  type ProfileEditAnswer,
} from '@zelto/wire/patientUser'
import { graphqlClient } from '../../api/graphqlClient'
import { type AsyncAction } from '../../store/actions'
import { alertError } from '../../store/creators/alerts'
import {
  editUserProfileGoalFailure,
  editUserProfileGoalRequest,
  editUserProfileGoalSuccess,
} from '../../store/creators/user'
import { type UserSliceState } from '../../store/userState'
import {
  CACHED_EMERGENCY_CONTACT,
  UPDATE_GOAL,
  UPDATE_LANGUAGE,
  UPDATE_NICKNAME,
  UPDATE_PHONE,
  UPDATE_TIMEZONE,
  UPSERT_EMERGENCY_CONTACT,
} from './profileMutations'
import { saveProfileEdit } from './saveProfileEdit'

type Edit = AsyncAction<Promise<boolean>>

const refuse =
  (reason: MessageDescriptor): Edit =>
  async dispatch => {
    dispatch(alertError(intlFormatMessage(reason)))
    return false
  }

/** For an editor whose field another device has changed since the person opened it. Sends nothing. */
export const refuseOutdatedEdit = () => refuse(messages.profileOutdated)

/** The mutations take numbers without the hyphens that people type. */
const withoutHyphens = (phone: string) => phone.replaceAll('-', '')

/** Sends a mutation of a single field. `variables` has its new value. */
const updatePatientProfileField =
  (mutation: DocumentNode, variables: Record<string, string>) =>
  async ({ zeltoId, versionId }: UserSliceState) => {
    const { data } = await graphqlClient.mutate<ProfileEditAnswer>({
      mutation,
      variables: { zeltoId, versionId, ...variables },
    })
    return data?.updatePatientProfile?.patientUser
  }

export const editUserProfilePhone = (phone: string) =>
  validatePhone(phone)
    ? saveProfileEdit({
        send: updatePatientProfileField(UPDATE_PHONE, { primaryMobilePhone: withoutHyphens(phone) }),
        savedMessage: messages.phoneUpdated,
      })
    : refuse(messages.phoneNotValid)

export const editUserProfileGoal = (text = '') => {
  const goal = text.trim()
  return saveProfileEdit({
    send: updatePatientProfileField(UPDATE_GOAL, { goal }),
    savedMessage: messages.goalUpdated,
    // Only the goal has a status of its own in the store (`isUpdatingGoal`).
    actions: {
      request: editUserProfileGoalRequest,
      success: () => editUserProfileGoalSuccess(goal),
      failure: editUserProfileGoalFailure,
    },
  })
}

export const editUserProfileNickname = (nickname: string) =>
  saveProfileEdit({
    send: updatePatientProfileField(UPDATE_NICKNAME, { nickname: nickname.trim() }),
    savedMessage: messages.preferredNameUpdated,
  })

export const editUserProfileTimezone = (timezone: string) =>
  saveProfileEdit({
    send: updatePatientProfileField(UPDATE_TIMEZONE, { timezone }),
    savedMessage: messages.timezoneUpdated,
  })

export const editUserProfileLanguage = (preferredLanguage: string) =>
  saveProfileEdit({
    send: updatePatientProfileField(UPDATE_LANGUAGE, { preferredLanguage }),
    savedMessage: messages.languageUpdated,
  })

interface EmergencyContactFields {
  name: string
  phone: string
  relationship: string
}

const sendEmergencyContact =
  ({ name, phone, relationship }: EmergencyContactFields) =>
  async ({ zeltoId, emergencyContact }: UserSliceState) => {
    const { data } = await graphqlClient.mutate<EmergencyContactEditAnswer, EmergencyContactEdit>({
      mutation: UPSERT_EMERGENCY_CONTACT,
      variables: {
        zeltoId: zeltoId!,
        relationship,
        primaryMobilePhone: withoutHyphens(phone),
        fullName: name,
        // Without an id, the back end creates a contact.
        ...(emergencyContact?.id && { id: emergencyContact.id }),
      },
    })
    const savedContact = data?.upsertEmergencyContact?.emergencyContact
    if (!savedContact) return null

    // The response doesn't say whose contact it is, so the GraphQL client can't add it to the cached profile by itself.
    graphqlClient.writeQuery({
      query: CACHED_EMERGENCY_CONTACT,
      variables: { zeltoId },
      data: { patientUser: { __typename: 'PatientUser', zeltoId, emergencyContact: savedContact } },
    })
    return { emergencyContact: savedContact }
  }

/** Changes the emergency contact, or creates one for a person who has none. */
export const editUserProfileEmergencyContact = (fields: EmergencyContactFields) =>
  validatePhone(fields.phone)
    ? saveProfileEdit({
        send: sendEmergencyContact(fields),
        savedMessage: messages.emergencyContactUpdated,
        // Unlike the other mutations, this one has no `versionId` by which the back end could notice a conflict.
        hasConflict: (profileInApp, latestProfile) =>
          !isDeepEqual(profileInApp.emergencyContact, latestProfile.emergencyContact),
      })
    : refuse(messages.phoneNotValid)
