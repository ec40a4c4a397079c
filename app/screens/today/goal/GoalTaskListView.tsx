import { useAppeared } from '@zelto/platform/navigation'
import { GutterView } from '@zelto/theme/GutterView'
import { type ReactNode } from 'react'
import { completeTask, fetchTasks, fetchTasksIfNeeded } from '../../../actions/taskActions'
import { SectionNotLoaded } from '../../../components/notices/SectionNotLoaded'
import { SectionSpinner } from '../../../components/notices/SectionSpinner'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectGoal } from '../../../store/slices/goal'
import { selectGoalTasks, selectIsFetchingTasks, selectTasksError } from '../../../store/slices/tasks'
import { type SectionProps, useSectionLoad } from '../useSectionLoad'
import { ActionTaskCard } from './ActionTaskCard'
import { VideoTaskCard } from './VideoTaskCard'

/**
 * The section of Today with the tasks for the patient's goal. Shows only the first one; the next one follows when that is
 * completed.
 */
export const GoalTaskListView = ({ allLoaded, lastRefreshedAt, doneLoading }: SectionProps) => {
  const dispatch = useDispatch()
  const goal = useSelector(selectGoal)
  const [task] = useSelector(selectGoalTasks)
  const isFetching = useSelector(selectIsFetchingTasks)
  const error = useSelector(selectTasksError)

  useSectionLoad({ load: () => dispatch(fetchTasksIfNeeded()), loadKey: lastRefreshedAt, doneLoading })
  const tryAgain = () => void dispatch(fetchTasks())
  // Tasks are also loaded elsewhere, for example after one was completed, so the error in the store may come from there.
  useAppeared(() => {
    if (error && !isFetching) tryAgain()
  })

  const renderContent = (): ReactNode => {
    if (!task && isFetching) return <SectionSpinner />
    // If there is a task from an earlier load, it stays, and no error is shown.
    if (!task) return error && <SectionNotLoaded title={error} tryAgain={tryAgain} />
    const hasGoalEnded = !!goal?.completionState
    if (hasGoalEnded) return null
    const Card = task.type === 'video' ? VideoTaskCard : ActionTaskCard
    return <Card key={task.id} task={task} complete={() => void dispatch(completeTask(task.id))} />
  }
  const content = allLoaded && renderContent()
  return content ? <GutterView fills={false}>{content}</GutterView> : null
}
