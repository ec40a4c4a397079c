import { runWhenVisible } from '.'
import { controlAppState } from './testing'

test('what needs the screen waits in the background for the return to the app', () => {
  const become = controlAppState()
  const action = jest.fn()
  // As while somebody pulls down the notifications of an iPhone.
  become('inactive')
  runWhenVisible(action)
  expect(action).toHaveBeenCalledTimes(1)

  become('background')
  runWhenVisible(action)
  const callOff = runWhenVisible(action)
  callOff()
  become('inactive')
  expect(action).toHaveBeenCalledTimes(1)
  become('active')
  become('background')
  become('active')
  expect(action).toHaveBeenCalledTimes(2)
})
