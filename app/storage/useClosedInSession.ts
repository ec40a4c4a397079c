import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from '../store/hooks'
import { selectPersonId } from '../store/slices/user'

/** Calls the listener when a form is closed, but not when it goes because the session has ended. */
export const useClosedInSession = (listener: () => void) => {
  const dispatch = useDispatch()
  const close = useEffectEvent(listener)
  useEffect(
    () => () => {
      if (dispatch((_, getState) => selectPersonId(getState()) !== null)) close()
    },
    [dispatch],
  )
}
