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

interface Rewrite extends Save {
  opened: DiagnosticReport
  removedAttachments?: LabAttachment[]
  /** Writes the set with what a colleague has stored since. */
  mergeWith: (stored: DiagnosticReport) => { merged?: DiagnosticReport; isDisputed: boolean }
}

/**
 * Replaces a set. Gives false if a colleague has changed the same in the meantime, and staff would rather keep that. Fails if
 * nobody knows whether it was changed.
 */
export const rewriteSet = async (save: Rewrite) => {
  const { client, zeltoId, set, opened, unconfirmed = [] } = save
  const stored = (await fetchLabResults(client, zeltoId)).find(({ id }) => id === set.id)
  if (!stored) throw new Error('The set is not among those of the patient')
  const isAsOpened = isSame(stored, opened) || unconfirmed.some(sent => isStoredFrom(stored, sent))
  const { merged, isDisputed } = isAsOpened ? { merged: set, isDisputed: false } : save.mergeWith(stored)
  if ((isDisputed || !merged) && !isConfirmed(OVERWRITE)) return false
  await replaceSet(client, merged ?? set, save.removedAttachments)
  return true
}
