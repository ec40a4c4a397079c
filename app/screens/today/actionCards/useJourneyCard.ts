import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { useEffect, useRef } from 'react'
import {
  ifFinalActionInStageCongratulate as congratulateIfStageIsComplete,
  updateTreatmentJourney,
} from '../../../actions/treatmentJourney'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { navigateToTreatmentJourney } from '../../../navigation/modals'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectTreatmentJourney } from '../../../store/slices/treatmentJourney'

const openJourney = () => {
  logClickEvent(ClickableElement.TreatmentJourneyTodayCard, getCommonProperties('today_screen'))
  void navigateToTreatmentJourney()
}

interface Options {
  /** Whether the page is shown. Until then, its own data are more urgent than the journey. */
  isPageShown: boolean
  /** Whether Today has a card for the journey. */
  hasJourneyCard: boolean
}

/**
 * The treatment journey leads through stages, and each stage has actions. Returns `journeyProps`, with which the list of action
 * cards also shows a card for the journey, and `updateJourney`, which loads the journey with the progress that these actions show:
 *
 * | the actions come         | the journey is loaded                                    |
 * | ------------------------ | -------------------------------------------------------- |
 * | before the page is shown | once it is shown, and only if Today has the journey card |
 * | later                    | at once, also without a card: links can open it, too     |
 */
export const useJourneyCard = ({ isPageShown, hasJourneyCard }: Options) => {
  const dispatch = useDispatch()
  const stages = useSelector(selectTreatmentJourney)
  const pendingActions = useRef<ActionListEntry[]>(undefined)

  useEffect(() => {
    if (!isPageShown || !hasJourneyCard || !pendingActions.current) return
    void dispatch(updateTreatmentJourney(pendingActions.current))
    pendingActions.current = undefined
  }, [isPageShown, hasJourneyCard, dispatch])

  const updateJourney = (actions: ActionListEntry[]) => {
    if (isPageShown) void dispatch(updateTreatmentJourney(actions))
    else pendingActions.current = actions
  }

  const journeyProps = {
    stageList: hasJourneyCard ? stages : undefined,
    onTJCardPressed: openJourney,
    onMarkedComplete: (actionId: string) => {
      if (hasJourneyCard) dispatch(congratulateIfStageIsComplete(actionId))
    },
  }
  return { updateJourney, journeyProps }
}
