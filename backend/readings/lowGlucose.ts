import { takesMedicineOfConcern } from '../carePlan/takesMedicineOfConcern'
import type { Person } from '../people'

/**
 * How low a glucose value is. The names are those of the API, and "dmoc" means "diabetes medicine of concern":
 *
 * - `dmoc_low_glucose`: the patient has to treat it at once.
 * - `dmoc_low_glucose_concern`: the patient takes such a medicine, and is asked for symptoms.
 * - `non_dmoc_low_glucose`: the patient takes none, and is asked for symptoms.
 */
export type LowGlucoseLevel = 'dmoc_low_glucose' | 'dmoc_low_glucose_concern' | 'non_dmoc_low_glucose'

/** Each level applies below a value in mg/dl. The first row that matches counts. */
type Levels = [level: LowGlucoseLevel, below: number][]

const WITH_MEDICINE_OF_CONCERN: Levels = [
  ['dmoc_low_glucose', 70],
  ['dmoc_low_glucose_concern', 90],
]
const OTHERS: Levels = [
  ['dmoc_low_glucose', 50],
  ['non_dmoc_low_glucose', 70],
]

/** Whether a patient has the plan "diabetes management", and not "reversal" or the one without a clinician. */
export const isOnDiabetesManagement = ({ profile }: Person) =>
  profile?.currentPlanDefinition?.name.value === 'diabetes-management'

/** Returns the level of a glucose value, whether it was typed in or synced from a meter. Undefined if the value isn't low. */
export const findLowGlucoseLevel = (person: Person, glucose: number) => {
  // To be on the safe side, everybody with this plan counts as taking a medicine of concern.
  const isOfConcern = isOnDiabetesManagement(person) || takesMedicineOfConcern(person)
  return (isOfConcern ? WITH_MEDICINE_OF_CONCERN : OTHERS).find(([, below]) => glucose < below)?.[0]
}
