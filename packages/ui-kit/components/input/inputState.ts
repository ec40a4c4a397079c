import { useEffect, useReducer } from 'react'
import { type ColorToken } from '../../core/tokens'

export type InputState = 'idle' | 'focused' | 'error' | 'disabled'
type InputEvent = 'FOCUS' | 'BLUR' | 'ERROR' | 'CLEAR_ERROR' | 'DISABLE' | 'ENABLE'

/** Decides the colours of a field. An event that its state doesn't list changes nothing. */
export const inputStateMachine = {
  id: 'inputState',
  initial: 'idle',
  states: {
    idle: { FOCUS: 'focused', ERROR: 'error', DISABLE: 'disabled' },
    focused: { BLUR: 'idle', ERROR: 'error' },
    error: { CLEAR_ERROR: 'idle' },
    disabled: { ENABLE: 'idle' },
  } satisfies Record<InputState, Partial<Record<InputEvent, InputState>>>,
} as const

const next = (state: InputState, event: InputEvent): InputState =>
  (inputStateMachine.states[state] as Partial<Record<InputEvent, InputState>>)[event] ?? state

/** The state of one field. Only a change of `error` or `disabled` is an event, so what the machine drops stays dropped. */
export const useInputState = (error: unknown, disabled: boolean | undefined) => {
  const [state, send] = useReducer(next, inputStateMachine.initial)
  useEffect(() => send(error ? 'ERROR' : 'CLEAR_ERROR'), [error])
  useEffect(() => send(disabled ? 'DISABLE' : 'ENABLE'), [disabled])
  return [state, send] as const
}

const BORDERS: Record<InputState, ColorToken> = {
  idle: 'gray300',
  focused: 'blueBase',
  error: 'funcRed700',
  disabled: 'gray500',
}

export const getBorderColor = (state: InputState): ColorToken => BORDERS[state] ?? BORDERS.idle
export const backgroundOf = (state: InputState): ColorToken => (state === 'disabled' ? 'gray300' : 'white')
