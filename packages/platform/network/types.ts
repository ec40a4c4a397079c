export interface NetworkState {
  /** How the device is connected, such as "wifi" or "cellular"; "none" when it isn't, "unknown" while that is open. */
  type: string
  /** Whether the internet answers; null while that isn't known. */
  isReachable: boolean | null
}

export interface Network {
  getState: () => Promise<NetworkState>
  /** Calls the listener with the state as it is and at each change; the answer ends that. */
  onChange: (listener: (state: NetworkState) => void) => () => void
}
