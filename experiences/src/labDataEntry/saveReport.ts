import { type RestClient } from '@zelto/components/context/clients'
import { confirmInBrowser } from '@zelto/platform/confirmation'
import { type DiagnosticReport, type LabAttachment, type LabResultRequest } from '@zelto/wire/labResults'
import { fetchLabResults } from '../labResults/fetchLabResults'
import { isSameReport, isStoredFrom } from './record/contentOf'
import { mergeReports } from './record/mergeReports'
import { toRequest } from './record/toRequest'

const OVERWRITE = `Somebody else has changed this lab result since you opened it. To replace their changes with yours, click "OK".`

interface Save {
  client: RestClient
  /** Of the patient. */
  zeltoId: string
  /** The stored report as it was opened. A new one has none. */
  base?: DiagnosticReport
  /** The report as it stands in the form. */
  mine: DiagnosticReport
  /** What was sent before without an answer. */
  sent: DiagnosticReport[]
}

/**
 * Stores what staff have entered. If a colleague has changed the same since the report was opened, staff are asked:
 * "declined" means that they would rather keep what is stored.
 *
 * | report in the form                | among the stored ones | what happens                   |
 * | --------------------------------- | --------------------- | ------------------------------ |
 * | new                               | isn't looked for      | it is added                    |
 * | new, after a save without answer  | isn't there           | it is added                    |
 * | new, after a save without answer  | is there              | the stored one is replaced     |
 * | opened                            | is there              | the changes are put into it    |
 * | opened                            | isn't there any more  | an error                       |
 */
export const saveReport = async ({
  client,
  zeltoId,
  base,
  mine,
  sent,
}: Save): Promise<'saved' | 'declined'> => {
  const isFirstTry = !base && !sent.length
  const reports = isFirstTry ? [] : await fetchLabResults(client, zeltoId)
  const hasArrived = (stored: DiagnosticReport) => sent.some(each => isStoredFrom(each, stored))
  const theirs = reports.find(stored => (base ? stored.id === base.id : hasArrived(stored)))
  if (!theirs) {
    if (base) throw new Error('The report is not among those of the patient')
    await client.post('/labs/lab_results', {
      lab_result: toRequest(mine, zeltoId),
    } satisfies LabResultRequest)
    return 'saved'
  }

  // A new report that has arrived is as it was sent from here: nobody else has changed it since, so it is its own base.
  // `sent` tells the same of corrections that have arrived.
  const versions = { base: base ?? theirs, mine, theirs, sent }
  const merged = mergeReports(versions, 'mine')
  // Where both have changed the same thing, it matters who has the last word.
  const isDisputed = !isSameReport(merged, mergeReports(versions, 'theirs'))
  if (isDisputed && !confirmInBrowser(OVERWRITE)) return 'declined'

  const isKept = ({ url }: LabAttachment) => merged.presentedForm?.some(file => file.url === url)
  const removed = (theirs.presentedForm ?? []).filter(file => file.url && !isKept(file))
  await client.patch(`/labs/lab_result/${encodeURIComponent(theirs.id!)}`, {
    lab_result: toRequest(merged, zeltoId),
    ...(removed.length && { removed_attachments: removed }),
  } satisfies LabResultRequest)
  return 'saved'
}
