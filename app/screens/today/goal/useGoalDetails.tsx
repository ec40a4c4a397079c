import { useIsUsable } from '@zelto/platform/navigation'
import { useEffect, useEffectEvent, useRef } from 'react'
import { recordUserHasSeenGoal } from '../../../actions/goalActions'
import { navigateToInfoModal } from '../../../navigation/modals'
import { useDispatch, useSelector } from '../../../store/hooks'
import { type GoalRecord, selectGoalLoadedAt } from '../../../store/slices/goal'
import { GoalModal } from './GoalModal'

/**
 * Opens a modal with the details of the patient's goal. `openModal` does so when the patient presses the goal. A goal that they
 * haven't seen yet opens by itself, once after each load, as soon as nothing covers Today.
 *
 * Closing the modal tells the back end that the goal was seen. Await `markedAsSeen.current` before loading the goal again:
 * an earlier load would still return it as unseen, and the modal would open once more.
 */
export const useGoalDetails = (goal: GoalRecord | undefined) => {
  const dispatch = useDispatch()
  const isTodayUncovered = useIsUsable()
  const loadedAt = useSelector(selectGoalLoadedAt)

  const isModalOpen = useRef(false)
  const markedAsSeen = useRef<Promise<void>>(undefined)
  /** The `loadedAt` of the last load whose goal was shown. */
  const shownLoad = useRef(0)

  const openModal = () => {
    if (!goal || isModalOpen.current) return
    isModalOpen.current = true
    const onDismiss = () => {
      isModalOpen.current = false
      markedAsSeen.current = dispatch(recordUserHasSeenGoal())
    }
    void navigateToInfoModal({ children: <GoalModal goal={goal} />, onDismiss })
  }

  const openUnseenGoal = useEffectEvent(openModal)
  const isUnseen = !!goal && !goal.goalViewed
  useEffect(() => {
    if (isUnseen && isTodayUncovered && shownLoad.current !== loadedAt) openUnseenGoal()
    // Also for a load that ends while the modal is open: closing it must not open it again.
    if (isModalOpen.current) shownLoad.current = loadedAt
  }, [isUnseen, isTodayUncovered, loadedAt])

  return { openModal, markedAsSeen }
}
