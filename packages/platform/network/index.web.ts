import type { Network, NetworkState } from './types'

export type { NetworkState }

/** Only `onLine === false` is reliable. Otherwise the internet counts as reachable, and requests show whether it is. */
const readState = (): NetworkState =>
  navigator.onLine ? { type: 'unknown', isReachable: true } : { type: 'none', isReachable: false }

export const network: Network = {
  getState: async () => readState(),
  onChange: listener => {
    const notify = () => listener(readState())
    notify()
    addEventListener('online', notify)
    addEventListener('offline', notify)
    return () => {
      removeEventListener('online', notify)
      removeEventListener('offline', notify)
    }
  },
}
