import { isSameWeek, WEEK_STARTS_ON_MONDAY } from '@zelto/utils/days'
import { memo } from 'react'
import { isDoneToday } from '../../../store/completions'
import { useSelector } from '../../../store/hooks'
import { type PatientAction, getStartTime } from '../../../store/patientAction'
import { selectPatientActionById } from '../../../store/slices/patientActions'
import { HabitRow } from './HabitRow'

const isNewThisWeek = (habit: PatientAction) =>
  isSameWeek(new Date(getStartTime(habit)), Date.now(), WEEK_STARTS_ON_MONDAY)

const MemoizedHabitRow = memo(HabitRow)

interface Props {
  /** The id of the habit, which is an action to the back end. */
  patientActionId: string
  isLastActionInList: boolean
  /** Called once the back end has recorded that the habit is done. */
  onActionCompletion: (isLastOfDay: boolean) => void
}

/**
 * Shows a habit from the store as a row of the list on Today. Each load replaces all habits in the store with new objects, even
 * if nothing has changed. So the row gets single values, and only renders again if one of them is another one.
 */
export const TaskAction = ({ patientActionId, isLastActionInList, onActionCompletion }: Props) => {
  const habit = useSelector(state => selectPatientActionById(state, patientActionId))
  if (!habit) return null
  return (
    <MemoizedHabitRow
      id={patientActionId}
      title={habit.populatedTitle}
      isDone={isDoneToday(habit.completions)}
      isRecurring={!!habit.isRecurring}
      isNew={isNewThisWeek(habit)}
      frequency={habit.frequency}
      cadence={habit.cadence}
      isLastInList={isLastActionInList}
      onCompleted={onActionCompletion}
    />
  )
}
