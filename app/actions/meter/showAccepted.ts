import { captureException } from '@zelto/platform/crashReporter'
import { type AsyncAction } from '../../store/actions'
import { invalidateAllHistory } from '../../store/creators/activity'
import { bumpMeterBiomarkersTemporarily } from '../../store/creators/biomarkerActions'
import { selectDateSynced } from '../../store/slices/zeltoMeter'
import { fetchBiomarkerActions } from '../fetchBiomarkerActions'
import { parseBiomarkersApiResponse } from './meterReadings'
import { type Accepted } from './sendEntry'
import { zeltoMeterSynced } from './storedMeter'
import { keepSyncResult, showSyncResult } from './syncResult'

interface Options {
  /** Somebody waits for the result. So it opens at once, even if nothing was new. */
  isAwaited: boolean
  /** Glucose is low now. So guidance opens at once, too. */
  isLowNow: boolean
}

const resultOf = (accepted: Accepted[]) => ({
  records: accepted.flatMap(({ answer }) => parseBiomarkersApiResponse(answer)),
  guidance: accepted.flatMap(({ answer }) => answer?.safety_guidance ?? []),
})

/** For whoever has logged out before the answer came: nothing is sent again, so they read it when they are back. */
export const keepAccepted = (owner: string, accepted: Accepted[]) => {
  try {
    const result = resultOf(accepted)
    if (result.records.length || result.guidance.length) keepSyncResult(owner, result)
  } catch (error) {
    captureException(error)
  }
}

/**
 * Shows what the back end has made of the records that it has accepted. It has them now, so an error in here is only
 * reported.
 */
export const showAccepted =
  (accepted: Accepted[], { isAwaited, isLowNow }: Options): AsyncAction =>
  (dispatch, getState) => {
    if (!accepted.length) return
    try {
      const { records, guidance } = resultOf(accepted)

      // Today tells when readings last arrived, also if they were read earlier. Without such a date this meter was never read,
      // and they are from the one before.
      if (selectDateSynced(getState())) void dispatch(zeltoMeterSynced())
      dispatch(bumpMeterBiomarkersTemporarily(accepted.flatMap(({ readings }) => readings)))
      if (records.length) {
        dispatch(invalidateAllHistory())
        // Tiles for glucose at a certain time are only counted by the back end.
        void dispatch(fetchBiomarkerActions())
      }

      const isUrgent = isLowNow && guidance.length > 0
      if (records.length || guidance.length || isAwaited)
        dispatch(showSyncResult({ records, guidance }, isAwaited || isUrgent))
    } catch (error) {
      captureException(error)
    }
  }
