import { onHardwareBack, type ScreenProps } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { useModalScreen } from '../../navigation/screenTracking'
import { SlowLoginLoading } from './SlowLoginLoading'

/**
 * The modal during the last attempt of a slow login. The app closes it when that has ended; the phone's back button does
 * nothing.
 */
const LoadingLogin = ({ componentId }: ScreenProps) => {
  useModalScreen(componentId)
  useEffect(() => onHardwareBack(() => true), [])
  return <SlowLoginLoading />
}
LoadingLogin.options = { topBar: { visible: false } }

export default LoadingLogin
