import { type AsyncAction } from '../../store/actions'
import { personArrived } from '../../store/creators/auth'
import { selectLastPerson } from '../../store/slices/notifications'
import { clearCredentialsOfOthers } from '../savedLogin/storedCredentials'
import { clearPhone } from './clearPhone'

/**
 * To be called as soon as the back end has let somebody in, and before anything of their session is kept: clears the phone
 * of whoever has used it before, unless that was the same person. Who signs up has no known id yet, and is always somebody
 * else. Never rejects.
 */
export const takeOver =
  (email: string, person: string | number | null = null): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSame = person !== null && person === selectLastPerson(getState())
    dispatch(personArrived(person, isSame))
    if (isSame) return
    await dispatch(clearCredentialsOfOthers(email))
    await clearPhone({ reason: 'successor' })
  }
