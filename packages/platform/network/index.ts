/*
 * Asks NetInfo for the phone's connection, once or on each change, and passes both answers through
 * `toState`, which turns an undefined reachability into null.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo'
import type { Network, NetworkState } from './types'

export type { NetworkState }

const toState = ({ type, isInternetReachable }: NetInfoState): NetworkState => ({
  type,
  isReachable: isInternetReachable ?? null,
})

export const network: Network = {
  getState: async () => toState(await NetInfo.fetch()),
  onChange: listener => NetInfo.addEventListener(state => listener(toState(state))),
}
