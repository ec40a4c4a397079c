/*
 * A reducer holds the record being entered, and a context hands it and `dispatch` to the views
 * inside the wrapper.
 */
import { createContext, type Dispatch, type ReactNode, useMemo, useReducer } from 'react'
import { initialState, type LabDataEntryState } from './LabDataEntryState'

export const RESET = 'RESET'

/**
 * Without `-?`, the optional fields would add `undefined` to this union. Their `value` may still
 * be undefined, which is how an action clears a field.
 */
type FieldUpdate = {
  [Field in keyof LabDataEntryState]-?: { field: Field; value: LabDataEntryState[Field] }
}[keyof LabDataEntryState]

/** Replaces one field of the record, or empties all of it. */
export type LabDataEntryAction = FieldUpdate | { actionType: typeof RESET }

const change = (state: LabDataEntryState, action: LabDataEntryAction): LabDataEntryState =>
  'actionType' in action ? initialState : { ...state, [action.field]: action.value }

interface LabDataEntry {
  labDataEntryState: LabDataEntryState
  dispatch: Dispatch<LabDataEntryAction>
}

export const LabDataEntryContext = createContext<LabDataEntry>({
  labDataEntryState: initialState,
  // Outside the wrapper, views see an empty record and their actions have no effect.
  dispatch: () => {},
})

/** Keeps the record while the views around it change. */
export const LabDataEntryContextWrapper = ({ children }: { children: ReactNode }) => {
  const [labDataEntryState, dispatch] = useReducer(change, initialState)
  // React keeps `dispatch` the same, so only a changed record gives consumers a new value.
  const entry = useMemo(() => ({ labDataEntryState, dispatch }), [labDataEntryState])
  return <LabDataEntryContext value={entry}>{children}</LabDataEntryContext>
}
