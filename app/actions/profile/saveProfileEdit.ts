import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { createQueue } from '@zelto/utils/createQueue'
import { intlFor } from '@zelto/utils/messages'
import { type PatientUser } from '@zelto/wire/patientUser'
import { errorText } from '../../api/apiError'
import { graphqlClient } from '../../api/graphqlClient'
import { type AsyncAction, type StoreAction } from '../../store/actions'
import { alertSuccess } from '../../store/creators/alerts'
import {
  editUserProfileFailure,
  editUserProfileRequest,
  editUserProfileSuccessGQL,
} from '../../store/creators/user'
import { selectPreferredLanguage } from '../../store/slices/user'
import { type UserSliceState } from '../../store/userState'
import { load } from '../load'
import { sessionCheck } from '../sessionCheck'
import { dialogErrorHandler } from '../statusHandlers'
import { reloadUserProfile } from './getUserProfile'
import { type ConflictCheck, OutdatedProfileFailure, profileToEdit } from './profileToEdit'
import { restartRunningProfileLoads } from './queryLatestProfile'

interface StoreActions {
  request: () => StoreAction
  success?: () => StoreAction
  failure: (error: string) => StoreAction
}

const PROFILE_ACTIONS: StoreActions = { request: editUserProfileRequest, failure: editUserProfileFailure }

interface ProfileEdit extends ConflictCheck {
  /** Sends the edit. Resolves to the changed fields of the profile, or to nothing if the response lacks them. */
  send: (latestProfile: UserSliceState) => Promise<Partial<PatientUser> | null | undefined>
  savedMessage: MessageDescriptor
  /** The actions that tell the store how the edit goes. By default those of `PROFILE_ACTIONS`. */
  actions?: StoreActions
}

/** The back end refuses an outdated `versionId` with exactly this text. */
const isOutdatedVersion = (thrown: unknown) =>
  errorText(thrown, '') === 'There was a problem with the request: StatusCode.FAILED_PRECONDITION'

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
      // Also after a failure: the back end may have made the change, and only the response got lost. A profile that is being
      // loaded may then still lack it.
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
        dispatch => {
          dispatch(editUserProfileSuccessGQL(changedFields))
          if (actions.success) dispatch(actions.success())
          // In the profile's language as it is now, since this edit may have changed it.
          const { formatMessage } = intlFor(selectPreferredLanguage(getState()))
          dispatch(alertSuccess(formatMessage(savedMessage)))
        },
      failure: actions.failure,
      defaultText: messages.profileNotSaved,
      showsAlert: true,
      handleStatus: dialogErrorHandler,
    })

    // While the edit waits for earlier ones, the person may log out, and somebody else may log in.
    return inTurn(async () => isSameSession() && dispatch(save))
  }
