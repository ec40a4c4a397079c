import { whenOnShow } from '.'
import { controlAppState } from './testing'

test('what needs the screen waits in the background for the return to the app', () => {
  const become = controlAppState()
  const action = jest.fn()
  // As while somebody pulls down the notifications of an iPhone.
  become('inactive')
  whenOnShow(action)
  expect(action).toHaveBeenCalledTimes(1)

  become('background')
  whenOnShow(action)
  const callOff = whenOnShow(action)
  callOff()
  become('inactive')
  expect(action).toHaveBeenCalledTimes(1)
  become('active')
  become('background')
  become('active')
  expect(action).toHaveBeenCalledTimes(2)
})
