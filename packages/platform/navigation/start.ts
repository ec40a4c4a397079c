import { registerRootComponent } from 'expo'
import { Appearance, Platform, StatusBar } from 'react-native'
import { whenIdle } from '../idle'
import { onShellEvent } from './events'
import { fetchAllScreens } from './registry'
import { ShellView } from './ShellView'

/**
 * Renders the shell as the root of the app. Once the first screen is visible, the code of all others is loaded too, so
 * that they open at once, and also offline.
 */
export const startShell = () => {
  const unsubscribe = onShellEvent('appeared', () => {
    unsubscribe()
    void fetchAllScreens(whenIdle)
  })
  // The status bar has a light background.
  StatusBar.setBarStyle('dark-content')
  // In dark mode, texts without a colour would be white. iOS builds are light by default.
  if (Platform.OS === 'android') Appearance.setColorScheme('light')
  registerRootComponent(ShellView)
}
