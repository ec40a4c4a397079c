import { captureException } from '@zelto/platform/crashReporter'
import { type AsyncAction } from '../../store/actions'
import { invalidateAllHistory } from '../../store/creators/activity'
import { bumpMeterBiomarkersTemporarily } from '../../store/creators/biomarkerActions'
import { selectDateSynced } from '../../store/slices/zeltoMeter'
import { fetchBiomarkerActions } from '../fetchBiomarkerActions'
import { parseBiomarkersApiResponse } from './meterReadings'
import { type AcceptedBatch } from './sendBatch'
import { zeltoMeterSynced } from './storedMeter'
import { addToUnreadResult, showSyncResult } from './syncResult'

/** The readings that the back end has stored, and its guidance about them. */
const syncResultOf = (accepted: AcceptedBatch[]) => ({
  records: accepted.flatMap(({ response }) => parseBiomarkersApiResponse(response)),
  guidance: accepted.flatMap(({ response }) => response?.safety_guidance ?? []),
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
export const showAccepted =
  (accepted: AcceptedBatch[], { isAwaited, isLowNow }: Options): AsyncAction =>
  (dispatch, getState) => {
    if (!accepted.length) return
    try {
      const { records, guidance } = syncResultOf(accepted)

      // Today shows when readings last arrived. Without a date the paired meter has never been read, so these readings are from
      // the person's former meter.
      const hasReadPairedMeter = !!selectDateSynced(getState())
      if (hasReadPairedMeter) void dispatch(zeltoMeterSynced())
      dispatch(bumpMeterBiomarkersTemporarily(accepted.flatMap(({ readings }) => readings)))
      if (records.length) {
        dispatch(invalidateAllHistory())
        // `bumpMeterBiomarkersTemporarily` leaves out Today's tiles for glucose at a certain time of the day. Only the back end
        // can count readings for these.
        void dispatch(fetchBiomarkerActions())
      }

      const opensAtOnce = isAwaited || (isLowNow && guidance.length > 0)
      if (records.length || guidance.length || isAwaited)
        dispatch(showSyncResult({ records, guidance }, { opensAtOnce }))
    } catch (error) {
      captureException(error)
    }
  }
