export interface NetworkState {
  /** The type of connection, such as "wifi" or "cellular", "none" if there is none, or "unknown". */
  type: string
  /** Whether the internet can be reached; null if unknown. */
  isReachable: boolean | null
}

export interface Network {
  getState: () => Promise<NetworkState>
  /** Calls the listener with the current state and on each change. Returns a function that unsubscribes it. */
  onChange: (listener: (state: NetworkState) => void) => () => void
}
