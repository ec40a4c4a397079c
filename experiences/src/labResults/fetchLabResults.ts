import { type RestClient } from '@zelto/components/context/clients'
import { type DiagnosticReport } from '@zelto/wire/labResults'
import { getIssuedDate } from './model/yearOptions'

/** Loads the reports of a patient for one of the periods in `yearOptions`, or all of them. */
export const fetchLabResults = async (
  client: RestClient,
  zeltoId: string,
  period = '0',
): Promise<DiagnosticReport[]> => {
  const since = getIssuedDate(period)
  const reports: unknown = await client.get(
    `/labs/lab_results?zelto_id=${encodeURIComponent(zeltoId)}${since ? `&issued_since_date=${since}` : ''}`,
  )
  if (!Array.isArray(reports)) throw new Error('The answer is no list of lab results')
  return reports
}
