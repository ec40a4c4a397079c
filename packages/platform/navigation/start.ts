import { registerRootComponent } from 'expo'
import { onShellEvent } from './events'
import { fetchAllScreens } from './registry'
import { ShellView } from './ShellView'

const idle = () =>
  new Promise<void>(resolve => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => resolve(), { timeout: 2000 })
    else setTimeout(resolve, 100)
  })

/**
 * Hands the screen to the shell. Once the first page stands, the code of all other screens is fetched too, so that
 * they open at once, and without a network.
 */
export const startShell = () => {
  const end = onShellEvent('appeared', () => {
    end()
    void fetchAllScreens(idle)
  })
  registerRootComponent(ShellView)
}
