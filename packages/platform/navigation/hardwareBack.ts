import { BackHandler } from 'react-native'
import { goBack } from './shell'

export const handleHardwareBack = () => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', goBack)
  return () => subscription.remove()
}
