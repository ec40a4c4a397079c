import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { BIOMARKERS } from '../../readings/biomarkers'
import { PlanDefinitionName } from '../../store/plans'

const { DiabetesManagement, DiabetesManagementNonClinical } = PlanDefinitionName

/**
 * The readings that patients with this plan can enter, in their order from the bottom of the menu. An unknown plan has all of
 * them.
 */
export const menuItems = (plan: string | null | undefined) => {
  const isDiabetesManagement = plan === DiabetesManagement || plan === DiabetesManagementNonClinical
  return Object.entries(BIOMARKERS)
    .map(([kind, biomarker]) => ({ kind: kind as Biomarker, isOnlyForReversal: false, ...biomarker }))
    .filter(({ isOnlyForReversal }) => !isOnlyForReversal || !isDiabetesManagement)
}
