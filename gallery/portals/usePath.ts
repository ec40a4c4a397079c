import { useSyncExternalStore } from 'react'

const subscribe = (changed: () => void) => {
  window.addEventListener('popstate', changed)
  return () => window.removeEventListener('popstate', changed)
}

/** The path of the page, which follows the browser's buttons. */
export const usePath = () => useSyncExternalStore(subscribe, () => window.location.pathname)

/** Leads to another view of the same page. */
export const goTo = (path: string) => {
  if (path === window.location.pathname) return
  window.history.pushState(null, '', path)
  window.dispatchEvent(new PopStateEvent('popstate'))
}
