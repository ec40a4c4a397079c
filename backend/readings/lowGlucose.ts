import { takesMedicineOfConcern } from '../carePlan/takesMedicineOfConcern'
import type { Person } from '../people'

/**
 * What low glucose calls for, by the names that the app knows: to treat it at once, or to ask for symptoms. "dmoc" is a
 * diabetes medicine of concern.
 */
export type LowGlucose = 'dmoc_low_glucose' | 'dmoc_low_glucose_concern' | 'non_dmoc_low_glucose'

/** Each holds below a value in mg/dl. The first that fits is taken. */
type Levels = [level: LowGlucose, below: number][]

const WITH_MEDICINE_OF_CONCERN: Levels = [
  ['dmoc_low_glucose', 70],
  ['dmoc_low_glucose_concern', 90],
]
const OTHERS: Levels = [
  ['dmoc_low_glucose', 50],
  ['non_dmoc_low_glucose', 70],
]

export const isOnDiabetesManagement = ({ profile }: Person) =>
  profile?.currentPlanDefinition?.name.value === 'diabetes-management'

/** The same for values that were typed in and for those of a meter. Undefined if the value isn't low. */
export const lowGlucoseOf = (person: Person, glucose: number) => {
  // On that plan everybody is guided like this, to be on the safe side.
  const isOfConcern = isOnDiabetesManagement(person) || takesMedicineOfConcern(person)
  return (isOfConcern ? WITH_MEDICINE_OF_CONCERN : OTHERS).find(([, below]) => glucose < below)?.[0]
}
