import { onHardwareBack, type ScreenProps } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { useModalScreen } from '../../navigation/screenTracking'
import { SlowLoginLoading } from './SlowLoginLoading'

/** Shown while a slow login is sent for the last time. The person can't close it. */
const LoadingLogin = ({ componentId }: ScreenProps) => {
  useModalScreen(componentId)
  useEffect(() => onHardwareBack(() => true), [])
  return <SlowLoginLoading />
}
LoadingLogin.options = { topBar: { visible: false } }

export default LoadingLogin
