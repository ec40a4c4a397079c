import { type RootState } from './rootReducer'

/** What changes the store: its type, and the fields that travel with that type. */
export interface StoreAction {
  type: string
  [field: string]: unknown
}

/** A function to dispatch: it runs at once, may wait, and may dispatch as often as it likes. */
export type AsyncAction<Result = void> = (dispatch: Dispatch, getState: () => RootState) => Result

export interface Dispatch {
  <Result>(action: AsyncAction<Result>): Result
  <Action extends { type: string }>(action: Action): Action
}
