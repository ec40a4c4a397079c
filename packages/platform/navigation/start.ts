import { registerRootComponent } from 'expo'
import { Appearance, Platform } from 'react-native'
import { whenIdle } from '../idle'
import { keepFieldsAboveKeyboard } from '../scrollIntoView'
import { AppWindow } from './AppWindow'
import { onShellEvent } from './events'
import { loadAllComponents } from './loadComponent'

/**
 * Starts the app with the shell as its root component. Once the first screen is visible, the code of all others is loaded,
 * too, so that they open without a wait, and also offline.
 */
export const startShell = () => {
  const unsubscribe = onShellEvent('appeared', () => {
    unsubscribe()
    void loadAllComponents(whenIdle)
  })
  // In dark mode, texts without a colour would be white. Expo's builds for iPhones have no dark mode.
  if (Platform.OS === 'android') Appearance.setColorScheme('light')
  keepFieldsAboveKeyboard()
  registerRootComponent(AppWindow)
}
