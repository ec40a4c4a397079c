import { useSyncExternalStore } from 'react'

const START = { page: 'colours', at: '', find: '', messages: '', language: 'en', size: 'normal' }
export type Address = typeof START

const subscribe = (changed: () => void) => {
  window.addEventListener('hashchange', changed)
  return () => window.removeEventListener('hashchange', changed)
}
const readAddress = () => window.location.hash.slice(1)

/** The address says what is shown, so that it can be passed on: #page=buttons&language=es */
export const useAddress = (): Address => ({
  ...START,
  ...Object.fromEntries(new URLSearchParams(useSyncExternalStore(subscribe, readAddress))),
})

export const linkTo = (address: Partial<Address>) => `#${new URLSearchParams(address)}`

/** Shows something else while a person types, who doesn't want to go back letter by letter. */
export const replaceAddress = (address: Partial<Address>) => {
  window.history.replaceState(null, '', linkTo(address))
  window.dispatchEvent(new Event('hashchange'))
}
