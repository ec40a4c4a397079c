import { type ScreenProps } from '@zelto/platform/navigation'
import { useModalScreen } from '../../navigation/screenTracking'
import { SlowLoginLoading } from './SlowLoginLoading'

/** Stands for as long as the last try of a login runs. Nobody can close it. */
const LoadingLogin = ({ componentId }: ScreenProps) => {
  useModalScreen(componentId)
  return <SlowLoginLoading />
}
LoadingLogin.options = { topBar: { visible: false } }

export default LoadingLogin
