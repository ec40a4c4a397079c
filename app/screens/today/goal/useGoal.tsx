import { useAppeared, useIsUsable } from '@zelto/platform/navigation'
import { useEffect, useEffectEvent, useRef } from 'react'
import { fetchGoalIfNeeded, recordUserHasSeenGoal } from '../../../actions/goalActions'
import { navigateToInfoModal } from '../../../navigation/modals'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectGoal, selectGoalLoadedAt } from '../../../store/slices/goal'
import { GoalModal } from './GoalModal'

/**
 * Returns the patient's goal, if there is one, and a function that opens a modal with its details. The goal is loaded each time
 * Today appears, unless the stored one is fresh.
 *
 * For a goal that the patient hasn't seen yet, the modal opens by itself as soon as nothing covers Today. Closing the modal
 * tells the back end that the goal was seen. If that fails, the next load brings the goal as unseen, and the modal opens again.
 */
export const useGoal = ({ onLoaded }: { onLoaded: () => void }) => {
  const dispatch = useDispatch()
  const storedGoal = useSelector(selectGoal)
  // To patients without a goal, the back end sends one without a title.
  const goal = storedGoal?.title ? storedGoal : undefined

  /** The request that the last closed modal has sent. */
  const markingAsSeen = useRef<Promise<void>>(undefined)
  const loadGoal = async () => {
    // Closing the modal makes Today appear, which starts this load. The back end first has to know that the goal was seen, or the
    // response would open the modal again.
    await markingAsSeen.current
    await dispatch(fetchGoalIfNeeded())
    onLoaded()
  }
  useAppeared(() => void loadGoal())

  const isModalOpen = useRef(false)
  const openModal = () => {
    if (!goal || isModalOpen.current) return
    isModalOpen.current = true
    const onDismiss = () => {
      isModalOpen.current = false
      markingAsSeen.current = dispatch(recordUserHasSeenGoal())
    }
    void navigateToInfoModal({ children: <GoalModal goal={goal} />, onDismiss })
  }

  const isUnseen = !!goal && !goal.goalViewed
  const isTodayUncovered = useIsUsable()
  const loadedAt = useSelector(selectGoalLoadedAt)
  /** The `loadedAt` for which the modal has opened. It opens by itself only once for each load. */
  const shownLoad = useRef(0)
  const openUnseenGoal = useEffectEvent(openModal)
  useEffect(() => {
    if (isUnseen && isTodayUncovered && shownLoad.current !== loadedAt) openUnseenGoal()
    // Includes a load that ends while the modal is open. Otherwise the modal would open again right after it was closed.
    if (isModalOpen.current) shownLoad.current = loadedAt
  }, [isUnseen, isTodayUncovered, loadedAt])

  return { goal, openModal }
}
