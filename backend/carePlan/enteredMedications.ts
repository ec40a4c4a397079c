import type { Medication } from '@zelto/wire/carePlan'
import type { Person } from '../people'

/** An entry of the list of medicines in the health profile. */
type EnteredMedication = Partial<Record<'proprietaryName' | 'dosage' | 'frequency', string>>

/** The medicines that a person has entered as an applicant. Undefined for people who haven't applied in the app. */
export const enteredMedications = ({ enrollment }: Person): Medication[] | undefined => {
  if (!enrollment) return undefined
  const { haveMedications, medications } = enrollment.tasks?.roviviHistory ?? {}
  // The list stays stored if the person changes "Do you take medicines?" to "no".
  const taken = haveMedications ? ((medications ?? []) as EnteredMedication[]) : []
  return taken.map(({ proprietaryName = '', dosage = null, frequency = null }, index) => ({
    id: `entered-${index}`,
    drugName: proprietaryName,
    currentDosages: [{ dose: dosage, unit: null, frequency, additionalInstructions: null }],
  }))
}
