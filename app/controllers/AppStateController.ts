import { onAppStateChange } from '@zelto/platform/appState'
import { useEffect } from 'react'
import { backgroundApp, foregroundApp } from '../store/creators/appState'
import { useDispatch } from '../store/hooks'

/** Tells the store when the app moves to the foreground or to the background. */
export const AppStateController = () => {
  const dispatch = useDispatch()
  useEffect(() => {
    dispatch(foregroundApp())
    let isForegrounded = true
    return onAppStateChange(state => {
      const wasForegrounded = isForegrounded
      isForegrounded = state === 'active'
      if (isForegrounded !== wasForegrounded) dispatch(isForegrounded ? foregroundApp() : backgroundApp())
    })
  }, [dispatch])
  return null
}
