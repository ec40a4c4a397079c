/*
 * Builds the actions for the stages of the treatment journey, the actions assigned to the patient,
 * an error flag and a congratulations flag.
 */
import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { type TreatmentJourneyStage } from '@zelto/experiences/journey/TreatmentJourneyStage'
import { ActionType } from '../actionTypes'
import { creator } from '../creator'

export const setTreatmentJourney = creator(
  ActionType.SET_TREATMENT_JOURNEY,
  (stageList: TreatmentJourneyStage[]) => ({
    stageList,
  }),
)
export const setAssignedActions = creator(ActionType.SET_ASSIGNED_ACTIONS, (actions: ActionListEntry[]) => ({
  actions,
}))
/**
 * Carries a flag, not an error text, so the same action can also report that there is no error.
 */
export const treatmentJourneyError = creator(ActionType.TREATMENT_JOURNEY_ERROR, (hasError: boolean) => ({
  hasError,
}))
export const treatmentJourneyCongratulations = creator(
  ActionType.TREATMENT_JOURNEY_CONGRATULATIONS,
  (congrats: boolean) => ({ congrats }),
)
