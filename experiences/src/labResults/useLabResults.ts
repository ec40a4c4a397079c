import { type RestClient } from '@zelto/components/context/clients'
import { useLastDefined } from '@zelto/ui-kit/hooks/useLastDefined'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { keyBy } from '@zelto/utils/collections'
import { type DiagnosticReport } from '@zelto/wire/labResults'
import { useMemo } from 'react'
import { useReturnToTab } from '../staffViews/useReturnToTab'
import { fetchLabResults } from './fetchLabResults'
import { buildStructuredPanels } from './model/buildStructuredPanels'
import { type StructuredPanels } from './model/LabPanel'

interface LabResults extends StructuredPanels {
  /** The patient whose results these are. */
  zeltoId?: string
  /** The reports from which the panels were made, by their ids. */
  reports: Partial<Record<string, DiagnosticReport>>
}

const NO_RESULTS: LabResults = { corePanels: [], otherPanels: [], reports: {} }

/**
 * Loads a patient's lab results for one of the periods in `yearOptions`. While another period loads, `results` still has
 * those of the period before, so that the tables don't disappear.
 *
 * Each return to the tab loads them again. `isLoading` and `hasFailed` don't tell of that, since the tables stay as they are.
 */
export const useLabResults = (
  client: RestClient | undefined,
  zeltoId: string | undefined,
  period: string,
) => {
  // Memoized, since `useLoad` loads again for each new object.
  const request = useMemo(() => ({ client, zeltoId, period }), [client, zeltoId, period])
  const { data, isLoading, hasFailed, tryAgain } = useLoad(async (): Promise<LabResults> => {
    if (!client || !zeltoId) return { ...NO_RESULTS, zeltoId }
    const reports = await fetchLabResults(client, zeltoId, period)
    return { ...buildStructuredPanels(reports), zeltoId, reports: keyBy(reports, ({ id = '' }) => id) }
  }, request)
  useReturnToTab(tryAgain)

  const lastResults = useLastDefined(data)
  // Results of one patient must never appear on the page of another one.
  const results = lastResults?.zeltoId === zeltoId ? lastResults : undefined
  return {
    results: results ?? NO_RESULTS,
    isLoading: isLoading && !data,
    hasFailed: hasFailed && !data,
    /** Whether the results are those of an earlier load, because the last one has failed. */
    isOutdated: hasFailed && !!data,
    tryAgain,
  }
}
