import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { GutterView } from '@zelto/theme/GutterView'
import { type ReactNode } from 'react'
import { completeTask, fetchTasksIfNeeded } from '../../../actions/tasks'
import ErrorBox from '../../../components/notices/ErrorBox'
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

  const renderContent = (): ReactNode => {
    if (error) return <ErrorBox error={error} />
    if (!task) return isFetching && <CenteredActivityIndicator size="large" color="dark" />
    if (goal?.completionState) return null
    const Card = task.type === 'video' ? VideoTaskCard : ActionTaskCard
    return <Card key={task.id} task={task} complete={() => void dispatch(completeTask(task.id))} />
  }
  const content = allLoaded && renderContent()
  return content ? <GutterView fills={false}>{content}</GutterView> : null
}
