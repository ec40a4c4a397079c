import { type ActionWindow } from '../actionDays'
import { ActionType } from '../actionTypes'
import { creator } from '../creator'
import { type PatientAction, type PatientActionCompletion } from '../patientAction'

/** `meta` says which record or which days the payload is for. */
const withMeta = <Payload, Meta>(payload: Payload, meta: Meta) => ({ payload, meta })

export const loadPatientActionsSuccess = creator(
  ActionType.LOAD_PATIENT_ACTIONS_SUCCESS,
  withMeta<PatientAction[], ActionWindow>,
)
export const loadPatientActionDetailsSuccess = creator(
  ActionType.LOAD_PATIENT_ACTION_DETAILS_SUCCESS,
  withMeta<PatientAction, string>,
)
export const completePatientActionSuccess = creator(
  ActionType.COMPLETE_PATIENT_ACTION_SUCCESS,
  withMeta<PatientActionCompletion, string>,
)
/** The payload is the id, `meta` the `dayKey` of today. */
export const endPatientActionSuccess = creator(
  ActionType.END_PATIENT_ACTION_SUCCESS,
  withMeta<string, string>,
)
export const loadBiomarkerActionsSuccess = creator(
  ActionType.LOAD_BIOMARKER_ACTIONS_SUCCESS,
  withMeta<PatientAction[], ActionWindow>,
)
