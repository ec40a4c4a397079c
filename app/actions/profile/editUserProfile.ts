import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { createQueue } from '@zelto/utils/createQueue'
import { type DocumentNode } from '@zelto/utils/graphql'
import { intlFor, intlFormatMessage } from '@zelto/utils/messages'
import { isDeepEqual } from '@zelto/utils/values'
import {
  type EmergencyContactEdit,
  type EmergencyContactEditAnswer,
  type PatientUser,
  type ProfileEditAnswer,
} from '@zelto/wire/patientUser'
import { graphqlClient } from '../../api/graphqlClient'
import { RequestFailure } from '../../api/RequestFailure'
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
import { selectPreferredLanguage, selectUser, type UserSliceState } from '../../store/slices/user'
import { load } from '../load'
import { sessionCheck } from '../sessionCheck'
import { sendErrorHandler } from '../statusHandlers'
import { endEdit, getUserProfile } from './getUserProfile'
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
  /** For what the back end takes in any case: whether another device has changed it since it was `known` here. */
  isOutdated?: (known: UserSliceState, latest: UserSliceState) => boolean
}

const usualSteps: Steps = { request: editUserProfileRequest, failure: editUserProfileFailure }

/** Loads the profile if an edit has failed: nobody knows whether the back end has made it all the same. */
const latestProfile =
  ({ isOutdated }: Steps): AsyncAction<Promise<UserSliceState>> =>
  async (dispatch, getState) => {
    const known = selectUser(getState())
    const isLoaded = (!isOutdated && !!known.versionId) || (await dispatch(getUserProfile(false, true)))
    const user = selectUser(getState())
    // After a logout it may be the profile of the next person.
    if (!isLoaded || !user.versionId) throw new RequestFailure({})
    if (known.versionId && isOutdated?.(known, user)) throw new RequestFailure({ body: OUTDATED })
    return user
  }

/** Each edit needs the version of the profile that the one before has given. */
const inTurn = createQueue()

/** `send` gives the fields of the profile that have changed. */
const save =
  (
    send: (user: UserSliceState) => Promise<Partial<PatientUser> | null | undefined>,
    savedText: MessageDescriptor,
    steps: Steps = usualSteps,
  ): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const { request, success, failure } = steps
    const edit = () =>
      load({
        request,
        run: async () => {
          const user = await dispatch(latestProfile(steps))
          const changed = await send(user).finally(endEdit)
          if (!changed) throw new Error('The answer to an edit of the profile lacks what was changed')
          return changed
        },
        success:
          (changed): AsyncAction =>
          () => {
            dispatch(editUserProfileSuccessGQL(changed))
            if (success) dispatch(success())
            // The language may be what has changed.
            const { formatMessage } = intlFor(selectPreferredLanguage(getState()))
            dispatch(alertSuccess(formatMessage(savedText)))
          },
        failure:
          (text): AsyncAction =>
          () => {
            const isOutdated = text === OUTDATED
            if (isOutdated) void dispatch(getUserProfile(true, true))
            else graphqlClient.cache.evict({ id: 'ROOT_QUERY', fieldName: 'patientUser' })
            const shown = isOutdated ? intlFormatMessage(messages.profileOutdated) : text
            dispatch(failure(shown))
            dispatch(alertError(shown))
          },
        defaultText: messages.profileNotSaved,
        handleStatus: sendErrorHandler,
      })
    // By its turn the session may be that of somebody else.
    return inTurn(async () => isSameSession() && dispatch(edit()))
  }

const updatePatientProfileField = (
  mutation: DocumentNode,
  value: Record<string, string>,
  savedText: MessageDescriptor,
  steps?: Steps,
) =>
  save(
    async ({ zeltoId, versionId }) => {
      const variables = { zeltoId, versionId, ...value }
      const { data } = await graphqlClient.mutate<ProfileEditAnswer>({ mutation, variables })
      return data?.updatePatientProfile?.patientUser
    },
    savedText,
    steps,
  )

const ifValid =
  (phone: string, edit: (phone: string) => AsyncAction<Promise<boolean>>): AsyncAction<Promise<boolean>> =>
  async dispatch => {
    if (validatePhone(phone)) return dispatch(edit(phone.replaceAll('-', '')))
    dispatch(alertError(intlFormatMessage(messages.phoneNotValid)))
    return false
  }

/** For an edit of something that has changed since the person saw it. */
export const refuseOutdatedEdit = (): AsyncAction<Promise<boolean>> => async dispatch => {
  dispatch(alertError(intlFormatMessage(messages.profileOutdated)))
  return false
}

// Each tells the person how it went, and gives whether the change is saved.

export const editUserProfilePhone = (phone: string) =>
  ifValid(phone, primaryMobilePhone =>
    updatePatientProfileField(UPDATE_PHONE, { primaryMobilePhone }, messages.phoneUpdated),
  )

export const editUserProfileGoal = (text = '') => {
  const goal = text.trim()
  return updatePatientProfileField(UPDATE_GOAL, { goal }, messages.goalUpdated, {
    request: editUserProfileGoalRequest,
    success: () => editUserProfileGoalSuccess(goal),
    failure: editUserProfileGoalFailure,
  })
}

export const editUserProfileNickname = (nickname: string) =>
  updatePatientProfileField(UPDATE_NICKNAME, { nickname: nickname.trim() }, messages.preferredNameUpdated)

export const editUserProfileTimezone = (timezone: string) =>
  updatePatientProfileField(UPDATE_TIMEZONE, { timezone }, messages.timezoneUpdated)

export const editUserProfileLanguage = (preferredLanguage: string) =>
  updatePatientProfileField(UPDATE_LANGUAGE, { preferredLanguage }, messages.languageUpdated)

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
  ifValid(phone, primaryMobilePhone =>
    save(
      async ({ zeltoId, emergencyContact }) => {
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
      },
      messages.emergencyContactUpdated,
      {
        ...usualSteps,
        isOutdated: (known, latest) => !isDeepEqual(known.emergencyContact, latest.emergencyContact),
      },
    ),
  )
