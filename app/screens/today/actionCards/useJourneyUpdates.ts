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
 * Returns a function that loads the treatment journey, with the progress that these actions show:
 *
 * | the actions come         | the journey is loaded                                   |
 * | ------------------------ | ------------------------------------------------------- |
 * | before the page is shown | once it is shown, and only if Today has the journey card |
 * | later                    | at once, also without a card: links can open it, too    |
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
