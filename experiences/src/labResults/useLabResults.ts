import { type RestClient } from '@zelto/components/context/clients'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { keyBy } from '@zelto/utils/collections'
import { type DiagnosticReport } from '@zelto/wire/labResults'
import { useMemo, useState } from 'react'
import { fetchLabResults } from './fetchLabResults'
import { buildStructuredPanels } from './model/buildStructuredPanels'
import { type StructuredPanels } from './model/LabPanel'

interface LabResults extends StructuredPanels {
  /** The reports from which the panels were made, by their ids. */
  reports: Partial<Record<string, DiagnosticReport>>
}

const NO_RESULTS: LabResults = { corePanels: [], otherPanels: [], reports: {} }

/**
 * Loads a patient's lab results for one of the periods in `yearOptions`. While another period loads, `results` still has
 * those of the period before, so that the tables don't disappear.
 */
export const useLabResults = (
  client: RestClient | undefined,
  zeltoId: string | undefined,
  period: string,
) => {
  // Memoized, since `useLoad` loads again for each new object.
  const request = useMemo(() => ({ client, zeltoId, period }), [client, zeltoId, period])
  const { data, ...loadState } = useLoad(async (): Promise<LabResults> => {
    if (!client || !zeltoId) return NO_RESULTS
    const reports = await fetchLabResults(client, zeltoId, period)
    return { ...buildStructuredPanels(reports), reports: keyBy(reports, ({ id = '' }) => id) }
  }, request)

  // `useLoad` drops its data as soon as another load begins.
  const [latest, setLatest] = useState({ zeltoId, results: NO_RESULTS })
  if (data && data !== latest.results) setLatest({ zeltoId, results: data })
  const results = latest.zeltoId === zeltoId ? latest.results : NO_RESULTS
  return { results, ...loadState }
}
