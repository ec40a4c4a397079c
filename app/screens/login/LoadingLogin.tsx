import { type ScreenProps } from '@zelto/platform/navigation'
import { useNavigationModal, useTrackScreen } from '../../navigation/screenTracking'
import { SlowLoginLoading } from './SlowLoginLoading'

/** Stands for as long as the last try of a login runs. Nobody can close it. */
const LoadingLogin = ({ componentId }: ScreenProps) => {
  useTrackScreen(componentId)
  useNavigationModal(componentId)
  return <SlowLoginLoading />
}
LoadingLogin.options = { topBar: { visible: false } }

export default LoadingLogin
