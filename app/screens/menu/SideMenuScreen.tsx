import { onShellEvent, type ScreenProps, useAppeared } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { useMainScreen } from '../../navigation/screenTracking'
import { setSideMenuVisible } from '../../store/creators/appState'
import { useDispatch } from '../../store/hooks'
import { MoreMenuContents } from './MoreMenuContents'

/** The side menu of patients: the way to everything that is no tab. */
const SideMenuScreen = ({ componentId }: ScreenProps) => {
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
  return <MoreMenuContents componentId={componentId} />
}
SideMenuScreen.options = { topBar: { visible: false } }

export default SideMenuScreen
