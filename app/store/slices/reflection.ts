import {
  submitReflectionFailure,
  submitReflectionRequest,
  submitReflectionSuccess,
} from '../creators/reflection'
import { slice } from '../slice'

export interface ReflectionSliceState {
  isFetching: boolean
  reflectionKey: null
  reflectionContent: null
}

const initial: ReflectionSliceState = { isFetching: false, reflectionKey: null, reflectionContent: null }

export const reflection = slice(initial, on => {
  on(submitReflectionRequest, () => ({ isFetching: true }))
  on([submitReflectionSuccess, submitReflectionFailure], () => ({ isFetching: false }))
})
