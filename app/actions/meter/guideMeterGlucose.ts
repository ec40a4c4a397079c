import { type BiomarkerReading } from '@zelto/experiences/biomarkers/BiomarkerHeader'
import { openModalIds, propsOfModal } from '@zelto/platform/navigation'
import { glucoseGuidance, navigateToBiomarkerResponseModal } from '../../navigation/biomarkerModals'
import { ZELTO_METER_SYNC_SUCCESS_MODAL_ID } from '../../navigation/screenIds'
import { dangerOfGlucose, type GlucoseDanger, type GlucoseValue } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { type RootState } from '../../store/rootReducer'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { selectDeviceSafetyFeedback } from '../../store/slices/zeltoMeter'
import { isLowValueUnsentSince } from '../readings/guideGlucose'

/** What the windows that follow a reading get: the app's own guidance its danger, and the others the value that they show. */
interface ResponseProps {
  danger?: GlucoseDanger
  glucose?: BiomarkerReading
}

/** Whether an open window asks about low glucose, or says what to do about it. */
const isLowGuidanceOpen = (state: RootState) =>
  openModalIds().some(id => {
    if (id === ZELTO_METER_SYNC_SUCCESS_MODAL_ID)
      return selectDeviceSafetyFeedback(state).some(({ key }) => /low_glucose/.test(key))
    const { danger, glucose }: ResponseProps = propsOfModal(id) ?? {}
    return danger === 'low' || glucose?.status === 'low'
  })

/**
 * Opens the app's own guidance if the value is low or above 400. Guidance for a high value says to go on with all medications,
 * which is dangerous if glucose is low by now. So it doesn't open after a later low value, or while somebody reads what to do
 * about one.
 */
export const guideMeterGlucose =
  (glucose: GlucoseValue): AsyncAction =>
  (_dispatch, getState) => {
    const danger = dangerOfGlucose(glucose.value)
    if (danger === 'none') return
    const state = getState()
    const isHarmful =
      isLowValueUnsentSince(glucose.occurred_on, selectQueuedBiomarkerReadings(state)) ||
      isLowGuidanceOpen(state)
    if (danger === 'high' && isHarmful) return
    navigateToBiomarkerResponseModal(glucoseGuidance(danger, [glucose]))
  }
