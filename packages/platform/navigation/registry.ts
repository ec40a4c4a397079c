import { codeRecovery } from './codeRecovery'
import { observable } from './observable'
import type { Screen } from './types'

interface ScreenModule {
  default: Screen
}
interface Registration {
  /** Absent if the code came with the registration. */
  load?: () => Promise<ScreenModule>
  loading?: Promise<void>
}
const registrations = new Map<string, Registration>()

/** The loaded screens by name, or 'failed' if a screen's code couldn't be loaded. */
export const screens = observable<Record<string, Screen | 'failed' | undefined>>({})

const setScreen = (name: string, screen: Screen | 'failed' | undefined) =>
  screens.set({ ...screens.get(), [name]: screen })

/** Registers components by their names. */
export const registerComponents = (components: Record<string, Screen>) => {
  for (const name of Object.keys(components)) registrations.set(name, {})
  screens.set({ ...screens.get(), ...components })
}

/** Registers a component whose code is loaded when it is first shown. */
export const registerComponent = (name: string, load: () => Promise<ScreenModule>) => {
  registrations.set(name, { load })
}

/** The component, or undefined if its code is not loaded. */
export const asScreen = (screen: Screen | 'failed' | undefined) => (screen === 'failed' ? undefined : screen)

export const isRegistered = (name: string) => registrations.has(name)

/** After this time an error is shown. If the code is loaded later, the screen is still shown. */
const LOAD_TIMEOUT_MS = 20_000

const loadCode = (name: string, load: () => Promise<ScreenModule>) =>
  new Promise<void>(resolve => {
    const finish = (result: Screen | 'failed') => {
      clearTimeout(timer)
      if (!asScreen(screens.get()[name])) setScreen(name, result)
      resolve()
    }
    const timer = setTimeout(finish, LOAD_TIMEOUT_MS, 'failed')
    load().then(
      module => finish(module.default),
      (error: unknown) => {
        console.warn(`The code of ${name} did not arrive`, error)
        finish('failed')
      },
    )
  })

/** Loads a screen's code if that hasn't been started yet or has failed. Never rejects: the result is in `screens`. */
export const fetchScreen = (name: string): Promise<void> => {
  const registration = registrations.get(name)
  const screen = screens.get()[name]
  if (!registration?.load || asScreen(screen)) return Promise.resolve()
  if (screen === 'failed') {
    registration.loading = undefined
    codeRecovery.changeAddresses()
    setScreen(name, undefined)
  }
  return (registration.loading ??= loadCode(name, registration.load))
}

/** Tries again to load a screen after an error was shown. If that fails too, only reloading the page can help. */
export const retryScreen = async (name: string) => {
  await fetchScreen(name)
  if (screens.get()[name] === 'failed') await codeRecovery.reloadPage()
}

/** Loads all screens one by one, with a pause before each, so that the app stays responsive. */
export const fetchAllScreens = async (pause: () => Promise<void>) => {
  for (const name of registrations.keys()) {
    if (screens.get()[name]) continue
    await pause()
    await fetchScreen(name)
  }
}
