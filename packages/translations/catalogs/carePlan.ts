import { catalog } from '../catalog'

export const carePlan = catalog({
  planDiabetesManagement: ['Diabetes Management Clinical', ''],
  planDiabetesManagementNonClinical: ['Diabetes Management', ''],
  planReversal: ['Reversal', ''],
  noPlan: ['No Plan', ''],
  carePlanChangeMedicationHelper: [
    'Check to make sure your medication list is accurate, including doses and instructions. If something is not correct, please reach out to your coach. Note: this list does not include any supplements you are taking.',
    'Revise que su lista de medicamentos sea correcta, incluidas las dosis y las instrucciones. Si algo no es correcto, comuníquese con su coach. Nota: esta lista no incluye los suplementos que esté tomando.',
  ],
  carePlanChangeMedicationCalloutButton: ['Message coach', 'Escribir al coach'],
  carePlanChangeMedicationPrefill: [
    'My medications in the Zelto app are not up-to-date.',
    'Mi lista de medicamentos en la aplicación de Zelto no está actualizada.',
  ],
})
