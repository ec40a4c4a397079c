import type { Medication } from '@zelto/wire/carePlan'
import type { PlanDefinitionName } from '@zelto/wire/patientUser'
import type { Say } from '../language'
import type { Person } from '../people'
import { enteredMedications } from './enteredMedications'

const metformin = (say: Say, dose: string): Medication => ({
  id: 'metformin',
  drugName: say('Metformin', 'Metformina'),
  currentDosages: [
    {
      dose,
      unit: 'mg',
      frequency: say('2x per day', '2 veces al día'),
      additionalInstructions: say('With breakfast and dinner', 'Con el desayuno y la cena'),
    },
  ],
})

/** The medicines of the sample patients on each plan. */
const makePrescribed = (say: Say): Record<PlanDefinitionName, Medication[]> => ({
  reversal: [metformin(say, '500')],
  'diabetes-management': [metformin(say, '1000')],
  'diabetes-management-non-clinical': [],
})

/** A patient's medicines: those that they have entered as an applicant, or else those of the sample patients. */
export const medicationsOf = (person: Person, say: Say) =>
  enteredMedications(person) ??
  makePrescribed(say)[person.profile?.currentPlanDefinition?.name.value ?? 'reversal']
