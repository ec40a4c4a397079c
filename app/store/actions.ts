import { type RootState } from './rootReducer'

/** A plain action: its type and the fields that this type has. */
export interface StoreAction {
  type: string
  [field: string]: unknown
}

/** A thunk: a function to dispatch, which may wait for requests and dispatch other actions. */
export type AsyncAction<Result = void> = (dispatch: Dispatch, getState: () => RootState) => Result

export interface Dispatch {
  <Result>(action: AsyncAction<Result>): Result
  <Action extends { type: string }>(action: Action): Action
}
