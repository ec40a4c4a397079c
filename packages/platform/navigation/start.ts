import { registerRootComponent } from 'expo'
import { Appearance, Platform, StatusBar } from 'react-native'
import { whenIdle } from '../idle'
import { onShellEvent } from './events'
import { fetchAllScreens } from './registry'
import { ShellView } from './ShellView'

/**
 * Hands the screen to the shell. Once the first page stands, the code of all other screens is fetched too, so that
 * they open at once, and without a network.
 */
export const startShell = () => {
  const end = onShellEvent('appeared', () => {
    end()
    void fetchAllScreens(whenIdle)
  })
  // Clock and battery stand on light backgrounds.
  StatusBar.setBarStyle('dark-content')
  // In the system's dark mode texts without a colour of their own would turn white. iOS has its light look by the configuration.
  if (Platform.OS === 'android') Appearance.setColorScheme('light')
  registerRootComponent(ShellView)
}
