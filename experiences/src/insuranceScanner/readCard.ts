import { type InsuranceCard } from '@zelto/wire/insurance'

type GivenCard = { [Field in keyof InsuranceCard]?: string | null } | null

/** A card whose fields are all texts. What a scan couldn't read may be missing or null. */
export const readCard = (given?: GivenCard): InsuranceCard => ({
  insuranceCarrier: given?.insuranceCarrier ?? '',
  insuranceMemberId: given?.insuranceMemberId ?? '',
  insuranceGroupId: given?.insuranceGroupId ?? '',
  issueDate: given?.issueDate ?? '',
})
