import { type Creator, type MergeOn } from './createReducer'

/** The progress of a load. The states of data from the back end have these fields beside the data. */
export interface LoadState {
  isFetching: boolean
  /** Why the last load has failed. */
  error: string | null
}

/** For data that is loaded again after a while (`isStale`). */
export interface FreshnessState extends LoadState {
  /** The time of the last successful load, in milliseconds since the epoch. 0 makes the data stale at once. */
  lastFetch: number
  /** True once the data may have changed at the back end. Makes the data stale, however new it is. */
  shouldUpdate: boolean
}

export const notLoaded: LoadState = { isFetching: false, error: null }
export const neverFetched: FreshnessState = { ...notLoaded, lastFetch: 0, shouldUpdate: true }

/** The state right after a successful load. */
export const loadedNow = (): FreshnessState => ({
  isFetching: false,
  error: null,
  lastFetch: Date.now(),
  shouldUpdate: false,
})

/** Whether data has to be loaded again: after a change, or when it is `freshMs` milliseconds old. */
export const isStale = ({ lastFetch, shouldUpdate }: FreshnessState, freshMs: number) =>
  shouldUpdate || Date.now() - lastFetch >= freshMs

/** Registers the changes at the start of a load and after its failure, which are the same for all data. */
export const mergeLoadState = <State extends LoadState>(
  mergeOn: MergeOn<State>,
  request: Creator<object>,
  failure: Creator<{ error: string }>,
) => {
  // The compiler can't check fields of the generic `State`, but each one has those of `LoadState`.
  const mergeLoadFieldsOn = mergeOn as unknown as MergeOn<LoadState>
  mergeLoadFieldsOn(request, () => ({ isFetching: true }))
  mergeLoadFieldsOn(failure, ({ error }) => ({ isFetching: false, error }))
}
