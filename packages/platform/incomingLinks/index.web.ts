import type { IncomingLinks } from './types'

let isTaken = false

export const incomingLinks: IncomingLinks = {
  takeInitial: async listener => {
    const { pathname, search, hash } = location
    if (isTaken || pathname === '/') return
    isTaken = true
    listener(pathname + search + hash)
  },
  onLink: () => () => {},
}
