import { type RestClient } from '@zelto/components/context/clients'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { keyBy } from '@zelto/utils/collections'
import { type DiagnosticReport } from '@zelto/wire/labResults'
import { useMemo, useState } from 'react'
import { fetchLabResults } from './fetchLabResults'
import { buildStructuredPanels } from './model/buildStructuredPanels'
import { type StructuredPanels } from './model/LabPanel'

interface Results extends StructuredPanels {
  /** The reports as they came, by their ids. */
  reports: Partial<Record<string, DiagnosticReport>>
}

const NONE: Results = { corePanels: [], otherPanels: [], reports: {} }

/**
 * Loads the results of a patient. While those of another period are loaded, the earlier ones stay on show. For another
 * patient the component has to be mounted anew.
 */
export const useLabResults = (
  client: RestClient | undefined,
  zeltoId: string | undefined,
  period: string,
) => {
  const subject = useMemo(() => ({ client, zeltoId, period }), [client, zeltoId, period])
  const { data, ...load } = useLoad(async (): Promise<Results> => {
    if (!client || !zeltoId) return NONE
    const reports = await fetchLabResults(client, zeltoId, period)
    return { ...buildStructuredPanels(reports), reports: keyBy(reports, ({ id = '' }) => id) }
  }, subject)
  // `data` is gone while the next results are loaded, and the same object between two loads.
  const [shown, setShown] = useState(NONE)
  if (data && data !== shown) setShown(data)
  return { results: shown, ...load }
}
