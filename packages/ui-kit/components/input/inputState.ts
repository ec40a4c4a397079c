import { fieldOutline } from '@zelto/theme/fieldOutline'
import { useEffect, useReducer } from 'react'
import { colors, type ColorToken } from '../../core/tokens'

export type InputState = 'idle' | 'focused' | 'error' | 'disabled'
type InputEvent = 'FOCUS' | 'BLUR' | 'ERROR' | 'CLEAR_ERROR' | 'DISABLE' | 'ENABLE'
type Transitions = Partial<Record<InputEvent, InputState>>

/**
 * The state that each event leads to. The state decides only the colours of the field. Whether its text can be edited depends
 * on `disabled` alone.
 *
 * An event that isn't listed for a state is dropped and never repeated. So the border depends on what happened first, as in the
 * table, and not only on `error`, `disabled` and the focus. The design of the fields asks for these colours, so don't compute them
 * from three booleans. The text of an error is shown in any case.
 *
 * | what happens                                        | the border                                          |
 * | --------------------------------------------------- | --------------------------------------------------- |
 * | the field is disabled while it has the focus        | stays blue                                          |
 * | the field is disabled while it has an error         | stays red                                           |
 * | an error arrives while the field is disabled        | stays grey, also when the field is enabled again    |
 * | an error is corrected while the field has the focus | turns grey, and blue when the field is next focused |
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
  // The order matters for a field that is disabled and has an error from the start: its border is red.
  useEffect(() => send(error ? 'ERROR' : 'CLEAR_ERROR'), [error])
  useEffect(() => send(disabled ? 'DISABLE' : 'ENABLE'), [disabled])
  return [state, send] as const
}

const BORDER_COLORS: Record<InputState, ColorToken> = {
  idle: 'gray500',
  focused: 'blueBase',
  error: 'funcRed700',
  disabled: 'gray500',
}

export const getBorderColor = (state: InputState): ColorToken => BORDER_COLORS[state] ?? BORDER_COLORS.idle

/** The line around a field. In browsers, it is twice as thick while the field has the focus or an error. */
export const getBorder = (state: InputState) => {
  const borderColor = getBorderColor(state)
  const isMarked = state === 'focused' || state === 'error'
  return { borderColor, ...(isMarked && fieldOutline(colors[borderColor])) }
}

export const getBackgroundColor = (state: InputState): ColorToken =>
  state === 'disabled' ? 'gray300' : 'white'
