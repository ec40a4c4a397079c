import { useEffect, useState } from 'react'
import { applyFlag as applyValueOrFallback } from '../../flags/applyFlag'
import { loadLastingDrafts } from '../../storage/drafts'
import { useSelector } from '../../store/hooks'
import { selectPersonId, selectZeltoId } from '../../store/slices/user'

/**
 * Loads what the patient was writing when the app ended, once their profile is loaded. Returns whether that is done, and the screens
 * with the fields can open. If the phone doesn't answer, they open after three seconds.
 */
export const useLastingDrafts = (isProfileLoaded: boolean) => {
  const person = useSelector(selectPersonId)
  const zeltoId = useSelector(selectZeltoId)
  const [areLoaded, setLoaded] = useState(false)
  useEffect(() => {
    if (!isProfileLoaded) return
    applyValueOrFallback(loadLastingDrafts(person, zeltoId), undefined, () => setLoaded(true))
  }, [isProfileLoaded, person, zeltoId])
  return areLoaded
}
