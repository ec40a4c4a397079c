/*
 * Drives the hook through the props it returns, without drawing views. `show` renders it and gives
 * helpers that send keys to the capture handlers and find the active row by its id. They read
 * `result.current` at each call, so they see the state after the previous key.
 */
import { act, renderHook } from '@testing-library/react-native'
import { type ViewProps } from 'react-native'
import { useRowKeys } from './useRowKeys'

// The hook's module reads this name once, on loading. With another one `containerProps` would be
// empty, and `send` would find no handler.
jest.mock('@zelto/platform/name', () => ({ platformName: 'web' }))

const chosen = jest.fn()
const closed = jest.fn()

const show = (initial: Partial<Parameters<typeof useRowKeys>[0]>) => {
  const { result, rerender } = renderHook(useRowKeys, {
    initialProps: { count: 3, onChoose: chosen, onClose: closed, ...initial },
  })
  const send = (name: string, key: string, tagName = 'INPUT') => {
    const event = {
      key,
      target: { tagName },
      nativeEvent: {},
      preventDefault: jest.fn(),
      stopPropagation: jest.fn(),
    }
    act(() => (result.current.containerProps as Record<string, (event: object) => void>)[name]!(event))
    // `useKeyActions` stops a key press only if it has an action for it.
    return event.stopPropagation.mock.calls.length > 0
  }
  return {
    rerender,
    /** Whether the key was for the rows. */
    press: (key: string, tagName?: string) => send('onKeyDownCapture', key, tagName),
    release: (key: string) => send('onKeyUpCapture', key),
    /** The row that screen readers find through the field. */
    active: () => {
      const { fieldProps: field, rowProps: row } = result.current
      return [0, 1, 2].find(index => (row(index) as ViewProps).id === field['aria-activedescendant' as never])
    },
  }
}

test('arrow keys stop at both ends, and Enter chooses only an active row', () => {
  const { press, active, rerender } = show({})
  expect(press('Enter')).toBe(false)
  const walk = ['ArrowDown', 'ArrowDown', 'ArrowDown', 'ArrowDown', 'ArrowUp', 'ArrowUp', 'ArrowUp']
  // From -1 the first step gives 0. The fourth gives min(3, 2) = 2, and the last max(-1, 0) = 0.
  expect(walk.map(key => press(key) && active())).toEqual([0, 1, 2, 2, 1, 0, 0])
  expect(press('Enter', 'BUTTON')).toBe(false)
  press('Enter')
  expect(chosen.mock.calls).toEqual([[0]])
  // The count stays 3, so it is the new query that clears row 0.
  rerender({ count: 3, query: 'a', onChoose: chosen, onClose: closed })
  expect(active()).toBeUndefined()
})

test('one Escape closes the rows, and not the window around them as well', () => {
  const { press, release, rerender } = show({})
  expect([press('Escape'), release('Escape')]).toEqual([true, true])
  expect(closed).toHaveBeenCalledTimes(1)
  rerender({ count: 3, isOpen: false, onChoose: chosen, onClose: closed })
  // The release above has reset `isEscapeUsed`, so this one passes.
  expect([press('Escape'), release('Escape')]).toEqual([false, false])
})
