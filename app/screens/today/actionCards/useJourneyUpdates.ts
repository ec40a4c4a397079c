import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { useEffect, useRef } from 'react'
import { updateTreatmentJourney } from '../../../actions/treatmentJourney'
import { useDispatch } from '../../../store/hooks'

interface Options {
  /** Whether the page is shown. Until then, its own data are more urgent than the journey. */
  isPageShown: boolean
  /** Whether Today has a card for the journey. */
  hasJourneyCard: boolean
}

/**
 * Returns a function that loads the treatment journey, with the progress that these actions show. Actions that are passed
 * before the page is shown stay pending, and are used once it is, but only if there is a card for the journey. Later ones are
 * always used, because links can open the journey even without a card.
 */
export const useJourneyUpdates = ({ isPageShown, hasJourneyCard }: Options) => {
  const dispatch = useDispatch()
  const pendingActions = useRef<ActionListEntry[]>(undefined)

  useEffect(() => {
    if (!isPageShown || !hasJourneyCard || !pendingActions.current) return
    void dispatch(updateTreatmentJourney(pendingActions.current))
    pendingActions.current = undefined
  }, [isPageShown, hasJourneyCard, dispatch])

  return (actions: ActionListEntry[]) => {
    if (isPageShown) void dispatch(updateTreatmentJourney(actions))
    else pendingActions.current = actions
  }
}
