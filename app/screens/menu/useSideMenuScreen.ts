import { onShellEvent, useAppeared } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { useMainScreen } from '../../navigation/screenTracking'
import { setSideMenuVisible } from '../../store/creators/appState'
import { useDispatch } from '../../store/hooks'

/** For the screen of a side menu. Keeps the store informed of whether the menu is open. */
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
