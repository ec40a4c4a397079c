import { ACTION_DETAILS_SCREEN_ID } from '../../../../navigation/screenIds'
import { useDispatch } from '../../../../store/hooks'
import { logHabitClick } from '../logHabitClick'

/** Returns a function that logs a press on the screen with the details of this habit: see `logHabitClick`. */
export const useLogHabitClick = (habitId: string) => {
  const dispatch = useDispatch()
  return (log: Parameters<typeof logHabitClick>[0], destination?: string) =>
    dispatch(logHabitClick(log, habitId, ACTION_DETAILS_SCREEN_ID, destination))
}
