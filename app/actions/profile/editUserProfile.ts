import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type DocumentNode } from '@zelto/utils/graphql'
import { intlFormatMessage } from '@zelto/utils/messages'
import {
  type EmergencyContactEdit,
  type EmergencyContactEditAnswer,
  type PatientUser,
  type ProfileEditAnswer,
} from '@zelto/wire/patientUser'
import { graphqlClient } from '../../api/graphqlClient'
import { type AsyncAction, type StoreAction } from '../../store/actions'
import { alertError, alertSuccess } from '../../store/creators/alerts'
import {
  editUserProfileFailure,
  editUserProfileGoalFailure,
  editUserProfileGoalRequest,
  editUserProfileGoalSuccess,
  editUserProfileRequest,
  editUserProfileSuccessGQL,
} from '../../store/creators/user'
import { selectUser } from '../../store/slices/user'
import { load } from '../load'
import { sendErrorHandler } from '../statusHandlers'
import { getUserProfile } from './getUserProfile'
import {
  CACHED_EMERGENCY_CONTACT,
  UPDATE_GOAL,
  UPDATE_LANGUAGE,
  UPDATE_NICKNAME,
  UPDATE_PHONE,
  UPDATE_TIMEZONE,
  UPSERT_EMERGENCY_CONTACT,
} from './profileMutations'
import { validatePhone } from './validatePhone'

/** How the back end refuses an edit that is based on an old version of the profile. */
const OUTDATED = 'There was a problem with the request: StatusCode.FAILED_PRECONDITION'

interface Steps {
  request: () => StoreAction
  success?: () => StoreAction
  failure: (error: string) => StoreAction
}

const usualSteps: Steps = { request: editUserProfileRequest, failure: editUserProfileFailure }

/** `send` gives the fields of the profile that have changed. */
const save = (
  send: () => Promise<Partial<PatientUser> | null | undefined>,
  savedText: MessageDescriptor,
  { request, success, failure }: Steps = usualSteps,
) =>
  load({
    request,
    run: async () => {
      const changed = await send()
      if (!changed) throw new Error('The answer to an edit of the profile lacks what was changed')
      return changed
    },
    success:
      (changed): AsyncAction =>
      dispatch => {
        dispatch(editUserProfileSuccessGQL(changed))
        if (success) dispatch(success())
        dispatch(alertSuccess(intlFormatMessage(savedText)))
      },
    failure:
      (text): AsyncAction =>
      dispatch => {
        const isOutdated = text === OUTDATED
        if (isOutdated) void dispatch(getUserProfile(true, true))
        const shown = isOutdated ? intlFormatMessage(messages.profileOutdated) : text
        dispatch(failure(shown))
        dispatch(alertError(shown))
      },
    defaultText: messages.profileNotSaved,
    handleStatus: sendErrorHandler,
  })

const saveField =
  (
    mutation: DocumentNode,
    value: Record<string, string>,
    savedText: MessageDescriptor,
    steps?: Steps,
  ): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const { zeltoId, versionId } = selectUser(getState())
    const send = async () => {
      const variables = { zeltoId, versionId, ...value }
      const { data } = await graphqlClient.mutate<ProfileEditAnswer>({ mutation, variables })
      return data?.updatePatientProfile?.patientUser
    }
    return dispatch(save(send, savedText, steps))
  }

const ifValid =
  (phone: string, edit: (phone: string) => AsyncAction<Promise<boolean>>): AsyncAction<Promise<boolean>> =>
  async dispatch => {
    if (validatePhone(phone)) return dispatch(edit(phone.replaceAll('-', '')))
    dispatch(alertError(intlFormatMessage(messages.phoneNotValid)))
    return false
  }

// Each tells the person how it went, and gives whether the change is saved.

export const editUserProfilePhone = (phone: string) =>
  ifValid(phone, primaryMobilePhone => saveField(UPDATE_PHONE, { primaryMobilePhone }, messages.phoneUpdated))

export const editUserProfileGoal = (text = '') => {
  const goal = text.trim()
  return saveField(UPDATE_GOAL, { goal }, messages.goalUpdated, {
    request: editUserProfileGoalRequest,
    success: () => editUserProfileGoalSuccess(goal),
    failure: editUserProfileGoalFailure,
  })
}

export const editUserProfileNickname = (nickname: string) =>
  saveField(UPDATE_NICKNAME, { nickname }, messages.preferredNameUpdated)

export const editUserProfileTimezone = (timezone: string) =>
  saveField(UPDATE_TIMEZONE, { timezone }, messages.timezoneUpdated)

export const editUserProfileLanguage = (preferredLanguage: string) =>
  saveField(UPDATE_LANGUAGE, { preferredLanguage }, messages.languageUpdated)

/** Changes the emergency contact, or creates one for a person who has none. */
export const editUserProfileEmergencyContact = ({
  name,
  phone,
  relationship,
}: {
  name: string
  phone: string
  relationship: string
}) =>
  ifValid(phone, primaryMobilePhone => (dispatch, getState) => {
    const { zeltoId, emergencyContact } = selectUser(getState())
    const send = async () => {
      const { data } = await graphqlClient.mutate<EmergencyContactEditAnswer, EmergencyContactEdit>({
        mutation: UPSERT_EMERGENCY_CONTACT,
        variables: {
          zeltoId: zeltoId!,
          relationship,
          primaryMobilePhone,
          fullName: name,
          ...(emergencyContact?.id && { id: emergencyContact.id }),
        },
      })
      const contact = data?.upsertEmergencyContact?.emergencyContact
      if (!contact) return null
      // The answer doesn't name the person, so the client doesn't know whose contact it is.
      graphqlClient.writeQuery({
        query: CACHED_EMERGENCY_CONTACT,
        variables: { zeltoId },
        data: { patientUser: { __typename: 'PatientUser', zeltoId, emergencyContact: contact } },
      })
      return { emergencyContact: contact }
    }
    return dispatch(save(send, messages.emergencyContactUpdated))
  })
