/*
 * Checks that a held key presses a checkbox only once in a browser.
 */
import { pressKeyHandlers } from './pressKeyHandlers'

// On any other platform there are no handlers, and `handlers?.` would silently send nothing.
jest.mock('@zelto/platform/name', () => ({ platformName: 'web' }))

test('a checkbox changes once while the space key is held down, and the page never scrolls', () => {
  const onPress = jest.fn()
  const preventDefault = jest.fn()
  const handlers = pressKeyHandlers({ role: 'checkbox', onPress })
  // The two repeats skip `onPress`, but still reach `preventDefault`, which comes before that
  // check.
  for (const repeat of [false, true, true]) handlers?.onKeyDown({ key: ' ', repeat, preventDefault } as never)
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(preventDefault).toHaveBeenCalledTimes(3)
})
