import { useClosed } from '@zelto/platform/navigation'
import { useDispatch } from '../store/hooks'
import { selectPersonId } from '../store/slices/user'

/**
 * Calls the listener when a form is closed, but not when it goes by itself: because the session has ended, or because the
 * app begins anew, as it does in another language.
 */
export const useClosedInSession = (listener: () => void) => {
  const dispatch = useDispatch()
  useClosed(() => {
    if (dispatch((_, getState) => selectPersonId(getState()) !== null)) listener()
  })
}
