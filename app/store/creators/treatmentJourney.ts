import { ActionType } from '../actionTypes'
import { creator } from '../creator'

type Records = Record<string, unknown>[]

export const setTreatmentJourney = creator(ActionType.SET_TREATMENT_JOURNEY, (stageList: Records) => ({
  stageList,
}))
export const setAssignedActions = creator(ActionType.SET_ASSIGNED_ACTIONS, (actions: Records) => ({
  actions,
}))
export const treatmentJourneyError = creator(ActionType.TREATMENT_JOURNEY_ERROR, (hasError: boolean) => ({
  hasError,
}))
export const treatmentJourneyCongratulations = creator(
  ActionType.TREATMENT_JOURNEY_CONGRATULATIONS,
  (congrats: boolean) => ({ congrats }),
)
