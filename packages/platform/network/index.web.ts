import type { Network, NetworkState } from './types'

export type { NetworkState }

/** A browser knows for certain only that it is offline; online counts as reachable, and requests tell the rest. */
const read = (): NetworkState =>
  navigator.onLine ? { type: 'unknown', isReachable: true } : { type: 'none', isReachable: false }

export const network: Network = {
  getState: async () => read(),
  onChange: listener => {
    const tell = () => listener(read())
    tell()
    addEventListener('online', tell)
    addEventListener('offline', tell)
    return () => {
      removeEventListener('online', tell)
      removeEventListener('offline', tell)
    }
  },
}
