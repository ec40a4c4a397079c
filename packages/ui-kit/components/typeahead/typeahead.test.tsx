/*
 * Types into a `Typeahead` fed by `useStaticTypeahead`, then presses a match, and checks the rows
 * and the matching state, which the field's label makes visible.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { IntlProvider } from 'react-intl'
import { kitMessage } from '../../intl/kitMessage'
import { Typeahead } from './Typeahead'
import { useStaticTypeahead } from './useStaticTypeahead'

/**
 * One label is a plain string and the other a message, so the search has to work on formatted
 * labels.
 */
const items = [
  { value: 'ca', label: 'California' },
  { value: 'co', label: kitMessage('abcdef', 'Colorado') },
]
const chosen = jest.fn()

const State = () => {
  const typeahead = useStaticTypeahead(items)
  return (
    <Typeahead
      {...typeahead}
      label={`State: ${typeahead.matchingState}`}
      onSelectMatch={match => {
        // This handler replaces the one from the spread, so it must call it, or the state would
        // stay "matching".
        typeahead.onSelectMatch(match)
        chosen(match)
      }}
    />
  )
}

test('it offers what matches until a match is chosen', () => {
  render(
    <IntlProvider locale="en">
      <State />
    </IntlProvider>,
  )
  fireEvent.changeText(screen.getByLabelText('State: idle'), 'COL')
  expect(screen.queryByText('California')).toBeNull()
  expect(screen.getByLabelText('State: matching')).toBeTruthy()
  fireEvent.press(screen.getByText('Colorado'))
  expect(chosen).toHaveBeenCalledWith(items[1])
  expect(screen.getByLabelText('State: idle')).toBeTruthy()
  // When idle all items match again, so the row is gone only because the list closed.
  expect(screen.queryByText('Colorado')).toBeNull()
})
