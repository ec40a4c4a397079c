import { type LoadState, notLoaded, onLoad } from './loadState'
import { type Creator, slice } from './slice'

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
  slice<LoadState & { data: Data }>({ ...notLoaded, data: read(null) }, on => {
    onLoad(on, request, failure)
    on(success, ({ data }) => ({ ...notLoaded, data: read(data) }))
  })
