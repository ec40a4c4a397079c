import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { BIOMARKERS } from '../../readings/biomarkers'
import { PlanDefinitionName } from '../../store/plans'

const { DiabetesManagement, DiabetesManagementNonClinical } = PlanDefinitionName

/** The readings that the menu offers, from the lowest to the highest. A plan that the app doesn't know has all of them. */
export const menuItems = (plan: string | null | undefined) => {
  const isDiabetesManagement = plan === DiabetesManagement || plan === DiabetesManagementNonClinical
  return Object.entries(BIOMARKERS)
    .map(([kind, biomarker]) => ({ kind: kind as Biomarker, isOnlyForReversal: false, ...biomarker }))
    .filter(({ isOnlyForReversal }) => !isOnlyForReversal || !isDiabetesManagement)
}
