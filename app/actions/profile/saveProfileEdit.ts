import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { createQueue } from '@zelto/utils/createQueue'
import { intlFor, intlFormatMessage } from '@zelto/utils/messages'
import { type PatientUser } from '@zelto/wire/patientUser'
import { errorText } from '../../api/apiError'
import { graphqlClient } from '../../api/graphqlClient'
import { RequestFailure } from '../../api/RequestFailure'
import { type AsyncAction, type StoreAction } from '../../store/actions'
import { alertSuccess } from '../../store/creators/alerts'
import {
  editUserProfileFailure,
  editUserProfileRequest,
  editUserProfileSuccessGQL,
} from '../../store/creators/user'
import { selectPreferredLanguage, selectUser } from '../../store/slices/user'
import { type UserSliceState } from '../../store/userState'
import { load } from '../load'
import { sessionCheck } from '../sessionCheck'
import { sendErrorHandler } from '../statusHandlers'
import { reloadUserProfile } from './getUserProfile'
import { restartRunningProfileLoads } from './queryLatestProfile'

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
   * `versionId`: for all others, the back end checks that itself, and refuses the edit.
   */
  hasConflict?: (profileInApp: UserSliceState, latestProfile: UserSliceState) => boolean
  /** The actions that tell the store how the edit goes. By default those of `PROFILE_ACTIONS`. */
  actions?: StoreActions
}

/** Thrown if another device has changed the profile, so that the edit is based on an outdated version of it. */
class OutdatedProfileFailure extends RequestFailure {
  constructor() {
    super({ body: intlFormatMessage(messages.profileOutdated) })
  }
}

/** The back end refuses an outdated `versionId` with this text. */
const isOutdatedVersion = (thrown: unknown) =>
  errorText(thrown, '') === 'There was a problem with the request: StatusCode.FAILED_PRECONDITION'

/**
 * Returns the profile that the edit is based on:
 *
 * | `versionId` in the store | `hasConflict` | the edit is based on                                         |
 * | ------------------------ | ------------- | ------------------------------------------------------------ |
 * | known                    | not needed    | the profile in the store, whose version the back end checks  |
 * | known                    | needed        | the latest profile, which must not conflict with the store's |
 * | unknown                  | either        | the latest profile                                           |
 *
 * The version is unknown until the profile is loaded, and again after a failed edit: the back end may have made the change all
 * the same. Any difference may then be that edit itself, which the person is repeating, so it is no conflict.
 *
 * Throws if there is a conflict, or if the latest profile can't be loaded.
 */
const profileToEdit =
  ({ hasConflict }: ProfileEdit): AsyncAction<Promise<UserSliceState>> =>
  async (dispatch, getState) => {
    const profileInApp = selectUser(getState())
    const isVersionKnown = !!profileInApp.versionId
    if (isVersionKnown && !hasConflict) return profileInApp

    const isLoaded = await dispatch(reloadUserProfile({ showAlert: false }))
    const latestProfile = selectUser(getState())
    // A load also fails if the person has logged out in the meantime. The store may then have somebody else's profile.
    if (!isLoaded || !latestProfile.versionId) throw new RequestFailure({})
    if (isVersionKnown && hasConflict?.(profileInApp, latestProfile)) throw new OutdatedProfileFailure()
    return latestProfile
  }

/** Sends the edit, and returns the changed fields of the profile. */
const sendEdit =
  (edit: ProfileEdit): AsyncAction<Promise<Partial<PatientUser>>> =>
  async dispatch => {
    const profile = await dispatch(profileToEdit(edit))
    try {
      const changedFields = await edit.send(profile)
      if (!changedFields) throw new Error('The answer to an edit of the profile lacks what was changed')
      return changedFields
    } catch (thrown) {
      throw isOutdatedVersion(thrown) ? new OutdatedProfileFailure() : thrown
    } finally {
      restartRunningProfileLoads()
    }
  }

/**
 * Lets the app load the profile anew after an edit has failed: at once if it is outdated, and otherwise when it is next needed.
 */
const discardOldProfile =
  (failure: unknown): AsyncAction =>
  dispatch => {
    if (failure instanceof OutdatedProfileFailure) void dispatch(reloadUserProfile({ showAlert: true }))
    // The cached profile may lack the change, if the back end has made it and only the response got lost.
    else graphqlClient.cache.evict({ id: 'ROOT_QUERY', fieldName: 'patientUser' })
  }

/** Edits are sent one after the other: each needs the version of the profile that the one before has created. */
const inTurn = createQueue()

/** Saves an edit of the profile, and shows an alert with the result. Returns whether the edit was saved. */
export const saveProfileEdit =
  (edit: ProfileEdit): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const { savedMessage, actions = PROFILE_ACTIONS } = edit
    const isSameSession = sessionCheck(getState)

    const save = load({
      request: actions.request,
      run: async () => {
        try {
          return await dispatch(sendEdit(edit))
        } catch (failure) {
          if (isSameSession()) dispatch(discardOldProfile(failure))
          throw failure
        }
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
      failure: actions.failure,
      defaultText: messages.profileNotSaved,
      showsAlert: true,
      handleStatus: sendErrorHandler,
    })

    // While the edit waits for earlier ones, the person may log out, and somebody else may log in.
    return inTurn(async () => isSameSession() && dispatch(save))
  }
