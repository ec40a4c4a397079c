import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { platformName } from '@zelto/platform/name'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { type PhysicianRecord, type PhysiciansAnswer } from '@zelto/wire/formLookups'
import { useContext, useEffect, useState } from 'react'
import { createSearchResultKey } from './createSearchResultKey'

const DEBOUNCE_MS = 300
/** How many doctors a search may return, as the query parameter `limit`. */
const RESULT_LIMIT = platformName === 'web' ? '4' : '3'

export interface PhysicianSearch {
  status: 'not started' | 'running' | 'failed' | 'done'
  physicians: readonly PhysicianRecord[]
}

const NOT_STARTED: PhysicianSearch = { status: 'not started', physicians: [] }

/**
 * Searches for doctors by name near a postal code, after a pause in typing. Returns the search for exactly this name and postal
 * code, whatever becomes of earlier ones that are still running. Results are cached, and a search that has failed is tried
 * again the next time.
 */
export const usePhysicianSearch = (postalCode = '', typedName = ''): PhysicianSearch => {
  // Keyboards of phones put a blank behind a word that they complete.
  const name = typedName.trim()
  const key = createSearchResultKey(postalCode, name)
  const { enrollmentClient } = useContext(ZeltoContextComponents)
  const [searches, setSearches] = useState<Partial<Record<string, PhysicianSearch>>>({})
  const latest = useLatest({ enrollmentClient, searches })

  useEffect(() => {
    const cached = latest.current.searches[key]
    const isNeeded = !cached || cached.status === 'failed'
    if (!postalCode || !name || !isNeeded) return

    const setSearch = (status: PhysicianSearch['status'], physicians: readonly PhysicianRecord[] = []) =>
      setSearches(others => ({ ...others, [key]: { status, physicians } }))
    const search = async () => {
      setSearch('running')
      const query = new URLSearchParams({ search: name, postal_code: postalCode, limit: RESULT_LIMIT })
      const response: PhysiciansAnswer = await latest.current.enrollmentClient!.get(`/physicians?${query}`)
      setSearch('done', Array.isArray(response.data) ? response.data : [])
    }
    const timer = setTimeout(() => void search().catch(() => setSearch('failed')), DEBOUNCE_MS)
    return () => clearTimeout(timer)
  }, [postalCode, name, key, latest])

  return searches[key] ?? NOT_STARTED
}
