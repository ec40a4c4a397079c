import { takesMedicineOfConcern } from '../carePlan/takesMedicineOfConcern'
import type { Person } from '../people'

/**
 * How low a glucose value is. The patient either has to treat it at once, or is asked for symptoms first. With a "medicine of
 * concern", such as insulin, low glucose is more dangerous.
 */
export type LowGlucoseLevel = 'treatNow' | 'askWithMedicineOfConcern' | 'askWithoutMedicineOfConcern'

/** Each level applies below a value in mg/dl. The first row that matches counts. */
type Levels = [level: LowGlucoseLevel, below: number][]

const WITH_MEDICINE_OF_CONCERN: Levels = [
  ['treatNow', 70],
  ['askWithMedicineOfConcern', 90],
]
const OTHERS: Levels = [
  ['treatNow', 50],
  ['askWithoutMedicineOfConcern', 70],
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
