import { onAppStateChange } from '@zelto/platform/appState'
import { useEffect } from 'react'
import { backgroundApp, foregroundApp } from '../store/creators/appState'
import { useDispatch } from '../store/hooks'

/** Keeps the store up to date on whether the person sees the app. */
export const AppStateController = () => {
  const dispatch = useDispatch()
  useEffect(() => {
    dispatch(foregroundApp())
    let isSeen = true
    return onAppStateChange(state => {
      const wasSeen = isSeen
      isSeen = state === 'active'
      if (isSeen !== wasSeen) dispatch(isSeen ? foregroundApp() : backgroundApp())
    })
  }, [dispatch])
  return null
}
