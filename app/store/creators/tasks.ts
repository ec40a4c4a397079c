import { ActionType } from '../actionTypes'
import { creator } from '../creator'

export const completedTask = creator(ActionType.COMPLETE_TASK, (taskID: string) => ({ taskID }))
