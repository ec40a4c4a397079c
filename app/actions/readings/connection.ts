import { network, type NetworkState } from '@zelto/platform/network'

/** What connects the phone with the internet, such as a Wi-Fi. */
export interface Connection {
  type: string
  /**
   * Whether the internet can be reached over it. `maybe` means that the phone's own check has failed. Android says so of
   * each new connection until it has checked it, and at some workplaces only the check is blocked.
   */
  internet: 'none' | 'maybe' | 'reached'
}

let connection: Connection = { type: 'none', internet: 'none' }

/**
 * The connection that the phone has now. It stays the same object until it is lost or gets worse. So a request was sent over
 * a connection that is still there if this gives the same object before and after it.
 */
export const currentConnection = () => connection

const internetOver = ({ type, isReachable }: NetworkState): Connection['internet'] => {
  if (isReachable) return 'reached'
  // An iPhone says null until it has checked a new connection.
  return isReachable === null || type === 'none' || type === 'unknown' ? 'none' : 'maybe'
}

/** Notes what the phone says. Gives whether the internet is reached now, and wasn't before over this connection. */
const updateConnection = (state: NetworkState) => {
  const internet = internetOver(state)
  const isSameType = state.type === connection.type
  const wasReached = isSameType && connection.internet === 'reached'
  const isWorse = wasReached && internet !== 'reached'
  if (isSameType && !isWorse) connection.internet = internet
  else connection = { type: state.type, internet }
  return internet === 'reached' && !wasReached
}

/** What the phone has just told of the internet. */
export type InternetNews =
  /** It can't be reached. */
  | 'gone'
  /** It may be reached, or is there as before. */
  | 'there'
  /** It has just come back, or is reached over another connection than before. */
  | 'back'

/**
 * Calls the listener with the state of the internet, and again after each change. As long as the phone has known of none,
 * nothing can have come `back`. Gives the function that ends this.
 */
export const listenToInternet = (listener: (news: InternetNews) => void) => {
  let isKnown = false
  return network.onChange(state => {
    const isBack = updateConnection(state) && isKnown
    isKnown ||= state.isReachable !== null
    if (connection.internet === 'none') listener('gone')
    else listener(isBack ? 'back' : 'there')
  })
}
