import { fetchActivityIfNeeded } from '../../actions/activity'
import { fetchGraphDataIfNeeded } from '../../actions/graphData'
import { startTransaction, TracingTransactionNames } from '../../analytics/tracing'
import { type AsyncAction } from '../../store/actions'
import { type HistorySegment } from './historySegments'

/** Loads what a page of the history shows, unless that is fresh. */
export const loadSegment =
  (segment: HistorySegment): AsyncAction<Promise<void>> =>
  async dispatch => {
    const transaction = startTransaction({ name: TracingTransactionNames.history })
    await dispatch(segment === 'daily' ? fetchActivityIfNeeded() : fetchGraphDataIfNeeded(segment))
    transaction.finish()
  }
