import { network, type NetworkState } from '@zelto/platform/network'

/** What connects the phone with the internet, such as a Wi-Fi. */
export interface Connection {
  /** Stays the same until the connection is lost or gets worse. */
  id: number
  type: string
  /**
   * Whether the internet can be reached over it. `maybe` means that the phone's own check has failed. Android says so of
   * each new connection until it has checked it, and at some workplaces only the check is blocked.
   */
  internet: 'none' | 'maybe' | 'reached'
}

let connection: Connection = { id: 0, type: 'none', internet: 'none' }

export const currentConnection = () => connection

/** Whether a connection was lost or has got worse since. What was sent over it may be lost, too. */
export const isLost = ({ id }: Connection) => id !== connection.id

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
  const id = isSameType && !isWorse ? connection.id : connection.id + 1
  connection = { id, type: state.type, internet }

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
 * Calls the listener as soon as the phone knows whether the internet is `there` or `gone`, and after each change. Gives the
 * function that ends this.
 */
export const listenToInternet = (listener: (news: InternetNews) => void) => {
  let isKnown = false
  return network.onChange(state => {
    // What is there from the start hasn't come back.
    const isBack = updateConnection(state) && isKnown
    isKnown ||= state.isReachable !== null
    if (connection.internet === 'none') listener('gone')
    else listener(isBack ? 'back' : 'there')
  })
}
