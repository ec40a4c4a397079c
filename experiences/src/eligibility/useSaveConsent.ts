import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { type RoviviHistoryTask } from '@zelto/wire/enrollment'
import { useContext, useRef } from 'react'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { queueHistoryRequest } from '../roviviHistory/queueHistoryRequest'

/** The applicant's health history ("Rovivi history"), as the enrollment portal has it. */
export interface StoredHistory {
  roviviHistory: RoviviHistoryTask | null | undefined
  /** Whether the health history isn't complete yet. False if it couldn't be loaded: then nobody knows. */
  isHistoryOpen: boolean
}

/**
 * Returns a function that saves the consent that the insurance may pay the programme. The portal stores it as an answer of the
 * health history.
 */
export const useSaveConsent = () => {
  const context = useLatest(useContext(RoviviHistoryContext))
  /** The last consent that the portal has stored. Every page sends all answers, but the same consent goes out only once. */
  const savedConsent = useRef<unknown>(undefined)

  return async (consent: unknown, { roviviHistory: storedHistory, isHistoryOpen }: StoredHistory) => {
    if (consent === undefined || consent === savedConsent.current) return
    const aobAccepted = !!consent
    // If the health history were complete, `is_complete: false` would open it again.
    const changes = { aob_accepted: aobAccepted, ...(isHistoryOpen && { is_complete: false }) }
    const reply = await queueHistoryRequest(() => context.current.updateRoviviHistory(changes))
    if (!reply) throw new Error('The session has ended')
    savedConsent.current = consent

    // The context may have loaded the history long ago, so what the portal has stored replaces it.
    const { setRoviviHistory, roviviHistory: cachedHistory } = context.current
    setRoviviHistory?.({ ...cachedHistory, ...storedHistory, aobAccepted })
  }
}
