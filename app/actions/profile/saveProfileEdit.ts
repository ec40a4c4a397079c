import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { createQueue } from '@zelto/utils/createQueue'
import { intlFor, intlFormatMessage } from '@zelto/utils/messages'
import { type PatientUser } from '@zelto/wire/patientUser'
import { graphqlClient } from '../../api/graphqlClient'
import { RequestFailure } from '../../api/RequestFailure'
import { type AsyncAction, type StoreAction } from '../../store/actions'
import { alertError, alertSuccess } from '../../store/creators/alerts'
import {
  editUserProfileFailure,
  editUserProfileRequest,
  editUserProfileSuccessGQL,
} from '../../store/creators/user'
import { selectPreferredLanguage, selectUser, type UserSliceState } from '../../store/slices/user'
import { load } from '../load'
import { sessionCheck } from '../sessionCheck'
import { sendErrorHandler } from '../statusHandlers'
import { reloadUserProfile, restartRunningProfileLoads } from './getUserProfile'

interface StoreActions {
  request: () => StoreAction
  success?: () => StoreAction
  failure: (error: string) => StoreAction
}

const PROFILE_ACTIONS: StoreActions = { request: editUserProfileRequest, failure: editUserProfileFailure }

interface ProfileEdit {
  /** Sends the edit. Resolves to the changed fields of the profile, or to nothing if the response lacks them. */
  send: (latestProfile: UserSliceState) => Promise<Partial<PatientUser> | null | undefined>
  savedMessage: MessageDescriptor
  /**
   * Whether the edit would overwrite what another device has changed in the meantime. Only needed for mutations without a
   * `versionId`: for all others, the back end checks that itself, and refuses the edit (`OUTDATED_REFUSAL`).
   */
  hasConflict?: (profileInApp: UserSliceState, latestProfile: UserSliceState) => boolean
  /** The actions that tell the store how the edit goes. By default those of `PROFILE_ACTIONS`. */
  actions?: StoreActions
}

/** The text with which the back end refuses an edit that is based on an outdated version of the profile. */
const OUTDATED_REFUSAL = 'There was a problem with the request: StatusCode.FAILED_PRECONDITION'

/**
 * Returns the profile that the edit is based on. Throws if it has to be loaded first and can't be, or if the edit has a
 * conflict with it.
 */
const profileToEdit =
  ({ hasConflict }: ProfileEdit): AsyncAction<Promise<UserSliceState>> =>
  async (dispatch, getState) => {
    const profileInApp = selectUser(getState())
    // The store removes the version after a failed edit, because the back end may have made the change all the same.
    const isVersionKnown = !!profileInApp.versionId
    if (isVersionKnown && !hasConflict) return profileInApp

    const isLoaded = await dispatch(reloadUserProfile({ showAlert: false }))
    const latestProfile = selectUser(getState())
    // A load also fails if the person has logged out in the meantime. The store may then have somebody else's profile.
    if (!isLoaded || !latestProfile.versionId) throw new RequestFailure({})
    // After a failed edit, the difference may be that edit itself. So the person can repeat it.
    if (isVersionKnown && hasConflict?.(profileInApp, latestProfile))
      throw new RequestFailure({ body: OUTDATED_REFUSAL })
    return latestProfile
  }

/** Edits are sent one after the other: each needs the version of the profile that the one before has created. */
const inTurn = createQueue()

/** Saves an edit of the profile, and shows an alert with the result. Returns whether the edit was saved. */
export const saveProfileEdit =
  (edit: ProfileEdit): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const { send, savedMessage, actions = PROFILE_ACTIONS } = edit
    const isSameSession = sessionCheck(getState)

    const save = load({
      request: actions.request,
      run: async () => {
        const profile = await dispatch(profileToEdit(edit))
        const changedFields = await send(profile).finally(restartRunningProfileLoads)
        if (!changedFields) throw new Error('The answer to an edit of the profile lacks what was changed')
        return changedFields
      },
      success:
        (changedFields): AsyncAction =>
        () => {
          dispatch(editUserProfileSuccessGQL(changedFields))
          if (actions.success) dispatch(actions.success())
          // In the profile's language as it is now, since this edit may have changed it.
          const { formatMessage } = intlFor(selectPreferredLanguage(getState()))
          dispatch(alertSuccess(formatMessage(savedMessage)))
        },
      failure:
        (text): AsyncAction =>
        () => {
          const isOutdated = text === OUTDATED_REFUSAL
          if (isOutdated) void dispatch(reloadUserProfile({ showAlert: true }))
          // The cached profile may lack the change, if the back end has made it and only the response got lost.
          else graphqlClient.cache.evict({ id: 'ROOT_QUERY', fieldName: 'patientUser' })

          const shownText = isOutdated ? intlFormatMessage(messages.profileOutdated) : text
          dispatch(actions.failure(shownText))
          dispatch(alertError(shownText))
        },
      defaultText: messages.profileNotSaved,
      handleStatus: sendErrorHandler,
    })

    // While the edit waits for earlier ones, the person may log out, and somebody else may log in.
    return inTurn(async () => isSameSession() && dispatch(save))
  }
