import { useEffect, useReducer } from 'react'
import { type ColorToken } from '../../core/tokens'

export type InputState = 'idle' | 'focused' | 'error' | 'disabled'
type InputEvent = 'FOCUS' | 'BLUR' | 'ERROR' | 'CLEAR_ERROR' | 'DISABLE' | 'ENABLE'
type Transitions = Partial<Record<InputEvent, InputState>>

/**
 * The state that each event leads to. An event that isn't listed for a state is dropped and never repeated. The design of
 * the fields accepts what follows from that:
 * - A field that is disabled while it has the focus or an error keeps its blue or red border.
 * - An error that arrives while the field is disabled shows only as the text below the field. Its border doesn't turn red
 *   when the field is enabled again, but at the next error.
 *
 * The state decides only the colours. Whether the text can be edited depends on `disabled` alone.
 */
export const inputStateMachine = {
  id: 'inputState',
  initial: 'idle',
  states: {
    idle: { FOCUS: 'focused', ERROR: 'error', DISABLE: 'disabled' },
    focused: { BLUR: 'idle', ERROR: 'error' },
    error: { CLEAR_ERROR: 'idle' },
    disabled: { ENABLE: 'idle' },
  } satisfies Record<InputState, Transitions>,
} as const

const nextState = (state: InputState, event: InputEvent): InputState => {
  const transitions: Transitions = inputStateMachine.states[state]
  return transitions[event] ?? state
}

/** The state of one field, and a function for the events `FOCUS` and `BLUR`. The others follow from the two arguments. */
export const useInputState = (error: unknown, disabled: boolean | undefined) => {
  const [state, send] = useReducer(nextState, inputStateMachine.initial)
  // In this order, so that a field which starts with an error and disabled shows the error.
  useEffect(() => send(error ? 'ERROR' : 'CLEAR_ERROR'), [error])
  useEffect(() => send(disabled ? 'DISABLE' : 'ENABLE'), [disabled])
  return [state, send] as const
}

const BORDER_COLORS: Record<InputState, ColorToken> = {
  idle: 'gray300',
  focused: 'blueBase',
  error: 'funcRed700',
  disabled: 'gray500',
}

export const getBorderColor = (state: InputState): ColorToken => BORDER_COLORS[state] ?? BORDER_COLORS.idle

export const getBackgroundColor = (state: InputState): ColorToken =>
  state === 'disabled' ? 'gray300' : 'white'
