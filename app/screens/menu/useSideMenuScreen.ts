import { onShellEvent, useAppeared } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { useMainScreen } from '../../navigation/screenTracking'
import { setSideMenuVisible } from '../../store/creators/appState'
import { useDispatch } from '../../store/hooks'

/** For the screen of a side menu: the store knows whether it is open. */
export const useSideMenuScreen = (componentId: string) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  useAppeared(() => void dispatch(setSideMenuVisible(true)))
  useEffect(
    () =>
      onShellEvent('disappeared', event => {
        if (event.componentId === componentId) dispatch(setSideMenuVisible(false))
      }),
    [componentId, dispatch],
  )
}
