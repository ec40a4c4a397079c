import { RECENT_SEARCHES_KEY } from '@zelto/experiences/assistant/recentSearchesKey'
import { storage } from '@zelto/platform/storage'
import { messageForLogs } from '../api/apiError'

export type ClientStoreResult<Value = void> =
  | { result: 'success'; value?: Value }
  | { result: 'failure'; error: string }

/** Turns a failure into a result. */
const toResult = async <Value>(work: () => Promise<Value>): Promise<ClientStoreResult<Value>> => {
  try {
    return { result: 'success', value: await work() }
  } catch (error) {
    return { result: 'failure', error: messageForLogs(error) }
  }
}

/**
 * Access to the phone's key-value storage for shared packages, which also run in the web portals and know only this interface.
 * The functions never reject, except for `logout`.
 */
export const clientStoreMobile = () => {
  const get = (key: string) => toResult(async () => (await storage.getItem(key)) ?? undefined)
  const set = (key: string, text: string) => toResult(() => storage.setItem(key, text))
  const remove = (key: string) => toResult(() => storage.removeItem(key))
  return {
    get,
    set,
    remove,
    getJSONObject: <Value>(key: string) =>
      toResult(async () => {
        const text = await storage.getItem(key)
        return text ? (JSON.parse(text) as Value) : undefined
      }),
    setJSONObject: (key: string, value: unknown) =>
      toResult(async () => storage.setItem(key, JSON.stringify(value))),
    // The interface has a function for each kind of value. On a phone, both are stored as texts.
    removeJSONObject: remove,
    /** Part of the interface. A phone has nothing to do at a login. */
    login: async () => {},
    /** Removes the data that must not stay for the next person. */
    logout: () => storage.removeItem(RECENT_SEARCHES_KEY),
  }
}
