import { type Creator, type On } from './slice'

/** How far a load has come. Slices that the back end fills have these fields beside their data. */
export interface LoadState {
  isFetching: boolean
  error: string | null
}

/** Of data that is loaded again after a while. */
export interface FreshnessState extends LoadState {
  /** The time of the last successful load, in milliseconds since the epoch. */
  lastFetch: number
  /** Something has changed at the back end, so the next check loads again. */
  shouldUpdate: boolean
}

export const notLoaded: LoadState = { isFetching: false, error: null }
export const neverFetched: FreshnessState = { ...notLoaded, lastFetch: 0, shouldUpdate: true }

export const loadedNow = (): FreshnessState => ({
  isFetching: false,
  error: null,
  lastFetch: Date.now(),
  shouldUpdate: false,
})

export const isStale = ({ lastFetch, shouldUpdate }: FreshnessState, freshMs: number) =>
  shouldUpdate || Date.now() - lastFetch >= freshMs

/** The start and the failure of a load, which are the same in all these slices. */
export const onLoad = <State extends LoadState>(
  on: On<State>,
  request: Creator<object>,
  failure: Creator<{ error: string }>,
) => {
  const onAny = on as unknown as On<LoadState>
  onAny(request, () => ({ isFetching: true }))
  onAny(failure, ({ error }) => ({ isFetching: false, error }))
}
