import { useClosed } from '@zelto/platform/navigation'
import { useDispatch } from '../store/hooks'
import { selectPersonId } from '../store/slices/user'

/**
 * Calls the listener when the person closes the form or modal that uses this hook. When the app itself removes it, the
 * listener isn't called, and a draft can stay: after the end of the session, or when all screens start again, as in another
 * language.
 */
export const useClosedByPerson = (listener: () => void) => {
  const dispatch = useDispatch()
  useClosed(() => {
    const isLoggedIn = dispatch((_, getState) => selectPersonId(getState()) !== null)
    if (isLoggedIn) listener()
  })
}
