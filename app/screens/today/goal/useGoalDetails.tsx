import { useIsUsable } from '@zelto/platform/navigation'
import { useEffect, useEffectEvent, useRef } from 'react'
import { recordUserHasSeenGoal } from '../../../actions/goalActions'
import { navigateToInfoModal } from '../../../navigation/modals'
import { useDispatch, useSelector } from '../../../store/hooks'
import { type GoalRecord, selectGoalLoadedAt } from '../../../store/slices/goal'
import { GoalModal } from './GoalModal'

/**
 * Opens the details of the goal: when asked to, and by itself after each load that brings a goal which the patient hasn't
 * seen, as soon as nothing lies over Today.
 */
export const useGoalDetails = (goal: GoalRecord | undefined) => {
  const dispatch = useDispatch()
  const isUsable = useIsUsable()
  const loadedAt = useSelector(selectGoalLoadedAt)
  const isOpen = useRef(false)
  /** The newest load after which the details were on show. */
  const shownAfter = useRef(0)
  /** Ends once the back end knows that the goal was seen. A load before that would bring it as unseen again. */
  const recorded = useRef<Promise<void>>(undefined)

  const open = () => {
    if (!goal || isOpen.current) return
    isOpen.current = true
    const onDismiss = () => {
      isOpen.current = false
      recorded.current = dispatch(recordUserHasSeenGoal())
    }
    void navigateToInfoModal({ children: <GoalModal goal={goal} />, onDismiss })
  }

  const openUnseen = useEffectEvent(open)
  const isUnseen = !!goal && !goal.goalViewed
  useEffect(() => {
    if (isUnseen && isUsable && shownAfter.current !== loadedAt) openUnseen()
    if (isOpen.current) shownAfter.current = loadedAt
  }, [isUnseen, isUsable, loadedAt])
  return { open, recorded }
}
