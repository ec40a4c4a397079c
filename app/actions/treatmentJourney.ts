import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { markJourneyProgress } from '@zelto/experiences/journey/markJourneyProgress'
import { isStageInProgress } from '@zelto/experiences/journey/progress'
import { captureException } from '@zelto/platform/crashReporter'
import { openModalIds } from '@zelto/platform/navigation'
import { afterPress } from '@zelto/platform/pressEnd'
import { navigateToTreatmentJourney } from '../navigation/modals'
import { BEHAVIORAL_ROVIVI_SCREENER_ID, TREATMENT_JOURNEY_MODAL_ID } from '../navigation/screenIds'
import { type AsyncAction } from '../store/actions'
import {
  setAssignedActions,
  setTreatmentJourney,
  treatmentJourneyCongratulations,
  treatmentJourneyError,
} from '../store/creators/treatmentJourney'
import { selectUrlEnvironment } from '../store/slices/config'
import { selectTreatmentJourney } from '../store/slices/treatmentJourney'
import { selectPreferredLanguage } from '../store/slices/user'
import { UrlEnvironment } from '../store/urlEnvironments'
import { fetchJourneyStages } from './fetchJourneyStages'
import { sessionCheck } from './sessionCheck'

/**
 * Loads the treatment journey and marks the patient's progress in it. The progress follows from the actions that are assigned
 * to the patient: those given here, or else those of the last call.
 */
export const updateTreatmentJourney =
  (assignedActions?: ActionListEntry[]): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    dispatch(treatmentJourneyError(false))
    if (assignedActions) dispatch(setAssignedActions(assignedActions))
    const isProduction = selectUrlEnvironment(getState()) === UrlEnvironment.PRODUCTION
    try {
      const stages = await fetchJourneyStages({
        slug: isProduction ? 'treatment-journey' : 'default-journey-set',
        language: selectPreferredLanguage(getState()),
        isSameSession,
      })
      // On Today the journey's card appears above the others, whose buttons would move away under a mouse that presses them.
      await new Promise<void>(resolve => afterPress(resolve))
      if (!isSameSession()) return
      // Read only now: another call may have stored newer actions during the load.
      const latestActions = getState().treatmentJourney.assignedActions
      dispatch(setTreatmentJourney(markJourneyProgress(stages, latestActions)))
    } catch (error) {
      if (!isSameSession()) return
      captureException(new Error('Treatment Journey Fetch failed', { cause: error }))
      dispatch(treatmentJourneyError(true))
    }
    // The journey congratulates on a finished stage only until the next update. A congratulation that is already on the screen
    // still goes on to its end (`useCongratulation`).
    dispatch(treatmentJourneyCongratulations(false))
  }

/**
 * Call it with the id of each action that the patient has completed. If the action is the last one of a stage, the treatment
 * journey opens and congratulates them. The actions of a stage have an order, so the others count as done by then.
 */
export const ifFinalActionInStageCongratulate =
  (id: string): AsyncAction<void> =>
  (dispatch, getState) => {
    const stages = selectTreatmentJourney(getState())
    const finishedStage = stages.find(({ series }) => series.at(-1)?.actions.at(-1)?.id === id)
    if (!finishedStage) return

    // The back end may confirm the action long after the patient has pressed the button. The journey must not cover what they
    // have opened since then, such as a form. A questionnaire doesn't count, because it closes by itself after completing its
    // action.
    const modalIds = openModalIds().filter(modalId => modalId !== BEHAVIORAL_ROVIVI_SCREENER_ID)
    const isOtherModalOpen = modalIds.some(modalId => modalId !== TREATMENT_JOURNEY_MODAL_ID)
    if (isOtherModalOpen) return

    // The journey congratulates on the stage in progress. If somebody has courses of two stages, that may be the other one.
    const stageInProgress = stages.find(isStageInProgress) ?? finishedStage
    if (stageInProgress === finishedStage) dispatch(treatmentJourneyCongratulations(true))
    const isJourneyOpen = modalIds.length > 0
    if (!isJourneyOpen) void navigateToTreatmentJourney()
  }
