import { fetchActivityIfNeeded } from '../../actions/activityActions'
import { fetchGraphDataIfNeeded } from '../../actions/graphData'
import { startTransaction, TracingTransactionNames } from '../../analytics/tracing'
import { type AsyncAction } from '../../store/actions'
import { type HistorySegment } from './historySegments'

/** Loads what a page of the history shows, unless that is fresh. What nobody has asked for fails without an alert. */
export const loadSegment =
  (segment: HistorySegment, isAhead = false): AsyncAction<Promise<void>> =>
  async dispatch => {
    const transaction = startTransaction({ name: TracingTransactionNames.history })
    await dispatch(segment === 'daily' ? fetchActivityIfNeeded() : fetchGraphDataIfNeeded(segment, !isAhead))
    transaction.finish()
  }
