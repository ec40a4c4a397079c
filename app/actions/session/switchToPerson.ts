import { type AsyncAction } from '../../store/actions'
import { personLoggedIn } from '../../store/creators/auth'
import { selectLastPerson } from '../../store/slices/notifications'
import { clearCredentialsOfOthers } from '../savedLogin/storedCredentials'
import { clearPhone } from './clearPhone'
import { waitForCleanup } from './waitForCleanup'

interface Person {
  email: string
  /** The ids are missing after a sign-up, because the back end sends them later. */
  zeltoId?: string
  userId?: number
}

/**
 * Records who is using the phone from now on. If that isn't the person who has used it last, it also deletes what that person
 * has left on the phone. Call this as soon as the back end has accepted a login or a sign-up, and before anything of the new
 * session is stored: that would be deleted as well. Never rejects.
 */
export const switchToPerson =
  ({ email, zeltoId, userId }: Person): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const lastPerson = selectLastPerson(getState())
    // Earlier versions of the app have stored the user id instead of the zeltoId.
    const isSamePerson = !!lastPerson && (lastPerson === zeltoId || lastPerson === userId)
    // After a sign-up there is no id yet. `setZeltoId` records it as soon as the back end has sent it.
    dispatch(personLoggedIn(zeltoId || userId || '', isSamePerson))
    if (isSamePerson) return

    await waitForCleanup(
      Promise.all([dispatch(clearCredentialsOfOthers(email)), clearPhone({ reason: 'successor' })]),
    )
  }
