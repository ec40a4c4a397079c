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

// Each of these is also true without a plan. Combine it with `isOnPlan` where that matters.
const isOn = (name: PlanDefinitionName) => (plan: Plan) => !plan || plan === name

export const isOnReversal = isOn(PlanDefinitionName.Reversal)
export const isOnDiabetesManagement = isOn(PlanDefinitionName.DiabetesManagement)
export const isOnDiabetesManagementNonClinical = isOn(PlanDefinitionName.DiabetesManagementNonClinical)

const LABELS: Partial<Record<string, MessageDescriptor>> = {
  [PlanDefinitionName.DiabetesManagement]: messages.planDiabetesManagement,
  [PlanDefinitionName.DiabetesManagementNonClinical]: messages.planDiabetesManagementNonClinical,
  [PlanDefinitionName.Reversal]: messages.planReversal,
}

/** The name of a plan to show, or "No Plan" if the app doesn't know it. */
export const planDefinitionNameToLabel = (plan: Plan) =>
  intlFormatMessage(LABELS[plan ?? ''] ?? messages.noPlan)

/** Whether the app shows this type of biomarker to somebody on this plan. Some types are only for the reversal plan. */
export const shouldFilterBiomarker = (biomarkerType: string, plan: Plan) =>
  isOnReversal(plan) || !biomarkerOf(biomarkerType)?.isOnlyForReversal
