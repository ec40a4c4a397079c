/** Stores short texts until the app is removed. Calls reject if the device can't read or write them. */
export interface KeyValueStorage {
  getItem: (key: string) => Promise<string | null>
  setItem: (key: string, value: string) => Promise<void>
  removeItem: (key: string) => Promise<void>
}
