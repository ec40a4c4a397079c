import { network, type NetworkState } from '@zelto/platform/network'

/**
 * Whether the internet can be reached. `maybe` means that the phone's own check has failed. Android says so of each new
 * connection until it has checked it, and at some workplaces only the check is blocked.
 */
type Internet = 'none' | 'maybe' | 'reached'

/** What connects the phone with the internet, such as a Wi-Fi. */
export interface Connection {
  /** Another number means that the connection before it was lost or got worse. */
  id: number
  type: string
  internet: Internet
}

let connection: Connection = { id: 0, type: 'none', internet: 'none' }

export const currentConnection = () => connection

/** Whether a connection was lost or has got worse since. What was sent over it may be lost, too. */
export const isLost = ({ id }: Connection) => id !== connection.id

const internetOver = ({ type, isReachable }: NetworkState): Internet => {
  if (isReachable) return 'reached'
  // An iPhone says null until it has checked a new connection.
  return isReachable === null || type === 'none' || type === 'unknown' ? 'none' : 'maybe'
}

/** The connection after the phone has told of a change. */
const connectionAfter = (before: Connection, state: NetworkState): Connection => {
  const internet = internetOver(state)
  const isWorse = before.internet === 'reached' && internet !== 'reached'
  const isSame = state.type === before.type && !isWorse
  return { id: isSame ? before.id : before.id + 1, type: state.type, internet }
}

/** `back` is the moment at which the internet is reached again, or over another connection than before. */
export type InternetNews = Internet | 'back'

/**
 * Tells the listener of the internet, now and after each change. Gives the function that ends this. Made for a single listener,
 * `ProcessBiomarkerQueue`: a second one wouldn't hear of `back`.
 */
export const listenToInternet = (listener: (news: InternetNews) => void) => {
  // What is there from the start hasn't come back.
  let isStart = true
  return network.onChange(state => {
    const before = connection
    connection = connectionAfter(before, state)
    const wasReached = before.internet === 'reached' && before.type === connection.type
    const isBack = connection.internet === 'reached' && !wasReached && !isStart
    // An iPhone says null until it knows.
    if (state.isReachable !== null) isStart = false
    listener(isBack ? 'back' : connection.internet)
  })
}
