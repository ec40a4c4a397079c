import { registerRootComponent } from 'expo'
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
  registerRootComponent(ShellView)
}
