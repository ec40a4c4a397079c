import { codeRecovery } from './codeRecovery'
import { observable } from './observable'
import { loadedComponents, loaders, registerComponents } from './registry'
import { withTimeout } from './withTimeout'

/** The names of the components whose code couldn't be loaded, until another attempt begins or the code arrives after all. */
export const failedComponents = observable<readonly string[]>([])

const forgetFailure = (name: string) => {
  const failed = failedComponents.get()
  if (failed.includes(name)) failedComponents.set(failed.filter(each => each !== name))
}

const runningLoads = new Map<string, Promise<void>>()

/** Loads the code of a component, unless it is loaded or loading. Never rejects: failures are in `failedComponents`. */
export const loadComponent = async (name: string) => {
  if (!loaders.has(name) || loadedComponents.get()[name]) return
  await (runningLoads.get(name) ?? startLoad(name))
}

const startLoad = (name: string) => {
  const isRetry = failedComponents.get().includes(name)
  if (isRetry) {
    codeRecovery.bypassCache()
    forgetFailure(name)
  }
  const load = tryToLoad(name).finally(() => runningLoads.delete(name))
  runningLoads.set(name, load)
  return load
}

/** A load that takes longer counts as failed. If the code arrives after all, it is used. */
const TIMEOUT_MS = 20_000

const tryToLoad = async (name: string) => {
  try {
    await withTimeout(loadCode(name), TIMEOUT_MS)
  } catch (error) {
    // An earlier load that had taken too long may have arrived meanwhile. The person uses the screen already.
    if (loadedComponents.get()[name]) return
    console.warn(`The code of ${name} could not be loaded`, error)
    failedComponents.set([...failedComponents.get(), name])
  }
}

const loadCode = async (name: string) => {
  const { default: component } = await loaders.get(name)!()
  // The loader may have registered the component itself, together with others.
  if (!loadedComponents.get()[name]) registerComponents({ [name]: component })
  forgetFailure(name)
}

/** Tries again to load a component. If that fails, too, a browser reloads the whole page. */
export const retryComponent = async (name: string) => {
  await loadComponent(name)
  if (!loadedComponents.get()[name]) await codeRecovery.reloadPage()
}

/** Loads all other components one by one, with a pause before each, so that the app stays responsive. */
export const loadAllComponents = async (pause: () => Promise<void>) => {
  for (const name of loaders.keys()) {
    if (loadedComponents.get()[name] || failedComponents.get().includes(name)) continue
    await pause()
    await loadComponent(name)
  }
}
