import { captureException } from '@zelto/platform/crashReporter'
import { readEach } from '@zelto/utils/readEach'
import { type AsyncAction } from '../../store/actions'
import { invalidateAllHistory } from '../../store/creators/activity'
import { bumpMeterBiomarkersTemporarily } from '../../store/creators/biomarkerActions'
import { selectDateSynced } from '../../store/slices/zeltoMeter'
import { fetchBiomarkerActions } from '../fetchBiomarkerActions'
import { zeltoMeterSynced } from './meterDates'
import { parseBiomarkersApiResponse } from './meterReadings'
import { type AcceptedBatch } from './sendBatch'
import { showSyncResult } from './syncResult'
import { addToUnreadResult } from './unreadSyncResult'

/** What the back end has responded with: the readings as it has stored them, and its guidance about them. */
const syncResultOf = (accepted: AcceptedBatch[]) => ({
  records: accepted.flatMap(({ response }) => parseBiomarkersApiResponse(response)),
  guidance: accepted.flatMap(({ response }) => readEach(response?.safety_guidance ?? [], item => item)),
})

/**
 * For a person who has logged out before the response came: shows them the result after their next login. The back end won't
 * return it again.
 */
export const keepAcceptedForOwner = (owner: string, accepted: AcceptedBatch[]) => {
  try {
    const result = syncResultOf(accepted)
    if (result.records.length || result.guidance.length) addToUnreadResult(owner, result)
  } catch (error) {
    captureException(error)
  }
}

interface Options {
  /** Whether the person is waiting for the result. It then opens at once, even if there are no new readings. */
  isAwaited: boolean
  /** Whether glucose is low now. Guidance then opens at once. */
  isLowNow: boolean
}

/**
 * Updates Today and the history after the back end has accepted readings, and shows them together with its guidance. Never
 * throws: the readings have arrived, so an error in here must not look like a failed sync.
 */
export const showAcceptedReadings =
  (accepted: AcceptedBatch[], { isAwaited, isLowNow }: Options): AsyncAction =>
  (dispatch, getState) => {
    if (!accepted.length) return
    try {
      const { records: storedReadings, guidance } = syncResultOf(accepted)

      // Readings of the person's former meter may arrive after they have paired a new one. They must not count as its first sync:
      // the next sync would take all old records of the new meter for new ones. `readMeter` notes the first sync itself.
      const wasPairedMeterSynced = !!selectDateSynced(getState())
      if (wasPairedMeterSynced) void dispatch(zeltoMeterSynced())

      // Most of Today's tiles count the new readings at once. Those for glucose at a certain time of the day follow when
      // `fetchBiomarkerActions` has loaded what the back end has counted.
      const sentReadings = accepted.flatMap(({ readings }) => readings)
      dispatch(bumpMeterBiomarkersTemporarily(sentReadings))
      if (storedReadings.length) {
        dispatch(invalidateAllHistory())
        void dispatch(fetchBiomarkerActions())
      }

      const opensAtOnce = isAwaited || (isLowNow && guidance.length > 0)
      if (storedReadings.length || guidance.length || isAwaited)
        dispatch(showSyncResult({ records: storedReadings, guidance }, { opensAtOnce }))
    } catch (error) {
      captureException(error)
    }
  }
