import { type LoadState, notLoaded, onLoad } from './loadState'
import { type Creator, slice } from './slice'

interface CarePlanState<Data> extends LoadState {
  data: Data
  /** Whether a load has succeeded. A later one that fails keeps the data. */
  isLoaded: boolean
}

/**
 * Makes the reducer for one of the four parts of the care plan, which are loaded together. `read` gives the data for an
 * answer, and without one those from before the first load.
 */
export const carePlanSlice = <Answer, Data>(
  [request, success, failure]: readonly [
    Creator<object>,
    Creator<{ data: Answer | null | undefined }>,
    Creator<{ error: string }>,
  ],
  read: (answer: Answer | null | undefined) => Data,
) =>
  slice<CarePlanState<Data>>({ ...notLoaded, data: read(null), isLoaded: false }, on => {
    onLoad(on, request, failure)
    on(success, ({ data }) => ({ ...notLoaded, data: read(data), isLoaded: true }))
  })
