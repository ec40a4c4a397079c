import { codeRenewal } from './codeRenewal'
import { observable } from './observable'
import type { Screen } from './types'

interface ScreenModule {
  default: Screen
}
/** A screen's code comes when it is first shown; small pieces, such as buttons of a bar, are given as they are. */
type Load = (() => Promise<ScreenModule>) | ScreenModule

interface Registration {
  load: Load
  underway?: Promise<void>
}
const registrations = new Map<string, Registration>()

/** The screens whose code has arrived, and those whose code didn't. */
export const screens = observable<Record<string, Screen | 'failed' | undefined>>({})

const settle = (name: string, screen: Screen | 'failed' | undefined) =>
  screens.set({ ...screens.get(), [name]: screen })

/** The component's static `options` hold from its first moment. */
export const registerComponent = (name: string, load: Load) => {
  registrations.set(name, { load })
  if (typeof load === 'object') settle(name, load.default)
}

/** The component, once its code is there. */
export const asScreen = (screen: Screen | 'failed' | undefined) => (screen === 'failed' ? undefined : screen)

export const isRegistered = (name: string) => registrations.has(name)

/** How long a person waits before being told that nothing comes. What comes later is shown all the same. */
const PATIENCE_MS = 20_000

const fetchCode = (name: string, load: () => Promise<ScreenModule>) =>
  new Promise<void>(resolve => {
    const end = (arrived: Screen | 'failed') => {
      clearTimeout(timer)
      if (!asScreen(screens.get()[name])) settle(name, arrived)
      resolve()
    }
    const timer = setTimeout(end, PATIENCE_MS, 'failed')
    load().then(
      module => end(module.default),
      (error: unknown) => {
        console.warn(`The code of ${name} did not arrive`, error)
        end('failed')
      },
    )
  })

/** Never rejects: what became of it is in `screens`. Asked again, it tries again only what failed. */
export const fetchScreen = (name: string): Promise<void> => {
  const registration = registrations.get(name)
  const { load } = registration ?? {}
  const known = screens.get()[name]
  if (!registration || typeof load !== 'function' || asScreen(known)) return Promise.resolve()
  if (known === 'failed') {
    registration.underway = undefined
    codeRenewal.changeAddresses()
    settle(name, undefined)
  }
  return (registration.underway ??= fetchCode(name, load))
}

/** For a person who was told that a screen didn't come. If asking again is in vain too, only a new page can help. */
export const retryScreen = async (name: string) => {
  await fetchScreen(name)
  if (screens.get()[name] === 'failed') await codeRenewal.reloadPage()
}

/** One after the other, so that none holds up what the person is doing. */
export const fetchAllScreens = async (pause: () => Promise<void>) => {
  for (const name of registrations.keys()) {
    if (screens.get()[name]) continue
    await pause()
    await fetchScreen(name)
  }
}
