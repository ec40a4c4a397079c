/*
 * Tracks whether the submission of a reflection is under way. The request turns `isFetching` on,
 * and either outcome turns it off, so a failure leaves the same state as a success.
 */
import { createReducer } from '../createReducer'
import {
  submitReflectionFailure,
  submitReflectionRequest,
  submitReflectionSuccess,
} from '../creators/reflection'

export interface ReflectionSliceState {
  isFetching: boolean
  reflectionKey: null
  reflectionContent: null
}

const initial: ReflectionSliceState = { isFetching: false, reflectionKey: null, reflectionContent: null }

export const reflection = createReducer(initial, mergeOn => {
  mergeOn(submitReflectionRequest, () => ({ isFetching: true }))
  mergeOn([submitReflectionSuccess, submitReflectionFailure], () => ({ isFetching: false }))
})
