import { isRecord } from '@zelto/utils/values'
import { type InsuranceCard } from '@zelto/wire/insurance'

/** The values of a form without a card. */
export const emptyCard: InsuranceCard = {
  insuranceCarrier: '',
  insuranceMemberId: '',
  insuranceGroupId: '',
  issueDate: '',
}

/** Whether a response to a scan is a card. If nothing could be read from the photos, its fields are null. */
export const isCard = (response: unknown) =>
  isRecord(response) && Object.keys(emptyCard).some(field => field in response)

type PartialCard = { [Field in keyof InsuranceCard]?: string | null }

/** Replaces the missing values of a card by empty texts, as forms need them. */
export const completeCard = (card: PartialCard | null | undefined): InsuranceCard => ({
  insuranceCarrier: card?.insuranceCarrier ?? '',
  insuranceMemberId: card?.insuranceMemberId ?? '',
  insuranceGroupId: card?.insuranceGroupId ?? '',
  issueDate: card?.issueDate ?? '',
})
