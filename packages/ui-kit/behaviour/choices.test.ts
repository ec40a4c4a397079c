/*
 * Checks how a press changes the chosen values of a group with an exclusive one, and which radio
 * gets the `tabIndex` of 0.
 */
import { radioTabIndex, toggleChoice } from './choices'

test.each([
  ['the exclusive value clears the others', ['a', 'b'], 'none', ['none']],
  ['another value clears the exclusive one', ['none'], 'a', ['a']],
  ['the exclusive value can be taken back', ['none'], 'none', []],
  ['values keep the order in which they were chosen', ['c', 'a'], 'b', ['c', 'a', 'b']],
  ['a second press takes a value back', ['a', 'b'], 'a', ['b']],
])('%s', (_, values, pressed, expected) => {
  expect(toggleChoice(values, pressed, 'none')).toEqual(expected)
})

test('the Tab key reaches one radio of a group', () => {
  const options = [{ value: 1 }, { value: 2 }, { value: 3 }]
  // Without an argument nothing is chosen, and 7 is no option: both give an index of -1, which is
  // raised to 0, the first radio.
  const reached = (chosen?: number) => options.map((_, index) => radioTabIndex(options, chosen, index))
  expect(reached(2)).toEqual([-1, 0, -1])
  expect(reached()).toEqual([0, -1, -1])
  expect(reached(7)).toEqual([0, -1, -1])
})
