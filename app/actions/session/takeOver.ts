import { type AsyncAction } from '../../store/actions'
import { personLoggedIn } from '../../store/creators/auth'
import { selectLastPerson } from '../../store/slices/notifications'
import { clearCredentialsOfOthers } from '../savedLogin/storedCredentials'
import { clearPhone } from './clearPhone'
import { withPatience } from './withPatience'

/**
 * To be called as soon as the back end has let somebody in, and before anything of their session is kept: clears the phone
 * of whoever has used it before, unless that was the same person. `ids` are those that the back end knows them by, the
 * zeltoId first. Who signs up has none yet, and is always somebody else. Never rejects.
 */
export const takeOver =
  (email: string, ...ids: (string | number)[]): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const last = selectLastPerson(getState())
    const known = ids.filter(Boolean)
    const isSame = known.some(id => id === last)
    dispatch(personLoggedIn(known[0] ?? '', isSame))
    if (isSame) return
    await withPatience(
      Promise.all([dispatch(clearCredentialsOfOthers(email)), clearPhone({ reason: 'successor' })]),
    )
  }
