import { spanOfWeek } from '@zelto/utils/days'
import { takenAt } from '../readings/QueuedReading'
import { type AsyncAction } from '../store/actions'
import { addTemporaryCompletion } from '../store/creators/biomarkerActions'
import { loadBiomarkerActionsSuccess } from '../store/creators/patientActions'
import { sendingReadingsSelector } from '../store/slices/biometrics'
import { getActiveActions, windowOf } from './getActiveActions'
import { load } from './load'

export const BIOMARKER_ACTIONS_ENDPOINT = '/api/v2/actions/biomarkers'

/**
 * Loads which readings the patient was asked to take this week, such as "weight, 3 times", and how many of them the back end
 * has already received. Resolves to false if that fails.
 */
export const fetchBiomarkerActions = () => {
  const window = windowOf(spanOfWeek())
  return load({
    about: 'requested readings',
    run: api => getActiveActions(api, BIOMARKER_ACTIONS_ENDPOINT, window),
    success:
      (actions): AsyncAction =>
      (dispatch, getState) => {
        dispatch(loadBiomarkerActionsSuccess(actions, window))
        // The back end may not have received the readings yet that are being sent. They count already, so that no number goes
        // down.
        for (const reading of sendingReadingsSelector(getState()))
          dispatch(addTemporaryCompletion(reading.type, takenAt(reading)))
      },
  })
}
