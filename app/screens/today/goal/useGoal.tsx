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

  const isModalOpen = useRef(false)
  const lastClosedAt = useRef(0)
  /** The request that closing the modal has sent. It tells the back end that the goal was seen. */
  const seenRequest = useRef(Promise.resolve())
  const openModal = () => {
    if (!goal || isModalOpen.current) return
    isModalOpen.current = true
    const onDismiss = () => {
      isModalOpen.current = false
      lastClosedAt.current = Date.now()
      seenRequest.current = dispatch(recordUserHasSeenGoal())
    }
    void navigateToInfoModal({ children: <GoalModal goal={goal} />, onDismiss })
  }

  const loadGoal = async () => {
    // Closing the modal makes Today appear, which starts this load. The back end first has to know that the goal was seen, or the
    // response would open the modal again.
    await seenRequest.current
    await dispatch(fetchGoalIfNeeded())
    onLoaded()
  }
  useAppeared(() => void loadGoal())

  const isUnseen = !!goal && !goal.goalViewed
  const isTodayUncovered = useIsUsable()
  const loadedAt = useSelector(selectGoalLoadedAt)
  const openUnseenGoal = useEffectEvent(() => {
    // Until the next load, the store may still have a goal as unseen whose modal the patient has closed.
    const wasLoadedSince = loadedAt > lastClosedAt.current
    if (isUnseen && isTodayUncovered && wasLoadedSince) openModal()
  })
  useEffect(() => openUnseenGoal(), [isUnseen, isTodayUncovered, loadedAt])

  return { goal, openModal }
}
