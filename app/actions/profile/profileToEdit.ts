import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { RequestFailure } from '../../api/RequestFailure'
import { type AsyncAction } from '../../store/actions'
import { selectUser } from '../../store/slices/user'
import { type UserSliceState } from '../../store/userState'
import { reloadUserProfile } from './getUserProfile'

/** Thrown if another device has changed the profile, so that the edit is based on an outdated version of it. */
export class OutdatedProfileFailure extends RequestFailure {
  constructor() {
    super({ body: intlFormatMessage(messages.profileOutdated) })
  }
}

export interface ConflictCheck {
  /**
   * Whether the edit would overwrite what another device has changed in the meantime. Only needed for mutations without a
   * `versionId`: for all others, the back end checks that itself, and refuses the edit.
   */
  hasConflict?: (profileInApp: UserSliceState, latestProfile: UserSliceState) => boolean
}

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
export const profileToEdit =
  ({ hasConflict }: ConflictCheck): AsyncAction<Promise<UserSliceState>> =>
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
