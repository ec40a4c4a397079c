import { BIOMARKER_ACTIONS_ORDER } from '../../../readings/biomarkerActions'
import { type PatientAction } from '../../../store/patientAction'
import { shouldFilterBiomarker } from '../../../store/plans'

const positionOf = ({ type }: PatientAction) => BIOMARKER_ACTIONS_ORDER.indexOf(type)

/**
 * Returns the actions that have a tile on Today: those that ask for readings now, and whose type belongs to the patient's plan.
 * They are in the order of the tiles, in which types that the app doesn't know come first.
 */
export const getShownActions = (actions: PatientAction[], plan: string | null | undefined) => {
  const asksForReadings = ({ frequency }: PatientAction) => (frequency ?? 0) > 0
  // Despite its name, `shouldFilterBiomarker` is true for the types that belong to the plan.
  const isInPlan = ({ type }: PatientAction) => shouldFilterBiomarker(type, plan)
  return actions
    .filter(action => asksForReadings(action) && isInPlan(action))
    .sort((a, b) => positionOf(a) - positionOf(b))
}
