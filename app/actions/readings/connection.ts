import { network, type NetworkState } from '@zelto/platform/network'

/**
 * Whether the phone has internet access:
 *
 * - `online`: the phone has tested that.
 * - `uncertain`: its test has failed, or hasn't ended yet. Android first reports that for each new connection. At some
 *   workplaces the test is blocked, and everything else works.
 * - `offline`: it has no connection, or an iPhone hasn't tested a new one yet.
 */
type InternetStatus = 'online' | 'uncertain' | 'offline'

/** What connects the phone to the internet, such as a Wi-Fi. */
export interface Connection {
  /** Changes when the connection is lost, is replaced by another one, or is no longer `online`. */
  id: number
  /** Such as "wifi" or "cellular". */
  type: string
  status: InternetStatus
}

let connection: Connection = { id: 0, type: 'none', status: 'offline' }

/** The phone's connection. Only up to date while `listenToInternet` is running, that is, while Today is mounted. */
export const currentConnection = () => connection

/** Whether requests that were sent over this connection may have got lost, because its id has changed since. */
export const isConnectionLost = ({ id }: Connection) => id !== connection.id

const statusOf = ({ type, isReachable }: NetworkState): InternetStatus => {
  if (isReachable) return 'online'
  // Null comes from iPhones that haven't tested the connection yet.
  const isOffline = isReachable === null || type === 'none' || type === 'unknown'
  return isOffline ? 'offline' : 'uncertain'
}

const connectionAfter = (previous: Connection, state: NetworkState): Connection => {
  const status = statusOf(state)
  const isReplaced = state.type !== previous.type
  const isWorse = previous.status === 'online' && status !== 'online'
  return { id: isReplaced || isWorse ? previous.id + 1 : previous.id, type: state.type, status }
}

/** `backOnline` is reported once, in place of `online`, when internet access returns or moves to another connection. */
export type InternetUpdate = InternetStatus | 'backOnline'

/**
 * Calls the listener now, and each time that the phone reports its connection. Returns a function that unsubscribes it. Only
 * for `ProcessBiomarkerQueue`: of two listeners, the second one would never get `backOnline`.
 */
export const listenToInternet = (listener: (update: InternetUpdate) => void) => {
  // A phone that was online before isn't back online. So the first status that is known counts as `online` only.
  let isFirstStatus = true
  return network.onChange(state => {
    const previous = connection
    connection = connectionAfter(previous, state)

    const wasOnline = previous.status === 'online' && !isConnectionLost(previous)
    const isBackOnline = connection.status === 'online' && !wasOnline && !isFirstStatus
    if (state.isReachable !== null) isFirstStatus = false
    listener(isBackOnline ? 'backOnline' : connection.status)
  })
}
