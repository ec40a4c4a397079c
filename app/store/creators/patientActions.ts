import { type ActionWindow } from '../actionDays'
import { ActionType } from '../actionTypes'
import { creator } from '../creator'
import { type PatientAction, type PatientActionCompletion } from '../patientAction'

/** `window` is the time for which the actions were requested. */
const loadedActions = (actions: PatientAction[], window: ActionWindow) => ({ actions, window })

/** The habits. */
export const loadPatientActionsSuccess = creator(ActionType.LOAD_PATIENT_ACTIONS_SUCCESS, loadedActions)
/** The readings that the patient was asked to take. */
export const loadBiomarkerActionsSuccess = creator(ActionType.LOAD_BIOMARKER_ACTIONS_SUCCESS, loadedActions)

export const loadPatientActionDetailsSuccess = creator(
  ActionType.LOAD_PATIENT_ACTION_DETAILS_SUCCESS,
  (action: PatientAction, actionId: string) => ({ action, actionId }),
)
export const completePatientActionSuccess = creator(
  ActionType.COMPLETE_PATIENT_ACTION_SUCCESS,
  (completion: PatientActionCompletion, actionId: string) => ({ completion, actionId }),
)
/** The patient has ended a habit today. `today` is the `dayKey` of this day. */
export const endPatientActionSuccess = creator(
  ActionType.END_PATIENT_ACTION_SUCCESS,
  (actionId: string, today: string) => ({ actionId, today }),
)
