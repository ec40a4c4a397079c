import { BackHandler } from 'react-native'
import { goBack } from './shell'

export const followHardwareBack = () => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', goBack)
  return () => subscription.remove()
}
