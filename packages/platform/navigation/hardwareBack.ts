import { BackHandler } from 'react-native'
import { goBack } from './goBack'

/** Connects the back button of Android, or that of a browser, with the shell. Returns a function that disconnects it. */
export const handleHardwareBack = () => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', goBack)
  return () => subscription.remove()
}
