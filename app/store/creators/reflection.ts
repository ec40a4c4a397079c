import { ActionType } from '../actionTypes'
import { creator } from '../creator'

export const submitReflectionRequest = creator(ActionType.SUBMIT_REFLECTION_REQUEST)
export const submitReflectionSuccess = creator(
  ActionType.SUBMIT_REFLECTION_SUCCESS,
  (reflectionKey: string) => ({ reflectionKey }),
)
export const submitReflectionFailure = creator(
  ActionType.SUBMIT_REFLECTION_FAILURE,
  (reflectionKey: string) => ({ reflectionKey }),
)
