import { type TaskAnswer } from '@zelto/wire/tasks'
import { ActionType } from '../actionTypes'
import { creator } from '../creator'

export const loadTasksRequest = creator(ActionType.LOAD_TASKS_REQUEST)
export const loadTasksSuccess = creator(ActionType.LOAD_TASKS_SUCCESS, (data: TaskAnswer[]) => ({ data }))
export const loadTasksFailure = creator(ActionType.LOAD_TASKS_FAILURE, (error: string) => ({ error }))

// Sending a reading also completes the task that asks for it. Then `taskID` is the type of the reading.
const withTaskID = (taskID: string) => ({ taskID })

export const completeTaskRequest = creator(ActionType.COMPLETE_TASK_REQUEST, withTaskID)
export const completedTask = creator(ActionType.COMPLETE_TASK, withTaskID)
export const completeTaskFailure = creator(ActionType.COMPLETE_TASK_FAILURE, withTaskID)
