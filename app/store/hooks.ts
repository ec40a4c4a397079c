/*
 * Gives react-redux's hooks the types of this store, so that callers needn't state them.
 */
import { useDispatch as useAnyDispatch, useSelector as useAnySelector } from 'react-redux'
import { type Dispatch } from './actions'
import { type RootState } from './rootReducer'

export const useSelector = useAnySelector.withTypes<RootState>()
export const useDispatch = useAnyDispatch as () => Dispatch
