import { RECENT_SEARCHES_KEY } from '@zelto/experiences/assistant/recentSearchesKey'
import { storage } from '@zelto/platform/storage'
import { messageForLogs } from '../api/apiError'

export type ClientStoreResult<Value = void> =
  | { result: 'success'; value?: Value }
  | { result: 'failure'; error: string }

const attempt = async <Value>(work: () => Promise<Value>): Promise<ClientStoreResult<Value>> => {
  try {
    return { result: 'success', value: await work() }
  } catch (error) {
    return { result: 'failure', error: messageForLogs(error) }
  }
}

/** A key-value store for packages that also run outside this app. Only `logout` can reject. */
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
