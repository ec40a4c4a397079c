import { type RestClient } from '@zelto/components/context/clients'
import { isConfirmed } from '@zelto/platform/confirmation'
import { isSame } from '@zelto/utils/values'
import { type DiagnosticReport, type LabAttachment, type LabResultRequest } from '@zelto/wire/labResults'
import { fetchLabResults } from '../labResults/fetchLabResults'
import { isStoredFrom } from './record/isStoredFrom'

const replaceSet = async (client: RestClient, set: DiagnosticReport, removed: LabAttachment[] = []) => {
  await client.patch(`/labs/lab_result/${encodeURIComponent(set.id!)}`, {
    lab_result: set,
    ...(removed.length && { removed_attachments: removed }),
  } satisfies LabResultRequest)
}

interface Save {
  client: RestClient
  zeltoId: string
  set: DiagnosticReport
  /** What was sent before, while nobody knows whether it arrived. */
  unconfirmed?: DiagnosticReport[]
}

/** Stores a new set. If it has arrived before, and only the answer was lost, that one is replaced. */
export const createSet = async ({ client, zeltoId, set, unconfirmed = [] }: Save) => {
  const stored = unconfirmed.length ? await fetchLabResults(client, zeltoId) : []
  const arrived = stored.find(each => unconfirmed.some(sent => isStoredFrom(each, sent)))
  // Its files are sent once more, too.
  if (arrived?.id) await replaceSet(client, { ...set, id: arrived.id }, arrived.presentedForm)
  else await client.post('/labs/lab_results', { lab_result: set } satisfies LabResultRequest)
}

const OVERWRITE = `Somebody else has changed this lab result since you opened it. To replace their changes with yours, click "OK".`

const findStored = async ({ client, zeltoId, set }: Save) => {
  try {
    return (await fetchLabResults(client, zeltoId)).find(({ id }) => id === set.id)
  } catch {
    return undefined
  }
}

/** Replaces a set. Gives false if it was changed in the meantime, and staff would rather keep it so. */
export const rewriteSet = async (
  save: Save & { opened: DiagnosticReport; removedAttachments?: LabAttachment[] },
) => {
  const { opened, unconfirmed = [] } = save
  const stored = await findStored(save)
  const isAsOpened = !stored || isSame(stored, opened) || unconfirmed.some(sent => isStoredFrom(stored, sent))
  if (!isAsOpened && !isConfirmed(OVERWRITE)) return false
  await replaceSet(save.client, save.set, save.removedAttachments)
  return true
}
