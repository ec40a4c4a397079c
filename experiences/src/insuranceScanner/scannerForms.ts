import { appendFile } from '@zelto/platform/fileTransfer'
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
  form.append('insurance_carrier', card.insuranceCarrier)
  form.append('insurance_group_id', card.insuranceGroupId)
  form.append('insurance_member_id', card.insuranceMemberId)
  return form
}
