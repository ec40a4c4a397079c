import type { Medication } from '@zelto/wire/carePlan'
import type { Person } from '../people'

/** As the health profile has them. */
type Told = Partial<Record<'proprietaryName' | 'dosage' | 'frequency', string>>

/** The medicines that somebody has told of as an applicant. Undefined for people who never were one here. */
export const toldMedications = ({ enrollment }: Person): Medication[] | undefined => {
  if (!enrollment) return undefined
  const { haveMedications, medications } = enrollment.tasks?.roviviHistory ?? {}
  // The list stays when the answer before it becomes a "no".
  const taken = haveMedications ? ((medications ?? []) as Told[]) : []
  return taken.map(({ proprietaryName = '', dosage = null, frequency = null }, index) => ({
    id: `told-${index}`,
    drugName: proprietaryName,
    currentDosages: [{ dose: dosage, unit: null, frequency, additionalInstructions: null }],
  }))
}
