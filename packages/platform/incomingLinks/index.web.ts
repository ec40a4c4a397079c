// Links that open the app in a browser: the address under which the page was opened. Phones have index.ts instead.

import type { IncomingLinks } from './types'

const STORAGE_KEY = 'incoming-link'

/** Storage that lasts as long as the browser's tab. Undefined if the browser blocks site data: reading it throws then. */
const tabStorage = () => {
  try {
    return sessionStorage
  } catch {
    return undefined
  }
}

let isHandled = false

export const incomingLinks: IncomingLinks = {
  handleInitialLink: async listener => {
    if (isHandled) return
    isHandled = true

    const { pathname, search, hash } = location
    const hasLink = pathname !== '/'
    // Without one, this may be a reload of a page that was opened by a link.
    const link = hasLink ? pathname + search + hash : tabStorage()?.getItem(STORAGE_KEY)
    if (!link) return

    // The link moves from the address to the storage, where `forgetInitialLink` can remove it. In the address it would stay, and each
    // reload would open it again, even for another person.
    tabStorage()?.setItem(STORAGE_KEY, link)
    history.replaceState(history.state, '', '/')
    listener(link)
  },
  forgetInitialLink: () => tabStorage()?.removeItem(STORAGE_KEY),

  // A browser opens each link as a new page.
  handleNewWindow: () => {},
  onLink: () => () => {},
}
