import { ACTION_DETAILS_SCREEN_ID } from '../../../../navigation/screenIds'
import { useDispatch } from '../../../../store/hooks'
import { logHabitClick } from '../logHabitClick'

/** Logs a press on the details of a habit. */
export const useLog = (habitId: string) => {
  const dispatch = useDispatch()
  return (log: Parameters<typeof logHabitClick>[0], destination?: string) =>
    dispatch(logHabitClick(log, habitId, ACTION_DETAILS_SCREEN_ID, destination))
}
