import { onShellEvent, type ScreenProps, useAppeared } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { setSideMenuVisible } from '../../store/creators/appState'
import { useDispatch } from '../../store/hooks'
import NotAvailableYet from '../pending/NotAvailableYet'

/** The side menu of patients. Its rows are still to be built: so far one can only log out. */
const SideMenuScreen = ({ componentId }: ScreenProps) => {
  const dispatch = useDispatch()
  useAppeared(() => void dispatch(setSideMenuVisible(true)))
  useEffect(
    () =>
      onShellEvent('disappeared', event => {
        if (event.componentId === componentId) dispatch(setSideMenuVisible(false))
      }),
    [componentId, dispatch],
  )
  return <NotAvailableYet componentId={componentId} />
}

export default SideMenuScreen
