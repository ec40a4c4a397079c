import { isRecord } from '@zelto/utils/values'
import { type InsuranceCard } from '@zelto/wire/insurance'

type GivenCard = { [Field in keyof InsuranceCard]?: string | null } | null

/** Whether an answer is what a scan gives, even if the scan couldn't read a thing. */
export const isCard = (answer: unknown) =>
  isRecord(answer) && Object.keys(readCard()).some(field => field in answer)

/** A card whose fields are all texts. What a scan couldn't read may be missing or null. */
export const readCard = (given?: GivenCard): InsuranceCard => ({
  insuranceCarrier: given?.insuranceCarrier ?? '',
  insuranceMemberId: given?.insuranceMemberId ?? '',
  insuranceGroupId: given?.insuranceGroupId ?? '',
  issueDate: given?.issueDate ?? '',
})
