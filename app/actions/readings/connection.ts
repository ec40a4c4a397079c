import { network, type NetworkState } from '@zelto/platform/network'

/**
 * What the phone reports about its internet access:
 *
 * - `online`: the phone has tested the connection.
 * - `uncertain`: the test has failed, or an Android phone hasn't finished it. Readings are sent all the same, because some
 *   workplaces block only the test.
 * - `offline`: there is no connection, or an iPhone hasn't tested it yet. Readings wait for the next report.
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

let connection: Connection = { id: 0, type: 'unknown', status: 'offline' }

/** The phone's connection. Only up to date while `listenToInternet` is running, that is, while Today is mounted. */
export const currentConnection = () => connection

/** Whether requests that were sent over this connection may have got lost, because its id has changed since. */
export const isConnectionLost = ({ id }: Connection) => id !== connection.id

/** iPhones first report null for a new connection, and the result of their test soon after. */
const isTested = ({ isReachable }: NetworkState) => isReachable !== null

const statusOf = (state: NetworkState): InternetStatus => {
  const { type, isReachable } = state
  if (isReachable) return 'online'
  const isOffline = !isTested(state) || type === 'none' || type === 'unknown'
  return isOffline ? 'offline' : 'uncertain'
}

const connectionAfter = (previous: Connection, state: NetworkState): Connection => {
  const status = statusOf(state)
  const isReplaced = state.type !== previous.type
  const isWorse = previous.status === 'online' && status !== 'online'
  return { id: isReplaced || isWorse ? previous.id + 1 : previous.id, type: state.type, status }
}

/**
 * What `listenToInternet` reports. `backOnline` takes the place of the first `online` after the phone had no internet access, or
 * had it over another connection.
 */
export type InternetUpdate = InternetStatus | 'backOnline'

/**
 * Calls the listener now, and each time that the phone reports its connection. Returns a function that unsubscribes it.
 */
export const listenToInternet = (listener: (update: InternetUpdate) => void) => {
  // Undefined until the phone has tested a connection. So the first `online` isn't reported as `backOnline`.
  let lastTested: Connection | undefined
  return network.onChange(state => {
    connection = connectionAfter(connection, state)

    const wasInterrupted = !!lastTested && (lastTested.status !== 'online' || isConnectionLost(lastTested))
    listener(connection.status === 'online' && wasInterrupted ? 'backOnline' : connection.status)

    if (isTested(state)) lastTested = connection
  })
}
