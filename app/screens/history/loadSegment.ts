import { fetchActivityIfNeeded } from '../../actions/activityActions'
import { fetchGraphDataIfNeeded } from '../../actions/graphData'
import { startTransaction, TracingTransactionNames } from '../../analytics/tracing'
import { type AsyncAction } from '../../store/actions'
import { type HistorySegment } from './historySegments'

/** Loads the data of one page of the history, unless they are fresh or being loaded. If a preload fails, the person gets no alert. */
export const loadSegment =
  (segment: HistorySegment, { isPreload = false } = {}): AsyncAction<Promise<void>> =>
  async dispatch => {
    const transaction = startTransaction({ name: TracingTransactionNames.history })
    await dispatch(
      segment === 'daily' ? fetchActivityIfNeeded() : fetchGraphDataIfNeeded(segment, !isPreload),
    )
    transaction.finish()
  }
