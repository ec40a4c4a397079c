/*
 * Renders texts with `renderNumberedList` and compares what appears on the screen: first which
 * texts there are and in what order, then which lines are bold. The base theme is passed in
 * through the context.
 */
import { render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { StyleSheet } from 'react-native'
import { ZeltoContext } from '../context/ZeltoContext'
import { isNumberedList, renderNumberedList } from './renderNumberedList'

/**
 * The children may be one string or an array of pieces. Both become one string: `['a', 'b']` gives
 * "ab".
 */
const textOf = ({ props }: ReturnType<typeof screen.getByText>) => [props.children].flat().join('')

test.each([
  [
    'Check these: 1) Eat something 2) Recheck in 15 minutes',
    ['Check these:', '1', 'Eat something', '2', 'Recheck in 15 minutes'],
  ],
  ['10) Drink water', ['10', 'Drink water']],
  ['30 grams 1) less', ['30 grams', '1', 'less']],
  ['\n1) Rest.\nDo not drive.\n2) Eat', ['1', 'Rest.\nDo not drive.', '2', 'Eat']],
  ['Call 911 (now).', ['Call 911 (now).']],
  [
    'If it is low (below 70): 1) Eat (30 g) 2) Call us (at (800) 555-0100)',
    ['If it is low (below 70):', '1', 'Eat (30 g)', '2', 'Call us (at (800) 555-0100)'],
  ],
  ['Eat (a snack\n1) Rest', ['Eat (a snack', '1', 'Rest']],
])('%j has the texts %j', (text, texts) => {
  // True for "Call 911 (now)." too, which has no items but doesn't begin with an empty line.
  expect(isNumberedList(text)).toBe(true)
  render(<ZeltoContext theme={designTokens.base}>{renderNumberedList(text)}</ZeltoContext>)
  expect(screen.getAllByText(/./).map(textOf)).toEqual(texts)
})

test.each([
  ['It was low.\nWhen this happens...\n1) Eat', ['When this happens...']],
  ['First: 1) Eat.\nSome sugar.\n2) Rest.\nDo not drive.', ['First:', 'Eat.', 'Rest.']],
  // The last line is about both rows.
  ['First: 1) Eat.\n2) Rest.\n\nThen call us.', ['First:']],
])('of %j the lines %j are bold', (text, bold) => {
  render(<ZeltoContext theme={designTokens.base}>{renderNumberedList(text)}</ZeltoContext>)
  // `/\D/` skips texts of digits alone, which are the numbers of the rows. A missing weight
  // becomes `NaN` and doesn't count as bold.
  const lines = screen
    .getAllByText(/\D/)
    .filter(({ props }) => Number(StyleSheet.flatten(props.style).fontWeight) >= 600)
  expect(lines.map(textOf)).toEqual(bold)
})
