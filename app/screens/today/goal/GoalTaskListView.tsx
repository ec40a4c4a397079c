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

/** The first open task of the patient's goal. */
export const GoalTaskListView = ({ allLoaded, ...section }: SectionProps) => {
  const dispatch = useDispatch()
  useSectionLoad(section, () => dispatch(fetchTasksIfNeeded()))
  const goal = useSelector(selectGoal)
  const [task] = useSelector(selectGoalTasks)
  const isFetching = useSelector(selectIsFetchingTasks)
  const error = useSelector(selectTasksError)
  const tryAgain = () => void dispatch(fetchTasks())
  // The page's refresh loads the tasks, too, so only the store knows of every failure.
  useAppeared(() => {
    if (error && !isFetching) tryAgain()
  })

  const renderContent = (): ReactNode => {
    if (!task && isFetching) return <SectionSpinner />
    if (!task) return error && <SectionNotLoaded title={error} tryAgain={tryAgain} />
    if (goal?.completionState) return null
    const Card = task.type === 'video' ? VideoTaskCard : ActionTaskCard
    return <Card key={task.id} task={task} complete={() => void dispatch(completeTask(task.id))} />
  }
  const content = allLoaded && renderContent()
  return content ? <GutterView fills={false}>{content}</GutterView> : null
}
