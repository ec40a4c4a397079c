import { captureException } from '@zelto/platform/crashReporter'
import { readEach } from '@zelto/utils/readEach'
import { getUnread } from '../../storage/unreadGuidance'
import { type AsyncAction } from '../../store/actions'
import { invalidateAllHistory } from '../../store/creators/activity'
import { bumpMeterBiomarkersTemporarily } from '../../store/creators/biomarkerActions'
import { selectDateSynced } from '../../store/slices/zeltoMeter'
import { fetchBiomarkerActions } from '../fetchBiomarkerActions'
import { valueOfItem } from '../readings/guidanceToRead'
import { changeGuidance } from '../readings/showGuidance'
import { addSyncResult, setAnswer } from '../readings/unreadChanges'
import { zeltoMeterSynced } from './meterDates'
import { keyOf, parseBiomarkersApiResponse } from './meterReadings'
import { type AcceptedBatch } from './sendBatch'

/**
 * Adds what the back end has responded with to what the owner of the meter has to read: the readings as it has stored them, and its
 * guidance about them. If the owner has logged out before the response came, it opens after their next login: the back end won't return
 * it again. Never throws.
 */
export const keepAcceptedForOwner = (
  owner: string,
  accepted: AcceptedBatch[],
  { isAwaited = false } = {},
) => {
  if (!accepted.length) return
  try {
    const records = accepted.flatMap(({ response }) => parseBiomarkersApiResponse(response))
    const guidance = accepted.flatMap(({ response }) =>
      readEach(response?.safety_guidance ?? [], item => item),
    )
    const sentValues = accepted.flatMap(({ readings }) => readings).map(keyOf)
    const guidedValues = guidance.map(item => valueOfItem(item, getUnread(owner).values))
    changeGuidance(
      owner,
      // First all of them, then those for which there is guidance.
      setAnswer(sentValues, 'nothing'),
      setAnswer(guidedValues, 'guidance'),
      addSyncResult({ records, guidance, isAwaited }),
    )
  } catch (error) {
    captureException(error)
  }
}

/**
 * Updates Today and the history after the back end has accepted readings. Never throws: the readings have arrived, so an error in here
 * must not look like a failed sync.
 */
export const showAcceptedReadings =
  (accepted: AcceptedBatch[]): AsyncAction =>
  (dispatch, getState) => {
    if (!accepted.length) return
    try {
      // Readings of the person's former meter may arrive after they have paired a new one. They must not count as its first sync:
      // the next sync would take all old records of the new meter for new ones. `readMeter` notes the first sync itself.
      const wasPairedMeterSynced = !!selectDateSynced(getState())
      if (wasPairedMeterSynced) void dispatch(zeltoMeterSynced())

      // Most of Today's tiles count the new readings at once. Those for glucose at a certain time of the day follow when
      // `fetchBiomarkerActions` has loaded what the back end has counted.
      const sentReadings = accepted.flatMap(({ readings }) => readings)
      dispatch(bumpMeterBiomarkersTemporarily(sentReadings))
      if (accepted.some(({ response }) => parseBiomarkersApiResponse(response).length)) {
        dispatch(invalidateAllHistory())
        void dispatch(fetchBiomarkerActions())
      }
    } catch (error) {
      captureException(error)
    }
  }
