import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type PlanDefinitionName as PlanName } from '@zelto/wire/patientUser'
import { biomarkerOf } from '../readings/biomarkers'

/** The care plans. The back end may know more of them than this app does. */
export enum PlanDefinitionName {
  DiabetesManagement = 'diabetes-management',
  DiabetesManagementNonClinical = 'diabetes-management-non-clinical',
  Reversal = 'reversal',
}

type Plan = PlanName | (string & {}) | null | undefined

export const isOnPlan = (plan: Plan) => !!plan

// Someone without a plan counts as being on each of them: combine these with isOnPlan to tell the difference.
const isOn = (name: PlanDefinitionName) => (plan: Plan) => !plan || plan === name

export const isOnReversal = isOn(PlanDefinitionName.Reversal)
export const isOnDiabetesManagement = isOn(PlanDefinitionName.DiabetesManagement)
export const isOnDiabetesManagementNonClinical = isOn(PlanDefinitionName.DiabetesManagementNonClinical)

const LABELS: Partial<Record<string, MessageDescriptor>> = {
  [PlanDefinitionName.DiabetesManagement]: messages.planDiabetesManagement,
  [PlanDefinitionName.DiabetesManagementNonClinical]: messages.planDiabetesManagementNonClinical,
  [PlanDefinitionName.Reversal]: messages.planReversal,
}

export const planDefinitionNameToLabel = (plan: Plan) =>
  intlFormatMessage(LABELS[plan ?? ''] ?? messages.noPlan)

/** Whether somebody on this plan tracks biomarkers of this type, so that they are shown. */
export const shouldFilterBiomarker = (biomarkerType: string, plan: Plan) =>
  isOnReversal(plan) || !biomarkerOf(biomarkerType)?.isOnlyForReversal
