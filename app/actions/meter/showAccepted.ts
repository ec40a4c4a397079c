import { captureException } from '@zelto/platform/crashReporter'
import { type AsyncAction } from '../../store/actions'
import { invalidateAllHistory } from '../../store/creators/activity'
import { bumpMeterBiomarkersTemporarily } from '../../store/creators/biomarkerActions'
import { selectDateSynced } from '../../store/slices/zeltoMeter'
import { fetchBiomarkerActions } from '../patientActionsApi'
import { parseBiomarkersApiResponse } from './meterReadings'
import { type Accepted } from './sendEntry'
import { zeltoMeterSynced } from './storedMeter'
import { showSyncResult } from './syncResult'

interface Options {
  /** The result opens also if it has nothing to show: somebody waits for it. */
  isAwaited: boolean
  /** Guidance opens at once. */
  isLowNow: boolean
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
      const records = accepted.flatMap(({ answer }) => parseBiomarkersApiResponse(answer))
      const guidance = accepted.flatMap(({ answer }) => answer?.safety_guidance ?? [])

      // The "last sync" on Today is when readings last arrived, whenever the meter was read. Without any, the meter was paired
      // just now, and these readings are of the one before.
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
