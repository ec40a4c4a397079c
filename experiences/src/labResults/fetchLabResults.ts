import { type RestClient } from '@zelto/components/context/clients'
import { type DiagnosticReport } from '@zelto/wire/labResults'
import { getIssuedDate } from './model/yearOptions'

/** Loads the reports of a patient. `period` is a value of `yearOptions`; by default all reports are loaded. */
export const fetchLabResults = async (
  client: RestClient,
  zeltoId: string,
  period = '0',
): Promise<DiagnosticReport[]> => {
  const since = getIssuedDate(period)
  const reports: unknown = await client.get(
    `/labs/lab_results?zelto_id=${encodeURIComponent(zeltoId)}${since ? `&issued_since_date=${since}` : ''}`,
  )
  if (!Array.isArray(reports)) throw new Error('The response isn’t a list of lab results')
  return reports
}
