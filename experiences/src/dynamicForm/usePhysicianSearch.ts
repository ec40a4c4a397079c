import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { platformName } from '@zelto/platform/name'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { type PhysicianRecord, type PhysiciansAnswer } from '@zelto/wire/formLookups'
import { useContext, useEffect, useState } from 'react'
import { createSearchResultKey } from './createSearchResultKey'

const PAUSE_MS = 300
const LIMIT = platformName === 'web' ? '4' : '3'

type Search = 'running' | 'failed' | PhysicianRecord[]

/**
 * Searches for doctors near a postal code once the typing of their name has paused. Gives how the search for exactly these
 * stands, if there is one: others may end before or after it.
 */
export const usePhysicianSearch = (postalCode = '', typed = '') => {
  // Phones add a blank to a word that they complete.
  const name = typed.trim()
  const { enrollmentClient } = useContext(ZeltoContextComponents)
  const [searches, setSearches] = useState<Partial<Record<string, Search>>>({})
  const latest = useLatest({ enrollmentClient, searches })
  const key = createSearchResultKey(postalCode, name)
  useEffect(() => {
    const known = latest.current.searches[key]
    if (!postalCode || !name || (known && known !== 'failed')) return
    const store = (search: Search) => setSearches(others => ({ ...others, [key]: search }))
    const start = async () => {
      store('running')
      const query = new URLSearchParams({ search: name, postal_code: postalCode, limit: LIMIT })
      const answer: PhysiciansAnswer = await latest.current.enrollmentClient!.get(`/physicians?${query}`)
      store(answer.data ?? [])
    }
    const pause = setTimeout(() => void start().catch(() => store('failed')), PAUSE_MS)
    return () => clearTimeout(pause)
  }, [postalCode, name, key, latest])
  return searches[key]
}
