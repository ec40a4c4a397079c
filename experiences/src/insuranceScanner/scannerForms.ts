import { appendFile } from '@zelto/platform/fileTransfer'
import { trimTexts } from '@zelto/utils/texts'
import { type InsuranceCard } from '@zelto/wire/insurance'
import { type Photos } from './ScannerState'

/** The body of the request that scans the photos. Rejects if the file of a photo can't be opened. */
export const photoForm = async ({ front, back }: Photos) => {
  const form = new FormData()
  if (front) await appendFile(form, 'front', front, 'front.png', 'image/png')
  if (back) await appendFile(form, 'back', back, 'back.png', 'image/png')
  return form
}

/** The body of the request that submits the card, with the photos that were taken. Rejects like `photoForm`. */
export const submissionForm = async (photos: Photos, card: InsuranceCard) => {
  const form = await photoForm(photos)
  // Insurers don't recognise a member id with a space at its end.
  const { insuranceCarrier, insuranceGroupId, insuranceMemberId } = trimTexts(card)
  form.append('insurance_carrier', insuranceCarrier)
  form.append('insurance_group_id', insuranceGroupId)
  form.append('insurance_member_id', insuranceMemberId)
  return form
}
