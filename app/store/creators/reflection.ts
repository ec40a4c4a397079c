/*
 * Builds the actions for sending a reflection and for opening a link in the response to it.
 */
import { ActionType } from '../actionTypes'
import { creator } from '../creator'

export const submitReflectionRequest = creator(ActionType.SUBMIT_REFLECTION_REQUEST)
export const submitReflectionSuccess = creator(
  ActionType.SUBMIT_REFLECTION_SUCCESS,
  (reflectionKey: string) => ({ reflectionKey }),
)
/**
 * Names the reflection that failed, but carries no error text.
 */
export const submitReflectionFailure = creator(
  ActionType.SUBMIT_REFLECTION_FAILURE,
  (reflectionKey: string) => ({ reflectionKey }),
)
export const clickReflectionResponseLink = creator(
  ActionType.CLICK_REFLECTION_RESPONSE_LINK,
  (external: boolean, destinationType: string, url: string) => ({ external, destinationType, url }),
)
