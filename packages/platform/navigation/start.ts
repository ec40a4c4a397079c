import { registerRootComponent } from 'expo'
import { Appearance, Platform } from 'react-native'
import { whenIdle } from '../idle'
import { keepFieldsAboveKeyboard } from '../scrollIntoView'
import { AppWindow } from './AppWindow'
import { onShellEvent } from './events'
import { fetchAllScreens } from './registry'

/**
 * Renders the shell as the root of the app. Once the first screen is visible, the code of all others is loaded too, so
 * that they open at once, and also offline.
 */
export const startShell = () => {
  const unsubscribe = onShellEvent('appeared', () => {
    unsubscribe()
    void fetchAllScreens(whenIdle)
  })
  // In dark mode, texts without a colour would be white. iOS builds are light by default.
  if (Platform.OS === 'android') Appearance.setColorScheme('light')
  keepFieldsAboveKeyboard()
  registerRootComponent(AppWindow)
}
