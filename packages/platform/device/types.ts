/** What the back end and external services are told about the app and its device. */
export interface DeviceInfo {
  /** The app's version, including a suffix such as "-debug" or "-stage". */
  version: string
  buildNumber: string
  model: string
  systemVersion: string
  /** In bytes. Null if it isn't known, as in browsers. */
  totalMemory: number | null
  bundleId: string
  /** An id of the device that stays the same whenever the app starts. */
  getUniqueId: () => Promise<string>
  /** The IANA name of the device's current time zone. */
  getTimeZone: () => string
}
