import type { IncomingLinks } from './types'

const KEY = 'incoming-link'

/** Lasts as long as the tab. Reading it throws if the browser blocks site data. */
const tabStorage = () => {
  try {
    return sessionStorage
  } catch {
    return undefined
  }
}

let isTaken = false

export const incomingLinks: IncomingLinks = {
  takeInitial: async listener => {
    if (isTaken) return
    isTaken = true
    const { pathname, search, hash } = location
    const link = pathname === '/' ? tabStorage()?.getItem(KEY) : pathname + search + hash
    if (!link) return
    tabStorage()?.setItem(KEY, link)
    history.replaceState(history.state, '', '/')
    listener(link)
  },
  startWindow: () => {},
  forgetInitial: () => tabStorage()?.removeItem(KEY),
  onLink: () => () => {},
}
