/*
 * Checks how a text with numbers such as "1)" is split into the texts on the screen, and which
 * line of it is bold. Each case goes through `renderNumberedList` inside the base theme, so the
 * tests compare what is shown and not the rows behind it.
 */
import { render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { ZeltoContext } from '../context/ZeltoContext'
import { isNumberedList, renderNumberedList } from './NumberedList'

// The bracket makes the number: "30 grams" stays text, while "10)" becomes "10" without its
// bracket.
test.each([
  [
    'Check these: 1) Eat something 2) Recheck in 15 minutes',
    ['Check these:', '1', 'Eat something', '2', 'Recheck in 15 minutes'],
  ],
  ['10) Drink water', ['10', 'Drink water']],
  ['30 grams 1) less', ['30 grams', '1', 'less']],
  ['\n1) Rest.\nDo not drive.\n2) Eat', ['1', 'Rest.\nDo not drive.', '2', 'Eat']],
  ['Call 911 (now).', ['Call 911 (now).']],
])('%j has the texts %j', (text, texts) => {
  expect(isNumberedList(text)).toBe(true)
  render(<ZeltoContext theme={designTokens.base}>{renderNumberedList(text)}</ZeltoContext>)
  expect(screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''))).toEqual(texts)
})

test('the line before the numbers is bold', () => {
  render(
    <ZeltoContext theme={designTokens.base}>
      {renderNumberedList('It was low.\nWhen this happens...\n1) Eat')}
    </ZeltoContext>,
  )
  // Only the line directly above "1)" is bold, not the one before it.
  expect(screen.getByText('When this happens...')).toHaveStyle({ fontWeight: '700' })
  for (const text of ['It was low.', 'Eat'])
    expect(screen.getByText(text)).not.toHaveStyle({ fontWeight: '700' })
})
