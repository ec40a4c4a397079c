/** Small texts under a key, kept until the app is removed. A call rejects when the device can't read or write. */
export interface KeyValueStorage {
  getItem: (key: string) => Promise<string | null>
  setItem: (key: string, value: string) => Promise<void>
  removeItem: (key: string) => Promise<void>
}
