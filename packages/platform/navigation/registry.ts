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

/** The component's static `options` hold from its first moment. */
export const registerComponent = (name: string, load: Load) => {
  registrations.set(name, { load })
  if (typeof load === 'object') screens.set({ ...screens.get(), [name]: load.default })
}

/** The component, once its code is there. */
export const asScreen = (screen: Screen | 'failed' | undefined) => (screen === 'failed' ? undefined : screen)

export const isRegistered = (name: string) => registrations.has(name)

/** Never rejects: what became of it is in `screens`. Asked again, it tries again only what failed. */
export const fetchScreen = (name: string): Promise<void> => {
  const registration = registrations.get(name)
  const { load } = registration ?? {}
  const known = screens.get()[name]
  if (!registration || typeof load !== 'function' || (known && known !== 'failed')) return Promise.resolve()
  const fetch = async () => {
    if (known) screens.set({ ...screens.get(), [name]: undefined })
    const arrived = await load().then(
      module => module.default,
      (error: unknown) => {
        console.warn(`The code of ${name} did not arrive`, error)
        return 'failed' as const
      },
    )
    registration.underway = undefined
    screens.set({ ...screens.get(), [name]: arrived })
  }
  return (registration.underway ??= fetch())
}

/** One after the other, so that none holds up what the person is doing. */
export const fetchAllScreens = async (pause: () => Promise<void>) => {
  for (const name of registrations.keys()) {
    if (screens.get()[name]) continue
    await pause()
    await fetchScreen(name)
  }
}
