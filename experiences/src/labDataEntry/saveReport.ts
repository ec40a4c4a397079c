import { type RestClient } from '@zelto/components/context/clients'
import { confirmInBrowser } from '@zelto/platform/confirmation'
import { type DiagnosticReport, type LabAttachment, type LabResultRequest } from '@zelto/wire/labResults'
import { fetchLabResults } from '../labResults/fetchLabResults'
import { isSameReport, isStoredCopy } from './record/contentOf'
import { mergeReports } from './record/mergeReports'
import { toRequest } from './record/toRequest'

const CONFIRM_OVERWRITE = `Somebody else has changed this lab result since you opened it. To replace their changes with yours, click "OK".`

interface Options {
  client: RestClient
  /** The patient's id. */
  zeltoId: string
  /** The stored report as it was when staff opened it. Undefined for a new report. */
  base?: DiagnosticReport
  /** The report as it is in the form now. */
  mine: DiagnosticReport
  /** Earlier versions that the form has sent without getting a response. Each of them may have been stored. */
  sent: DiagnosticReport[]
}

/** Finds the stored version of the report in the form. A new report has one if an earlier save has only lost its response. */
const findStoredReport = async ({ client, zeltoId, base, sent }: Options) => {
  const isFirstSave = !base && !sent.length
  if (isFirstSave) return undefined

  const reports = await fetchLabResults(client, zeltoId)
  if (!base) return reports.find(stored => sent.some(each => isStoredCopy({ stored, sent: each })))

  const storedReport = reports.find(({ id }) => id === base.id)
  if (!storedReport) throw new Error('The report is not among those of the patient')
  return storedReport
}

/**
 * Saves the report in the form: creates a new one, or merges the changes into the stored one. If a colleague has changed the
 * same values since staff opened the report, a dialog asks whether to replace these. If staff decline, nothing is saved.
 */
export const saveReport = async (options: Options): Promise<'saved' | 'declined'> => {
  const { client, zeltoId, base, mine, sent } = options
  const theirs = await findStoredReport(options)
  if (!theirs) {
    const request: LabResultRequest = { lab_result: toRequest(mine, zeltoId) }
    await client.post('/labs/lab_results', request)
    return 'saved'
  }

  // Without a `base`, the report was new when staff opened the form, and `theirs` is what an earlier save of this form has
  // stored. So it has no changes by colleagues that a merge would have to keep.
  const versions = { base: base ?? theirs, mine, theirs, sent }
  const merged = mergeReports(versions, 'mine')
  const hasConflict = !isSameReport(merged, mergeReports(versions, 'theirs'))
  if (hasConflict && !confirmInBrowser(CONFIRM_OVERWRITE)) return 'declined'

  const isKept = ({ url }: LabAttachment) => merged.presentedForm?.some(file => file.url === url)
  const removedFiles = (theirs.presentedForm ?? []).filter(file => file.url && !isKept(file))
  const request: LabResultRequest = {
    lab_result: toRequest(merged, zeltoId),
    ...(removedFiles.length && { removed_attachments: removedFiles }),
  }
  await client.patch(`/labs/lab_result/${encodeURIComponent(theirs.id!)}`, request)
  return 'saved'
}
