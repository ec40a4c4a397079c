import { storage } from '@zelto/platform/storage'
import { errorMessage } from '../api/apiError'

export type ClientStoreResult<Value = void> =
  | { result: 'success'; value?: Value }
  | { result: 'failure'; error: string }

/** What the assistant's search was asked last. */
export const RECENT_SEARCHES_KEY = 'assistantLastSearches'

const attempt = async <Value>(work: () => Promise<Value>): Promise<ClientStoreResult<Value>> => {
  try {
    return { result: 'success', value: await work() }
  } catch (error) {
    return { result: 'failure', error: errorMessage(error) }
  }
}

/** Small records on this device, for packages that also run elsewhere. Only `logout` can fail. */
export const clientStoreMobile = () => {
  const get = (key: string) => attempt(async () => (await storage.getItem(key)) ?? undefined)
  const set = (key: string, text: string) => attempt(() => storage.setItem(key, text))
  const remove = (key: string) => attempt(() => storage.removeItem(key))
  return {
    get,
    set,
    remove,
    getJSONObject: <Value>(key: string) =>
      attempt(async () => {
        const text = await storage.getItem(key)
        return text ? (JSON.parse(text) as Value) : undefined
      }),
    setJSONObject: (key: string, value: unknown) =>
      attempt(async () => storage.setItem(key, JSON.stringify(value))),
    removeJSONObject: remove,
    login: async () => {},
    logout: () => storage.removeItem(RECENT_SEARCHES_KEY),
  }
}
